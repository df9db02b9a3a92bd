import { type RefObject, useLayoutEffect, useRef } from 'react';

/** Keeps the post being read in its place while the rows around it change. Call the returned function right before. */
export function useSteadyRows(scroller: RefObject<HTMLElement | null>): () => void {
  const held = useRef<{ id: string; top: number }>(null);
  useLayoutEffect(() => {
    const element = scroller.current;
    if (!element || !held.current) return;
    const { id, top } = held.current;
    held.current = null;
    const row = element.querySelector(`[data-post="${CSS.escape(id)}"]`);
    // A row that stands in another group now may not be laid out yet. It is once it has been in view.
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
    // The browser would hold another row in its place.
    element.style.overflowAnchor = 'none';
  };
}
