import { Info, type LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import styles from './Note.module.css';

/** Says what the member should know of the things around it, where these don't show it. */
export const Note = ({ Icon = Info, children }: { Icon?: LucideIcon; children: ReactNode }) => (
  <p className={styles.note}>
    <Icon size={20} aria-hidden="true" />
    <span>{children}</span>
  </p>
);
