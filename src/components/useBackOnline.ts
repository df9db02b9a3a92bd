import { useEffect, useRef } from 'react';
import { isOffline } from '@/api/transport';

/** Tries again by itself what failed for want of a connection, as soon as that is back. */
export function useBackOnline(failure: unknown, retry: () => unknown): void {
  const latest = useRef(retry);
  latest.current = retry;
  const waits = isOffline(failure);
  useEffect(() => {
    if (!waits) return;
    const tryAgain = () => void latest.current();
    addEventListener('online', tryAgain);
    return () => removeEventListener('online', tryAgain);
  }, [waits]);
}
