import { useRef } from 'react';
import { type Loaded, useLoad } from '@/components/useLoad';

/**
 * As `useLoad`, but loads only once, and again if the member retries after a failure. Other pages load anew after a
 * lost connection. Here that would make another order: the back end tells only of the last one, so a payment under way
 * would be lost from sight. And if orders are refused, each refusal would lead to the next order, without end.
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
