import type { LucideIcon } from 'lucide-react';
import styles from './Fact.module.css';
import { RowIcon } from './RowIcon';

/** A line of a card with an icon before it, as for an address. Nothing for an empty text. */
export function Fact({ Icon, text }: { Icon: LucideIcon; text: string }) {
  if (text === '') return null;
  return (
    <span className={styles.fact}>
      <RowIcon Icon={Icon} size={14} className={styles.icon} />
      {text}
    </span>
  );
}
