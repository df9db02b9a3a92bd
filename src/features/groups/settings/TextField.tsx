import { type ComponentProps, useId } from 'react';
import { TextBorderFields } from '@/components/fields';
import styles from './settings.module.css';

/** Long enough for a description or a web address. */
const MOST_CHARACTERS = 2000;

interface TextFieldProps extends ComponentProps<typeof TextBorderFields> {
  /** Stands above the field. */
  labelText: string;
}

export function TextField({ labelText, ...field }: TextFieldProps) {
  const id = useId();
  return (
    <div>
      <label className={styles.label} htmlFor={id}>
        {labelText}
      </label>
      <TextBorderFields maxLength={MOST_CHARACTERS} {...field} id={id} />
    </div>
  );
}
