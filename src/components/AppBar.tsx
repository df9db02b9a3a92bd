import type { ReactNode } from 'react';
import styles from './AppBar.module.css';

interface AppBarProps {
  title: string;
  /** The buttons at the left and the right. */
  start?: ReactNode;
  end?: ReactNode;
  className?: string;
}

/** The bar at the top of a page. */
export function AppBar({ title, start, end, className = '' }: AppBarProps) {
  return (
    <header className={`${styles.bar} ${className}`}>
      <div className={styles.start}>{start}</div>
      {title && <h1>{title}</h1>}
      <div className={styles.end}>{end}</div>
    </header>
  );
}
