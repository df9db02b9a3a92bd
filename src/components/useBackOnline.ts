import { useEffectEvent, useLayoutEffect } from 'react';

/** Calls `retry` as soon as the connection is back, if `waits` says that something needs it. */
export function useBackOnline(waits: boolean, retry: () => unknown): void {
  const tryAgain = useEffectEvent(() => void retry());
  // A layout effect, since the connection may be back before a usual effect runs.
  useLayoutEffect(() => {
    if (!waits) return;
    addEventListener('online', tryAgain);
    return () => removeEventListener('online', tryAgain);
  }, [waits]);
}
