import { type ComponentProps, useId } from 'react';
import { TextBorderFields } from '@/components/fields';
import styles from './edit.module.css';

interface LabelledFieldProps extends ComponentProps<typeof TextBorderFields> {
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
