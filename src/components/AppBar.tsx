import { type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';
import { PageTitle } from '@/navigation/PageTitle';
import styles from './AppBar.module.css';

interface AppBarProps {
  title: string;
  /** The page's name for screen readers, where the title is empty or shortened. */
  name?: string;
  /** The buttons at the left and the right. */
  start?: ReactNode;
  end?: ReactNode;
  className?: string;
}

/** Pixels that stay free at each side of a centred title: 16, and the 8 between the bar's edge and its buttons. */
const FREE = 16 + 8;

/** Puts a title that is too long for the middle of the bar beside the back button, in two lines if it needs them. */
function useTitlePlace(bar: RefObject<HTMLElement | null>, title: string): void {
  useLayoutEffect(() => {
    if (!title) return;
    const frame = bar.current!;
    const [start, heading, end] = frame.children as unknown as HTMLElement[];
    if (!end) return;
    const observer = new ResizeObserver(() => {
      // Without these attributes, the title stands in one line and can be measured.
      frame.removeAttribute('data-crowded');
      frame.removeAttribute('data-flat');
      const side = FREE + Math.max(start!.scrollWidth, end.scrollWidth);
      const isCut = heading!.scrollWidth > heading!.clientWidth + 1;
      frame.toggleAttribute('data-crowded', isCut || heading!.scrollWidth + 2 * side > frame.clientWidth);
      // The bar over a cover can't grow: a title that would stand out of it stays in one line.
      const overflows = heading!.getBoundingClientRect().bottom > frame.getBoundingClientRect().bottom;
      frame.toggleAttribute('data-flat', overflows);
      // A title of which only a letter or two would fit is hidden.
      const { clientWidth: room, scrollWidth: needed } = heading!;
      frame.toggleAttribute('data-full', room < 48 && needed > room);
    });
    for (const part of [frame, heading!, end]) observer.observe(part);
    return () => observer.disconnect();
  }, [bar, title]);
}

export function AppBar({ title, name, start, end, className = '' }: AppBarProps) {
  const bar = useRef<HTMLElement>(null);
  useTitlePlace(bar, title);
  return (
    <header ref={bar} className={`${styles.bar} ${className}`}>
      <div className={styles.start}>{start}</div>
      {title ? (
        <PageTitle name={name}>{title}</PageTitle>
      ) : (
        name && <PageTitle className="visually-hidden">{name}</PageTitle>
      )}
      <div className={styles.end}>{end}</div>
    </header>
  );
}
