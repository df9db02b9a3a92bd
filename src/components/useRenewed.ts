import { use, useEffect, useEffectEvent, useState } from 'react';
import { useObservable } from '@/core/observable';
import { Refresh, useRefreshed } from '@/core/Refresh';
import { PlaceContext } from '@/navigation/hooks';
import { onResume } from '@/platform/lifecycle';

/** Calls `renew` once `refresh` is raised. A covered page waits until it is in use again. */
export function useRenewedAfter(refresh: Refresh, renew: () => unknown): void {
  const raised = useObservable(refresh);
  const [known, setKnown] = useState(raised);
  // The context is read only when needed. Otherwise the page would be drawn anew whenever another opens or closes above
  // it.
  const isWanted = raised !== known && use(PlaceContext).onTop;
  const renewNow = useEffectEvent(renew);
  useEffect(() => {
    if (!isWanted) return;
    setKnown(raised);
    void renewNow();
  }, [isWanted, raised]);
}

/** As `useRenewedAfter`, for several `refreshes`, and for when the member returns to the app. */
export function useRenewed(renew: () => unknown, ...refreshes: Refresh[]): void {
  const [due] = useState(() => new Refresh());
  useEffect(() => onResume(() => due.raise()), [due]);
  useRefreshed(() => due.raise(), ...refreshes);
  useRenewedAfter(due, renew);
}
