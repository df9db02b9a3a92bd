import { useEffectEvent, useLayoutEffect } from 'react';

/** Tries again by itself what waits for the connection, as soon as that is back. */
export function useBackOnline(waits: boolean, retry: () => unknown): void {
  const tryAgain = useEffectEvent(() => void retry());
  // Not a passive effect: the connection may be back before that runs.
  useLayoutEffect(() => {
    if (!waits) return;
    addEventListener('online', tryAgain);
    return () => removeEventListener('online', tryAgain);
  }, [waits]);
}
