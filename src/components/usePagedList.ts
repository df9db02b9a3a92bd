import { useCallback, useEffect, useRef, useState } from 'react';
import { failureText } from '@/api/transport';
import type { Loose } from '@/core/record';

/** One page of a list as its request gives it. */
export interface Page<T> {
  items: T[];
  /** Whether a further page exists. */
  more: boolean;
}

export interface PagedList<T> {
  items: T[];
  /** Nothing has come yet. */
  isFirstLoad: boolean;
  isLoading: boolean;
  more: boolean;
  /** Why the last page didn't come; asking again clears it. */
  error: string;
  /** Asks for the next page, or again for the one that failed, unless one is on its way or none is left. */
  next: () => void;
  /** Starts again at page 1 and settles when that has come; the present rows stay until then. */
  refresh: () => Promise<void>;
  /** Changes the rows at hand, for a like or a deletion. */
  change: (edit: (items: T[]) => T[]) => void;
}

/** Whether a reply's `loadMore` announces a further page. */
export const hasMore = (loadMore: Loose): boolean => Number(loadMore) === 1;

/**
 * A list that is fetched page by page. `key` tells the lists apart (sort order, filter, search text): when
 * it changes, the list starts anew, and replies to the old question are dropped.
 */
export function usePagedList<T>(key: string, load: (page: number) => Promise<Page<T>>): PagedList<T> {
  const [state, setState] = useState({ items: [] as T[], isFirstLoad: true, isLoading: false, more: true, error: '' });
  const latest = useRef({ load, question: 0, page: 0, failed: 0, busy: false, more: true });
  latest.current.load = load;

  const ask = useCallback(async (page: number): Promise<void> => {
    const now = latest.current;
    const question = ++now.question;
    now.busy = true;
    now.failed = 0;
    setState((before) => ({ ...before, isLoading: true, error: '' }));
    try {
      const { items, more } = await now.load(page);
      if (question !== now.question) return;
      Object.assign(now, { page, busy: false, more: more && items.length > 0 });
      setState((before) => ({
        items: page === 1 ? items : [...before.items, ...items],
        isFirstLoad: false,
        isLoading: false,
        more: now.more,
        error: '',
      }));
    } catch (error) {
      if (question !== now.question) return;
      now.busy = false;
      now.failed = page;
      setState((before) => ({ ...before, isFirstLoad: false, isLoading: false, error: failureText(error) }));
    }
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another list
  useEffect(() => {
    latest.current.more = true;
    latest.current.page = 0;
    setState({ items: [], isFirstLoad: true, isLoading: true, more: true, error: '' });
    void ask(1);
    return () => {
      latest.current.question += 1;
    };
  }, [key, ask]);

  return {
    ...state,
    next: useCallback(() => {
      const { busy, more, page, failed } = latest.current;
      if (!busy && (failed || more)) void ask(failed || page + 1);
    }, [ask]),
    refresh: useCallback(() => ask(1), [ask]),
    change: useCallback((edit) => setState((before) => ({ ...before, items: edit(before.items) })), []),
  };
}
