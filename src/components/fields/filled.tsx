import { type ReactNode, useId } from 'react';
import { labelOr } from '../labelOr';
import { CheckedField } from './Checked';
import styles from './filled.module.css';
import { type FieldProps, TextInput } from './TextInput';

interface FilledFieldProps extends Omit<FieldProps, 'hint'> {
  hint?: string;
  /** Stands in the empty field and floats up once it is in use. */
  labelText?: string;
  /** Stands at the left, outside the field. */
  icon?: ReactNode;
}

/** A filled, underlined field with its label inside. */
export function SocialTextFormField(props: FilledFieldProps) {
  const { hint = '', labelText = '', icon, customValidator, ...field } = props;
  const id = useId();
  return (
    <CheckedField field={props}>
      <div className={styles.row}>
        {icon && <span className={styles.icon}>{icon}</span>}
        <div className={styles.filled} data-labelled={labelText !== '' || undefined}>
          {/* The label floats up while no placeholder shows. An empty placeholder never shows, so it gets a blank. */}
          <TextInput autoCapitalize="words" {...field} id={id} hint={hint || ' '} />
          <label htmlFor={id}>{labelText}</label>
        </div>
      </div>
    </CheckedField>
  );
}

interface EditBusinessStringTextFieldProps extends Omit<FieldProps, 'hint'> {
  /** A label key or a text. */
  labelText?: string;
  /** Stands at the right end of the label's row. */
  actionWidget?: ReactNode;
  visibilityOfLabel?: boolean;
  visibilityOfTextfield?: boolean;
  /** Pixels at the left, the top and the right, in place of the usual margins. */
  padding?: number;
}

/** The field of the edit forms: a label, room for a button, and the text below them. */
export function EditBusinessStringTextField(props: EditBusinessStringTextFieldProps) {
  const { labelText = '', actionWidget, padding, customValidator, ...rest } = props;
  const { visibilityOfLabel = true, visibilityOfTextfield = true, ...field } = rest;
  const id = useId();
  return (
    <div className={styles.labelled} style={padding === undefined ? undefined : { padding, paddingBottom: 0 }}>
      {visibilityOfLabel && (
        <div className={styles.head}>
          <label htmlFor={id}>{labelOr(labelText)}</label>
          {actionWidget}
        </div>
      )}
      {visibilityOfTextfield && (
        <CheckedField field={props}>
          <div className={styles.filled} data-gap={!actionWidget || undefined}>
            <TextInput
              autoCapitalize="words"
              {...field}
              id={visibilityOfLabel ? id : undefined}
              hint={visibilityOfLabel ? '' : labelOr(labelText)}
            />
          </div>
        </CheckedField>
      )}
    </div>
  );
}
