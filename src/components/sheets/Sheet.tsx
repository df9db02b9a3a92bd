import { type ReactNode, useRef } from 'react';
import { Panel } from '../Panel';
import styles from './Sheet.module.css';
import { useDragToClose } from './useDragToClose';

interface SheetProps {
  /** Its name for screen readers. */
  label: string;
  children: ReactNode;
}

/** The white panel of every sheet. It scrolls when its content is long, and is dragged down to close it. */
export function Sheet({ label, children }: SheetProps) {
  const panel = useRef<HTMLDivElement>(null);
  const isDraggable = useDragToClose(panel);
  return (
    <Panel ref={panel} className={styles.sheet} role="dialog" aria-label={label}>
      {isDraggable && <div className={styles.handle} />}
      {children}
    </Panel>
  );
}
