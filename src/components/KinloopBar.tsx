import type { ReactNode } from 'react';
import { AppBar } from './AppBar';
import styles from './KinloopBar.module.css';
import { BackButton } from './Screen';

/** A frosted bar. As the first thing in what scrolls it stays at the top, and the rest passes under it. */
export function KinloopBar({ title, action }: { title: string; action?: ReactNode }) {
  return <AppBar className={styles.frosted} title={title} start={<BackButton hasText />} end={action} />;
}
