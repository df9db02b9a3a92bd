import type { LucideIcon } from 'lucide-react';
import { RowIcon } from '@/components/RowIcon';
import styles from './Action.module.css';

interface ActionProps {
  Icon?: LucideIcon;
  text: string;
  /** For what a second tap takes back. */
  isPressed?: boolean;
  onClick: () => unknown;
}

/** One slot of the bar below a post. */
export function Action({ Icon, text, isPressed, onClick }: ActionProps) {
  // Only a drawing can be filled, as the sign of what is pressed is.
  return (
    <button type="button" className={styles.action} aria-pressed={isPressed} onClick={() => void onClick()}>
      <span>{text}</span>
      {Icon && <span>{isPressed ? <Icon size={18} /> : <RowIcon Icon={Icon} size={18} />}</span>}
    </button>
  );
}
