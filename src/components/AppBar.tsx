import { type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';
import styles from './AppBar.module.css';

interface AppBarProps {
  title: string;
  /** The buttons at the left and the right. */
  start?: ReactNode;
  end?: ReactNode;
  className?: string;
}

/** Puts the title beside the way back where the buttons at the right leave it no room in the middle. */
function useTitlePlace(bar: RefObject<HTMLElement | null>, hasButtons: boolean): void {
  useLayoutEffect(() => {
    if (!hasButtons) return;
    const frame = bar.current!;
    const [start, title, end] = frame.children as unknown as HTMLElement[];
    if (!end) return;
    const observer = new ResizeObserver(() => {
      const side = Math.max(start!.scrollWidth, end.scrollWidth);
      frame.toggleAttribute('data-crowded', title!.scrollWidth + 2 * side > frame.clientWidth);
    });
    for (const part of [frame, title!, end]) observer.observe(part);
    return () => observer.disconnect();
  }, [bar, hasButtons]);
}

/** The bar at the top of a page. */
export function AppBar({ title, start, end, className = '' }: AppBarProps) {
  const bar = useRef<HTMLElement>(null);
  useTitlePlace(bar, !!title && !!end);
  return (
    <header ref={bar} className={`${styles.bar} ${className}`}>
      <div className={styles.start}>{start}</div>
      {title && <h1>{title}</h1>}
      <div className={styles.end}>{end}</div>
    </header>
  );
}
