import { Children, type ReactNode } from 'react';
import { inGroups } from './inGroups';
import { Parts } from './Parts';
import styles from './RowList.module.css';
import { MOST_AT_ONCE } from './usePagedList';

/** Rows to choose from: each `li` holds one button, or the label of a check box. */
export const RowList = ({ children }: { children: ReactNode }) => (
  <Parts items={Children.toArray(children)} size={MOST_AT_ONCE}>
    {(shown) =>
      inGroups(shown).map((rows, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the groups have no identity but their place
        <ul key={index} className={styles.rows}>
          {rows}
        </ul>
      ))
    }
  </Parts>
);
