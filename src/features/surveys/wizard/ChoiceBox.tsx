import { ChevronDown } from 'lucide-react';
import type { ReactNode } from 'react';
import styles from './wizard.module.css';

interface ChoiceBoxProps {
  /** Stands above the box. */
  labelText: string;
  /** Shown while nothing is chosen. */
  hint?: string;
  value: string;
  icon?: ReactNode;
  /** Opens what to choose from. */
  onChoose: () => void;
}

/** A field whose value is chosen elsewhere. */
export const ChoiceBox = ({ labelText, hint = '', value, icon, onChoose }: ChoiceBoxProps) => (
  <div>
    <span className={styles.label} aria-hidden="true">
      {labelText}
    </span>
    <button
      type="button"
      className={styles.choiceBox}
      aria-label={`${labelText}: ${value || hint}`}
      onClick={() => onChoose()}
    >
      {icon}
      <span data-empty={value === '' || undefined}>{value || hint}</span>
      <ChevronDown size={18} aria-hidden="true" />
    </button>
  </div>
);
