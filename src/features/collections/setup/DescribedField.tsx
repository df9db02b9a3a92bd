import { useId } from 'react';
import { type FieldProps, TextBorderFields } from '@/components/fields';
import styles from './setup.module.css';

interface HeadingProps {
  labelText: string;
  /** What the field is for. */
  about: string;
}

/** The name and the purpose of the field with this id. */
export const FieldHeading = ({ id, labelText, about }: HeadingProps & { id: string }) => (
  <>
    <label className={styles.label} htmlFor={id}>
      {labelText}
    </label>
    <p className={styles.about}>{about}</p>
  </>
);

export function DescribedField({ labelText, about, ...field }: HeadingProps & FieldProps) {
  const id = useId();
  return (
    <div>
      <FieldHeading id={id} labelText={labelText} about={about} />
      <TextBorderFields {...field} id={id} />
    </div>
  );
}
