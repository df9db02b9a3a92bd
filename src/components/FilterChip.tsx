import { X } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import styles from './FilterChip.module.css';

interface FilterChipProps {
  /** The chosen value, such as the name of a city. */
  value: string;
  onRemove: () => void;
}

/** A filter that is on; a tap takes it away. */
export function FilterChip({ value, onRemove }: FilterChipProps) {
  return (
    <button
      type="button"
      className={styles.chip}
      aria-label={`${label('app_str_clear', 'Clear')}: ${value}`}
      onClick={onRemove}
    >
      {value}
      <X size={16} aria-hidden="true" />
    </button>
  );
}
