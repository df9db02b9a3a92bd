import type { LucideIcon } from 'lucide-react';
import styles from './FloatingButton.module.css';

interface FloatingButtonProps {
  Icon: LucideIcon;
  text: string;
  onClick: () => void;
}

/** Floats over the lower end of a page. It stands behind the page's `Screen`, which leaves room for it at its end. */
export function FloatingButton({ Icon, text, onClick }: FloatingButtonProps) {
  return (
    <button type="button" className={styles.button} onClick={onClick}>
      <Icon size={20} aria-hidden="true" />
      {text}
    </button>
  );
}
