import { createContext, type ReactNode, useContext, useRef } from 'react';
import styles from './Sheet.module.css';
import { useDragToClose } from './useDragToClose';

interface SheetProps {
  children: ReactNode;
  /** Its name for screen readers. */
  label?: string;
  /** A fixed height; otherwise the sheet is as high as its content. */
  height?: number;
}

const InsideSheet = createContext(false);

/** The white panel of every sheet. It scrolls when its content is long, and is dragged down to close it. */
export function Sheet({ children, label, height }: SheetProps) {
  const panel = useRef<HTMLDivElement>(null);
  const isInside = useContext(InsideSheet);
  const isDraggable = useDragToClose(panel);
  // A ready-made sheet may be handed to something that draws a sheet itself.
  if (isInside) return children;
  return (
    <div ref={panel} className={styles.sheet} role="dialog" aria-modal="true" aria-label={label} style={{ height }}>
      {isDraggable && <div className={styles.handle} />}
      <InsideSheet value={true}>{children}</InsideSheet>
    </div>
  );
}
