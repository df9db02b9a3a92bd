import { type RefObject, useEffect } from 'react';
import { useIsScrollingDown } from '@/components/useIsScrollingDown';
import { hidepersistentTabControllerHome } from '@/features/dashboard/shared';
import { useOnTop } from '@/navigation/hooks';

/** Leaves the bottom bar's room to a list while that is scrolled towards its end. */
export function useHidingBar(scroller: RefObject<HTMLElement | null>): void {
  const isInUse = useOnTop();
  const isHidden = useIsScrollingDown(scroller) && isInUse;
  useEffect(() => {
    hidepersistentTabControllerHome.set(isHidden);
    return () => hidepersistentTabControllerHome.set(false);
  }, [isHidden]);
}
