import { type RefObject, useEffect, useState } from 'react';

/** Milliseconds between two looks at the scroll position. */
const PAUSE = 100;

/** Whether the member has last scrolled down, not up. Buttons over the content hide meanwhile. */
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
      // At its end, the content moves by itself when something over it comes or goes.
      if (!hasTurned || now + element.clientHeight >= element.scrollHeight - 1) return;
      wentOn = goesOn;
      setScrollsOn(goesOn);
    };
    // A timer, since the position is known between two frames. Within a frame, the browser would have to work it out.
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
