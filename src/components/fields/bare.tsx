import styles from './bare.module.css';
import { type FieldProps, TextInput } from './TextInput';

/** Digits only: whatever else is typed or pasted is dropped. */
export function PhoneNumberInputField({ maxLength = 13, autoComplete = 'tel-national', ...field }: FieldProps) {
  return <TextInput {...field} type="tel" digitsOnly maxLength={maxLength} autoComplete={autoComplete} />;
}

/** A search or comment box; whatever holds it draws the box. */
export function BorderlessStringTextField(field: FieldProps) {
  return <TextInput {...field} />;
}

/** The one line of a search bar or an advertisement's form. It fills the row that holds it. */
export function CustomInput(field: FieldProps) {
  return <TextInput {...field} className={styles.line} />;
}
