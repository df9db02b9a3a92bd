import { useEffect, useRef } from 'react';

/** Moves the focus to the start of a new step if the button that led here took it along. */
export function useStepStart() {
  const start = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (document.activeElement === document.body) start.current!.focus({ preventScroll: true });
  }, []);
  return start;
}
