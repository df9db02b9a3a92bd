import { ChevronLeft, ChevronRight } from 'lucide-react';
import { Children, type FocusEvent, type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { Parts } from './Parts';
import { useNewInSight } from './pictures/useNewInSight';
import styles from './SidewaysRow.module.css';

interface SidewaysRowProps {
  children: ReactNode;
  className?: string;
  /** The number of children, for rows to which the member adds some: new ones scroll into view. */
  count?: number;
}

/** A row that scrolls sideways if its children don't fit. A mouse gets arrows for that. */
export function SidewaysRow({ children, className = '', count = 0 }: SidewaysRowProps) {
  const row = useRef<HTMLDivElement>(null);
  useNewInSight(row, count);
  return (
    <div className={styles.place}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: it only follows the focus of what it holds */}
      <div ref={row} className={`${styles.row} ${className}`} onFocus={showWhole}>
        <Parts items={Children.toArray(children)}>{(shown) => shown}</Parts>
      </div>
      <SidewaysArrows row={row} />
    </div>
  );
}

/** Arrows for a mouse, at each end where the row goes on. The element around the row needs a `position`. */
export function SidewaysArrows({ row }: { row: RefObject<HTMLElement | null> }) {
  const [hasBefore, setHasBefore] = useState(false);
  const [hasMore, setHasMore] = useState(false);
  // Runs after each drawing, since other children may fit.
  useEffect(() => {
    const element = row.current!;
    function measure(): void {
      const { scrollLeft, clientWidth, scrollWidth } = element;
      setHasBefore(scrollLeft > 1);
      setHasMore(scrollLeft + clientWidth < scrollWidth - 1);
    }
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    element.addEventListener('scroll', measure, { passive: true });
    return () => {
      observer.disconnect();
      element.removeEventListener('scroll', measure);
    };
  });

  const push = (pages: number) => row.current!.scrollBy({ left: pages * row.current!.clientWidth, behavior: 'smooth' });
  return (
    <>
      {hasBefore && <Arrow Icon={ChevronLeft} className={styles.before!} onClick={() => push(-0.8)} />}
      {hasMore && <Arrow Icon={ChevronRight} className={styles.more!} onClick={() => push(0.8)} />}
    </>
  );
}

/** Scrolls a child fully into view when a key brings the focus to it. After a click it would move under the mouse. */
function showWhole({ target }: FocusEvent<HTMLElement>): void {
  if (target.matches(':focus-visible')) target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

/** An arrow for a mouse. Keyboards need none: a child that gets the focus scrolls into view. */
function Arrow({ Icon, className, onClick }: { Icon: typeof ChevronLeft; className: string; onClick: () => void }) {
  return (
    <button
      type="button"
      className={`${styles.arrow} ${className}`}
      tabIndex={-1}
      aria-hidden="true"
      // Keeps the arrow from taking the focus, which would be lost when the arrow goes away.
      onMouseDown={(event) => event.preventDefault()}
      onClick={onClick}
    >
      <Icon size={22} />
    </button>
  );
}
