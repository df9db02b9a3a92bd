import type { ReactNode } from 'react';
import styles from './ButtonRow.module.css';
import { SidewaysRow } from './SidewaysRow';
import { useCutEdge } from './useCutEdge';

/** `PillButton`s beside one another. Where they don't all fit, the edge cuts one: so one sees that the row goes on. */
export const ButtonRow = ({ children }: { children: ReactNode }) => (
  <div ref={useCutEdge()}>
    <SidewaysRow className={styles.row}>{children}</SidewaysRow>
  </div>
);
