import type { LucideIcon } from 'lucide-react';
import styles from './CustomTopButton.module.css';

interface CustomTopButtonProps {
  Icon: LucideIcon;
  /** What it does, for screen readers. */
  name: string;
  onClick?: () => void;
}

/** A round button in the bar above a feed. */
export function CustomTopButton({ Icon, name, onClick }: CustomTopButtonProps) {
  return (
    <button type="button" className={styles.button} aria-label={name} onClick={onClick}>
      <Icon size={20} />
    </button>
  );
}
