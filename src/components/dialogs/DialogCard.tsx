import { type ReactNode, useId } from 'react';
import { CloseButton } from '../CloseButton';
import { Panel } from '../Panel';
import styles from './DialogCard.module.css';

/** The white card of dialogs that do more than ask. It has a title, and a cross that closes it. */
export function DialogCard({ title, children }: { title: ReactNode; children: ReactNode }) {
  const id = useId();
  return (
    <Panel className={styles.card} role="dialog" aria-labelledby={id}>
      <CloseButton />
      <h2 id={id} className={styles.title}>
        {title}
      </h2>
      {children}
    </Panel>
  );
}
