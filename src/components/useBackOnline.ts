import { useEffect, useRef } from 'react';

/** Tries again by itself what waits for the connection, as soon as that is back. */
export function useBackOnline(waits: boolean, retry: () => unknown): void {
  const latest = useRef(retry);
  latest.current = retry;
  useEffect(() => {
    if (!waits) return;
    const tryAgain = () => void latest.current();
    addEventListener('online', tryAgain);
    return () => removeEventListener('online', tryAgain);
  }, [waits]);
}
