import { type RefObject, useEffect } from 'react';
import { hidepersistentTabControllerHome } from '@/features/dashboard/shared';
import { useOnTop } from '@/navigation/hooks';

/** Leaves the bottom bar's room to a list while that is scrolled towards its end. */
export function useHidingBar(scroller: RefObject<HTMLElement | null>): void {
  const isInUse = useOnTop();
  useEffect(() => {
    const list = scroller.current;
    if (!isInUse || !list) return;
    let last = list.scrollTop;
    const follow = () => {
      const { scrollTop, clientHeight, scrollHeight } = list;
      // At its end, a list moves by itself as the bar comes and goes.
      const isAtEnd = scrollTop + clientHeight >= scrollHeight - 1;
      if (!isAtEnd && scrollTop !== last) hidepersistentTabControllerHome.set(scrollTop > Math.max(0, last));
      last = scrollTop;
    };
    list.addEventListener('scroll', follow, { passive: true });
    return () => {
      list.removeEventListener('scroll', follow);
      hidepersistentTabControllerHome.set(false);
    };
  }, [scroller, isInUse]);
}
