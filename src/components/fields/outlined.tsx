import { useId } from 'react';
import { Checked, CheckedField, checkOf } from './Checked';
import styles from './outlined.module.css';
import { type FieldProps, TextInput } from './TextInput';

interface TextBorderFieldsProps extends FieldProps {
  /** Admits digits only. */
  restrictSpecialChars?: boolean;
}

/** A text field in a box that grows with its text. */
export function TextBorderFields(props: TextBorderFieldsProps) {
  const { customValidator, restrictSpecialChars, maxLength = 200, minLines = 1, maxLines = 10, ...field } = props;
  const { enterKeyHint = minLines > 1 ? 'enter' : 'next' } = field;
  return (
    <CheckedField field={props}>
      <div className={styles.outlined}>
        <TextInput
          {...field}
          digitsOnly={restrictSpecialChars}
          maxLength={maxLength}
          minLines={minLines}
          maxLines={Math.max(maxLines, 2)}
          enterKeyHint={enterKeyHint}
        />
      </div>
    </CheckedField>
  );
}

interface LabelledFieldProps extends TextBorderFieldsProps {
  /** Stands above the field. */
  labelText: string;
}

export function LabelledField({ labelText, ...field }: LabelledFieldProps) {
  const id = useId();
  return (
    <div>
      <label className={styles.label} htmlFor={id}>
        {labelText}
      </label>
      <TextBorderFields {...field} id={id} />
    </div>
  );
}

/** A field for the address of a web page. Those of video calls are long. */
export const LinkField = (props: LabelledFieldProps) => (
  <LabelledField maxLength={2000} inputMode="url" enterKeyHint="done" {...props} />
);

/**
 * The text field of dialogs that ask for a longer text. It shrinks if the screen is low. Its `customValidator` gets the
 * text without the blanks around it, so that blanks alone count as empty.
 */
export function MultilineField({ customValidator, ...field }: FieldProps) {
  const check = customValidator && ((text: string) => customValidator(text.trim()));
  return (
    <Checked {...checkOf({ ...field, customValidator: check })} className={styles.yielding}>
      <div className={styles.outlined}>
        <TextInput minLines={3} maxLines={20} {...field} />
      </div>
    </Checked>
  );
}
