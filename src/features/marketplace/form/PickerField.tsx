import { ChevronRight } from 'lucide-react';
import { useId } from 'react';
import { lightHaptic } from '@/platform/device';
import styles from './form.module.css';

interface PickerFieldProps {
  /** Stands above the field. */
  labelText: string;
  /** Shown while nothing is chosen. */
  hint: string;
  value: string;
  onPick: () => unknown;
}

/** A field whose value is chosen on a page of its own. */
export function PickerField({ labelText, hint, value, onPick }: PickerFieldProps) {
  const id = useId();
  const pick = () => {
    void lightHaptic();
    void onPick();
  };
  return (
    <div>
      <span id={id} className={styles.label}>
        {labelText}
      </span>
      <button
        id={`${id}-value`}
        type="button"
        className={styles.picker}
        aria-labelledby={`${id} ${id}-value`}
        data-empty={value === ''}
        onClick={pick}
      >
        {value || hint}
        <ChevronRight size={18} aria-hidden="true" />
      </button>
    </div>
  );
}
