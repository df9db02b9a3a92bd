import { Info, type LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import styles from './Note.module.css';

/** An icon and a text in a coloured box, for what the member should know all the time. */
export const Note = ({ Icon = Info, children }: { Icon?: LucideIcon; children: ReactNode }) => (
  <p className={styles.note}>
    <Icon size={20} aria-hidden="true" />
    <span>{children}</span>
  </p>
);
