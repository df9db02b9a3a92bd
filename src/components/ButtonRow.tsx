import type { ReactNode } from 'react';
import styles from './ButtonRow.module.css';
import { SidewaysRow } from './SidewaysRow';
import { useCutEdge } from './useCutEdge';

/** `PillButton`s side by side. If they don't all fit, the edge cuts one, which shows that the row goes on. */
export const ButtonRow = ({ children }: { children: ReactNode }) => (
  <div ref={useCutEdge()}>
    <SidewaysRow className={styles.row}>{children}</SidewaysRow>
  </div>
);
