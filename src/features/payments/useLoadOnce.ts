import { useRef } from 'react';
import { type Loaded, useLoad } from '@/components/useLoad';

/**
 * As `useLoad`, but it asks only once, and again where the member retries after a failure. Pages load anew after a
 * connection was lost; a payment may be under way then, and the back end tells only of the last order: another one would
 * hide what became of it. An order that fails would even bring about the next one, without end.
 */
export function useLoadOnce<T>(load: () => Promise<T>): Loaded<T> {
  const answer = useRef<Promise<T>>(null);
  const page = useLoad(null, () => {
    answer.current ??= load();
    return answer.current;
  });
  const reload = () => {
    answer.current = null;
    return page.reload();
  };
  return { ...page, reload };
}
