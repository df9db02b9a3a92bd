import { type RefObject, type UIEventHandler, useLayoutEffect, useRef } from 'react';

/** Pixels from the end within which the member counts as waiting for new rows. */
const NEAR = 40;

interface EndInView {
  /** Both are for the element that scrolls, from its end up. */
  ref: RefObject<HTMLDivElement | null>;
  onScroll: UIEventHandler;
  /** Scrolls to the end. */
  showEnd: () => void;
}

/**
 * Keeps the end in view as rows are added there, unless the member has scrolled away from it: then what they read stays
 * in its place. `count` tells how many rows there are.
 */
export function useEndInView(count: number): EndInView {
  const scroller = useRef<HTMLDivElement>(null);
  const isAtEnd = useRef(true);
  const last = useRef<Element>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is added shows in the page
  useLayoutEffect(() => {
    const element = scroller.current!;
    const before = last.current;
    last.current = [...element.querySelectorAll('li:last-child')].at(-1) ?? null;
    if (isAtEnd.current) element.scrollTop = 0;
    // Most browsers keep what is on view in its place by themselves.
    else if (!CSS.supports('overflow-anchor', 'auto') && last.current && before?.isConnected) {
      element.scrollTop -= last.current.getBoundingClientRect().bottom - before.getBoundingClientRect().bottom;
    }
  }, [count]);

  return {
    ref: scroller,
    onScroll: ({ currentTarget }) => {
      isAtEnd.current = currentTarget.scrollTop > -NEAR;
    },
    showEnd: () => {
      isAtEnd.current = true;
      scroller.current!.scrollTop = 0;
    },
  };
}
