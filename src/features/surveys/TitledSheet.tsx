import type { ReactNode } from 'react';
import { Sheet } from '@/components/sheets';
import styles from './TitledSheet.module.css';

/** A sheet with its name above what it holds. */
export const TitledSheet = ({ title, children }: { title: string; children: ReactNode }) => (
  <Sheet label={title}>
    <h2 className={styles.title}>{title}</h2>
    {children}
  </Sheet>
);
