import { type RefObject, useEffect } from 'react';
import { useIsScrollingDown } from '@/components/useIsScrollingDown';
import { hidepersistentTabControllerHome } from '@/features/dashboard/shared';
import { useOnTop } from '@/navigation/hooks';

/** Hides the bottom bar while a list is scrolled towards its end, so that the list has more room. */
export function useHidingBar(scroller: RefObject<HTMLElement | null>): void {
  const isInUse = useOnTop();
  const isHidden = useIsScrollingDown(scroller) && isInUse;
  useEffect(() => {
    hidepersistentTabControllerHome.set(isHidden);
    return () => hidepersistentTabControllerHome.set(false);
  }, [isHidden]);
}
