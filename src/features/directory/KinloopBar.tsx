import type { ReactNode } from 'react';
import { AppBar } from '@/components/AppBar';
import { BackButton } from '@/components/Screen';
import styles from './KinloopBar.module.css';

/** A frosted bar. As the first element of what scrolls, it stays at the top, and the rest passes under it. */
export function KinloopBar({ title, action }: { title: string; action?: ReactNode }) {
  return <AppBar className={styles.frosted} title={title} start={<BackButton hasText />} end={action} />;
}
