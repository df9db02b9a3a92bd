import type { ReactNode } from 'react';
import styles from './KinloopBar.module.css';
import { BackButton } from './Screen';

/** A frosted bar. As the first thing in what scrolls it stays at the top, and the rest passes under it. */
export function KinloopBar({ title, action }: { title: string; action?: ReactNode }) {
  return (
    <header className={styles.bar}>
      <BackButton />
      <h1>{title}</h1>
      <div className={styles.action}>{action}</div>
    </header>
  );
}
