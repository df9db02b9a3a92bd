import { type RefObject, useEffect, useState } from 'react';

/** Between two looks, in milliseconds. */
const PAUSE = 100;

/** Whether the content was last scrolled towards its end: what lies over it makes way until it is scrolled back. */
export function useIsScrollingDown(scroller: RefObject<HTMLElement | null>): boolean {
  const [scrollsOn, setScrollsOn] = useState(false);
  useEffect(() => {
    const element = scroller.current!;
    let before = element.scrollTop;
    let wentOn = false;
    const follow = () => {
      const now = element.scrollTop;
      const goesOn = now > Math.max(0, before);
      const hasTurned = now !== before && goesOn !== wentOn;
      before = now;
      // At its end, the content moves by itself as what lay over it comes and goes.
      if (!hasTurned || now + element.clientHeight >= element.scrollHeight - 1) return;
      wentOn = goesOn;
      setScrollsOn(goesOn);
    };
    // Between two frames the browser knows the position; within one it would have to work it out.
    let timer: ReturnType<typeof setTimeout> | undefined;
    const followSoon = () => {
      timer ??= setTimeout(() => {
        timer = undefined;
        follow();
      }, PAUSE);
    };
    element.addEventListener('scroll', followSoon, { passive: true });
    return () => {
      element.removeEventListener('scroll', followSoon);
      clearTimeout(timer);
    };
  }, [scroller]);
  return scrollsOn;
}
