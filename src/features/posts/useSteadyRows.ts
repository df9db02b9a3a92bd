import { type RefObject, useLayoutEffect, useRef } from 'react';

/**
 * Whoever reads a post keeps it before their eyes when others take the place of those around it. Call the answer
 * before the rows change.
 */
export function useSteadyRows(scroller: RefObject<HTMLElement | null>, rows: unknown): () => void {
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
