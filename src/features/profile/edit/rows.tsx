import { useId } from 'react';
import { type FieldProps, ProfileTextField } from '@/components/fields';

/** A line of text with its label above it. */
export function TextRow({ labelText, ...field }: Omit<FieldProps, 'hint'> & { labelText: string }) {
  const id = useId();
  return (
    <div>
      <label htmlFor={id}>{labelText}</label>
      <ProfileTextField enterKeyHint="next" {...field} id={id} hint="" />
    </div>
  );
}
