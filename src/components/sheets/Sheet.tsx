import { type ReactNode, useRef } from 'react';
import { Panel } from '../Panel';
import styles from './Sheet.module.css';
import { useDragToClose } from './useDragToClose';

interface SheetProps {
  /** The sheet's name for screen readers. */
  label: string;
  /** Shows the name as a title, too. */
  isTitled?: boolean;
  children: ReactNode;
}

/** The white panel of every sheet. It scrolls when its content is long, and is dragged down to close it. */
export function Sheet({ label, isTitled, children }: SheetProps) {
  const panel = useRef<HTMLDivElement>(null);
  const isDraggable = useDragToClose(panel);
  return (
    <Panel ref={panel} className={styles.sheet} role="dialog" aria-label={label}>
      {isDraggable && <div className={styles.handle} />}
      {isTitled && <h2 className={styles.title}>{label}</h2>}
      {children}
    </Panel>
  );
}
