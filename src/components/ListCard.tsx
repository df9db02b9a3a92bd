import type { ReactNode } from 'react';
import styles from './ListCard.module.css';

/** A row of a list that stands in a box of its own. */
export const ListCard = ({ className, children }: { className: string; children: ReactNode }) => (
  <article className={`${styles.card} ${className}`}>{children}</article>
);
