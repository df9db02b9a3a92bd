import { useRef } from 'react';
import { type Loaded, useLoad } from '@/components/useLoad';

/**
 * As `useLoad`, but what has come stays. Pages load anew after a connection was lost; a payment may be under way then,
 * and the back end tells only of the last order: another one would hide what became of it.
 */
export function useLoadOnce<T>(load: () => Promise<T>): Loaded<T> {
  const answer = useRef<Promise<T>>(null);
  return useLoad(null, () => {
    const asked = answer.current ?? load();
    answer.current = asked;
    asked.catch(() => {
      answer.current = null;
    });
    return asked;
  });
}
