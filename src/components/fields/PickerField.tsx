import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { ActionButton } from '../ActionButton';
import styles from './PickerField.module.css';

interface PickerFieldProps {
  /** Stands above the field. */
  labelText: string;
  /** Shown while nothing is chosen. */
  hint?: string;
  /** What is chosen, in words. */
  value: string;
  /** Belongs to what is chosen. */
  icon?: ReactNode;
  /** Opens what to choose from. */
  onChoose: () => unknown;
}

/** A field that is filled on a page of its own, such as a long list with a search. */
export const PickerField = ({ labelText, hint = '', value, icon, onChoose }: PickerFieldProps) => (
  <div className={styles.picker}>
    <span className={styles.label} aria-hidden="true">
      {labelText}
    </span>
    <ActionButton className={styles.field} aria-label={`${labelText}: ${value || hint}`} onClick={() => onChoose()}>
      {icon}
      <span data-empty={value === '' || undefined}>{value || hint}</span>
      <ChevronRight size={18} aria-hidden="true" />
    </ActionButton>
  </div>
);
