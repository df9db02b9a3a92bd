import type { LucideIcon } from 'lucide-react';
import { RowIcon } from '@/components/RowIcon';
import styles from './Action.module.css';

interface ActionProps {
  Icon?: LucideIcon;
  text: string;
  /** For actions that a second tap undoes, as a like: whether it is on. */
  isPressed?: boolean;
  onClick: () => unknown;
}

/** A button in the bar below a post. */
export function Action({ Icon, text, isPressed, onClick }: ActionProps) {
  // A pressed button has a filled icon, and a `RowIcon` can't be filled.
  return (
    <button type="button" className={styles.action} aria-pressed={isPressed} onClick={() => void onClick()}>
      <span>{text}</span>
      {Icon && <span>{isPressed ? <Icon size={18} /> : <RowIcon Icon={Icon} size={18} />}</span>}
    </button>
  );
}
