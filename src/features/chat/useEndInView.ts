import { type RefObject, useEffect, useRef } from 'react';

/** So near the end, somebody waits for what comes next. */
const NEAR = 40;

/**
 * Keeps the end in view as messages come, pictures load and the keyboard opens, unless the member has scrolled away
 * from it. The answer leads there.
 */
export function useEndInView(scroller: RefObject<HTMLElement | null>): () => void {
  const isAtEnd = useRef(true);
  useEffect(() => {
    const element = scroller.current!;
    const endOf = () => element.scrollHeight - element.clientHeight;
    let end = endOf();
    const follow = () => {
      // An end that has just moved isn't the member's doing: the observer comes next.
      if (endOf() === end) isAtEnd.current = element.scrollTop >= end - NEAR;
    };
    const observer = new ResizeObserver(() => {
      end = endOf();
      if (isAtEnd.current) element.scrollTop = end;
    });
    observer.observe(element);
    observer.observe(element.firstElementChild!);
    element.addEventListener('scroll', follow, { passive: true });
    return () => {
      observer.disconnect();
      element.removeEventListener('scroll', follow);
    };
  }, [scroller]);
  return () => {
    isAtEnd.current = true;
    scroller.current!.scrollTop = scroller.current!.scrollHeight;
  };
}
