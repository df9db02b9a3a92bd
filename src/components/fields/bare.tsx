import styles from './bare.module.css';
import { type FieldProps, TextInput } from './TextInput';

/** Whatever draws the box around a bare field takes it into the form's check, by `Checked`. */
type BareFieldProps = Omit<FieldProps, 'customValidator'>;

/** Digits only: whatever else is typed or pasted is dropped. */
export function PhoneNumberInputField({ maxLength = 13, autoComplete = 'tel-national', ...field }: BareFieldProps) {
  return <TextInput {...field} type="tel" digitsOnly maxLength={maxLength} autoComplete={autoComplete} />;
}

/** A search or comment box; whatever holds it draws the box. */
export function BorderlessStringTextField(field: BareFieldProps) {
  return <TextInput {...field} />;
}

/** The one line of a search bar or an advertisement's form. It fills the row that holds it. */
export function CustomInput(field: BareFieldProps) {
  return <TextInput {...field} className={styles.line} />;
}
