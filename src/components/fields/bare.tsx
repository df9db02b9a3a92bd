import styles from './bare.module.css';
import { type FieldProps, TextInput } from './TextInput';

/** Bare fields have no check of their own: the component that draws the box puts them into a `Checked`. */
type BareFieldProps = Omit<FieldProps, 'customValidator'>;

/** A field for a phone number, which takes only digits. */
export function PhoneNumberInputField({ maxLength = 13, autoComplete = 'tel-national', ...field }: BareFieldProps) {
  return <TextInput {...field} type="tel" digitsOnly maxLength={maxLength} autoComplete={autoComplete} />;
}

/** A field without a box, as for a search or a comment. Its parent draws the box. */
export function BorderlessStringTextField(field: BareFieldProps) {
  return <TextInput {...field} />;
}

/** A field of one line without a box, as in a search bar. It fills the row that holds it. */
export function CustomInput(field: BareFieldProps) {
  return <TextInput {...field} className={styles.line} />;
}
