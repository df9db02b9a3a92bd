import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { ActionButton } from '../ActionButton';
import styles from './PickerField.module.css';

interface PickerFieldProps {
  /** Stands above the field. */
  labelText: string;
  /** Shown while nothing is chosen. */
  hint?: string;
  /** The choice in words. */
  value: string;
  /** An icon for the choice. */
  icon?: ReactNode;
  /** Opens the page to choose on. */
  onChoose: () => unknown;
}

/** A field whose value is chosen on a page of its own, as from a long list with a search. */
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
