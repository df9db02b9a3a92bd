import { createContext, type ReactNode, type RefObject, useContext, useLayoutEffect, useRef } from 'react';
import { Panel } from '../Panel';
import styles from './Sheet.module.css';
import { useDragToClose } from './useDragToClose';

interface SheetProps {
  children: ReactNode;
  /** Its name for screen readers. */
  label?: string;
  /** A fixed height; otherwise the sheet is as high as its content. */
  height?: number;
}

const SheetAround = createContext<RefObject<HTMLElement | null> | null>(null);

/**
 * The white panel of every sheet. It scrolls when its content is long, and is dragged down to close it.
 * A ready-made sheet may be handed to something that draws a sheet itself: the one around it stays the only one.
 */
export function Sheet(props: SheetProps) {
  const around = useContext(SheetAround);
  const { label, children } = props;
  useLayoutEffect(() => {
    if (around?.current && label) around.current.ariaLabel = label;
  }, [around, label]);
  return around ? children : <SheetPanel {...props} />;
}

function SheetPanel({ children, label, height }: SheetProps) {
  const panel = useRef<HTMLDivElement>(null);
  const isDraggable = useDragToClose(panel);
  return (
    <Panel ref={panel} className={styles.sheet} role="dialog" aria-label={label} style={{ height }}>
      {isDraggable && <div className={styles.handle} />}
      <SheetAround value={panel}>{children}</SheetAround>
    </Panel>
  );
}
