import { useEffect, useRef } from 'react';

/** The button that led here has gone, and the focus with it: it goes on at the start of the step. */
export function useStepStart() {
  const start = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (document.activeElement === document.body) start.current!.focus({ preventScroll: true });
  }, []);
  return start;
}
