import { use, useEffect, useEffectEvent, useState } from 'react';
import { type Refresh, useRefreshed } from '@/core/Refresh';
import { PlaceContext } from '@/navigation/hooks';
import { onResume } from '@/platform/lifecycle';

/**
 * Calls `renew` when the member returns to the app, and when one of the `refreshes` is raised. A covered page waits
 * until it is in use again.
 */
export function useRenewed(renew: () => unknown, ...refreshes: Refresh[]): void {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => onResume(() => setIsDue(true)), []);
  useRefreshed(() => setIsDue(true), ...refreshes);
  // The context is read only when needed. Otherwise the page would be drawn anew whenever another opens or closes above
  // it.
  const isWanted = isDue && use(PlaceContext).onTop;
  const renewNow = useEffectEvent(renew);
  useEffect(() => {
    if (!isWanted) return;
    setIsDue(false);
    void renewNow();
  }, [isWanted]);
}
