import { useEffect, useEffectEvent } from 'react';

/** Tries again by itself what waits for the connection, as soon as that is back. */
export function useBackOnline(waits: boolean, retry: () => unknown): void {
  const tryAgain = useEffectEvent(() => void retry());
  useEffect(() => {
    if (!waits) return;
    addEventListener('online', tryAgain);
    return () => removeEventListener('online', tryAgain);
  }, [waits]);
}
