import { ChevronRight } from 'lucide-react';
import { useId } from 'react';
import { type FieldProps, ProfileTextField } from '@/components/fields';
import styles from './edit.module.css';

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

/** Looks like the fields around it; what it shows is changed on a page of its own. */
export function ChoiceRow({ labelText, text, onClick }: { labelText: string; text: string; onClick: () => void }) {
  return (
    <button type="button" className={styles.choice} onClick={onClick}>
      <small>{labelText}</small>
      <span>
        {text}
        <ChevronRight size={20} />
      </span>
    </button>
  );
}
