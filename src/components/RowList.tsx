import { Children, type ReactNode } from 'react';
import { inGroups } from './inGroups';
import styles from './RowList.module.css';

/** Rows to choose from: each `li` holds one button, or the label of a check box. */
export const RowList = ({ children }: { children: ReactNode }) =>
  inGroups(Children.toArray(children)).map((rows, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the groups have no identity but their place
    <ul key={index} className={styles.rows}>
      {rows}
    </ul>
  ));
