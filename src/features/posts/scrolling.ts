import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';

type Scroller = RefObject<HTMLElement | null>;

/** A pause this long, in milliseconds, ends a scroll. */
const REST = 150;

/** Whether the content is being scrolled towards its end right now. */
export function useScrollsOn(scroller: Scroller): boolean {
  const [scrollsOn, setScrollsOn] = useState(false);
  useEffect(() => {
    const element = scroller.current!;
    let before = 0;
    let rest = 0;
    const follow = () => {
      const now = element.scrollTop;
      setScrollsOn(now > Math.max(0, before));
      before = now;
      clearTimeout(rest);
      rest = window.setTimeout(() => setScrollsOn(false), REST);
    };
    element.addEventListener('scroll', follow, { passive: true });
    return () => {
      clearTimeout(rest);
      element.removeEventListener('scroll', follow);
    };
  }, [scroller]);
  return scrollsOn;
}

/**
 * Whoever reads a post keeps it before their eyes when others take the place of those around it. Call the answer
 * before the rows change.
 */
export function useSteadyRows(scroller: Scroller, rows: unknown): () => void {
  const held = useRef<{ row: Element; top: number }>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows have changed
  useLayoutEffect(() => {
    const element = scroller.current;
    if (!element || !held.current) return;
    const { row, top } = held.current;
    held.current = null;
    if (row.isConnected) element.scrollTop += row.getBoundingClientRect().top - top;
    requestAnimationFrame(() => {
      element.style.overflowAnchor = '';
    });
  }, [scroller, rows]);
  return () => {
    const element = scroller.current;
    if (!element || element.scrollTop === 0) return;
    const middle = element.getBoundingClientRect().top + element.clientHeight / 2;
    const row = [...element.querySelectorAll('article')].find((one) => one.getBoundingClientRect().bottom > middle);
    if (!row) return;
    held.current = { row, top: row.getBoundingClientRect().top };
    // The browser would hold on to another row.
    element.style.overflowAnchor = 'none';
  };
}
