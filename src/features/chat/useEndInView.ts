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
    const follow = () => {
      isAtEnd.current = element.scrollTop + element.clientHeight >= element.scrollHeight - NEAR;
    };
    const observer = new ResizeObserver(() => {
      if (isAtEnd.current) element.scrollTop = element.scrollHeight;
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
