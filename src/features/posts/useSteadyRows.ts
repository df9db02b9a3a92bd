import { type RefObject, useLayoutEffect, useRef } from 'react';

/**
 * Whoever reads a post keeps it before their eyes when others take the place of those around it. Call the answer
 * before the rows change.
 */
export function useSteadyRows(scroller: RefObject<HTMLElement | null>): () => void {
  const held = useRef<{ id: string; top: number }>(null);
  useLayoutEffect(() => {
    const element = scroller.current;
    if (!element || !held.current) return;
    const { id, top } = held.current;
    held.current = null;
    const row = element.querySelector(`[data-post="${CSS.escape(id)}"]`);
    // One that was drawn anew, in another group of rows, has no place before that is in view.
    row?.scrollIntoView({ block: 'nearest' });
    if (row) element.scrollTop += row.getBoundingClientRect().top - top;
    requestAnimationFrame(() => {
      element.style.overflowAnchor = '';
    });
  });
  return () => {
    const element = scroller.current;
    if (!element || element.scrollTop === 0) return;
    const middle = element.getBoundingClientRect().top + element.clientHeight / 2;
    const rows = [...element.querySelectorAll<HTMLElement>('[data-post]')];
    const row = rows.find((one) => one.getBoundingClientRect().bottom > middle);
    if (!row) return;
    held.current = { id: row.dataset.post!, top: row.getBoundingClientRect().top };
    // The browser would hold on to another row.
    element.style.overflowAnchor = 'none';
  };
}
