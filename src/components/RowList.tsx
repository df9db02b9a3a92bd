import type { ReactNode } from 'react';
import styles from './RowList.module.css';

/** Rows to choose from: each `li` holds one button, or the label of a check box. */
export const RowList = ({ children }: { children: ReactNode }) => <ul className={styles.rows}>{children}</ul>;
