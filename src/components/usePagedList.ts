import { startTransition, useCallback, useEffect, useMemo, useState } from 'react';
import { useObservable } from '@/core/observable';
import { type Json, type Loose, textOf } from '@/core/record';
import { useIsInUse } from '@/navigation/hooks';
import { type Page, PagedRows, type Rows } from './PagedRows';
import { useAfterDoubt } from './useAfterDoubt';

export type { Page };

export interface PagedList<T> extends Rows<T> {
  idOf: (item: T) => string;
  /** Asks for the next page, or again for what has failed, unless something is on its way or nothing is left. */
  next: () => void;
  /** Starts again at page 1 and settles when that has come; the present rows stay until then. */
  refresh: () => Promise<void>;
  /** Brings all pages at hand anew, so that what is on view stays there. */
  reload: () => Promise<void>;
  /** Changes the rows at hand, for a like or a deletion. */
  change: (edit: (items: T[]) => T[]) => void;
}

/** Whether a reply's `loadMore` announces a further page. */
export const hasMore = (loadMore: Loose): boolean => Number(loadMore) === 1;

/** What tells a row from the others, unless the list says otherwise. */
export const ownId = (item: unknown): string => textOf((item as { id?: unknown } | null)?.id);

/** A reply may bring thousands of rows, which take a phone seconds to draw: no more than these are added at a time. */
export const MOST_ROWS_AT_ONCE = 100;
/** Rows of text alone cost less. */
export const MOST_AT_ONCE = 500;

/**
 * A list that is fetched page by page. `key` tells the lists apart (sort order, filter, search text): when
 * it changes, the list starts anew, and replies to the old question are dropped. `stored` reads rows from the device,
 * which stand until the first page has come. `beforeRows` is called right before others take the place of those at hand.
 */
export function usePagedList<T>(
  key: Json,
  load: (page: number) => Promise<Page<T>>,
  idOf: (item: T) => string = ownId,
  stored?: () => Promise<T[]>,
  beforeRows?: () => void,
): PagedList<T> {
  const isInUse = useIsInUse();
  const [rows] = useState(() => new PagedRows<T>());
  rows.source = { load, idOf, isInUse, beforeRows };
  const state = useObservable(rows.state);
  const identity = JSON.stringify(key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another list
  useEffect(() => rows.begin(stored), [rows, identity]);
  useAfterDoubt(rows.reload);

  const { refresh, reload, change } = rows;
  // biome-ignore lint/correctness/useExhaustiveDependencies: new after each answer, so that the list's end looks again
  const next = useCallback(() => rows.next(), [rows, state]);
  return usePart({ ...state, idOf, next, refresh, reload, change });
}

type Cuttable = Pick<PagedList<unknown>, 'more' | 'failure' | 'next'> & { items: readonly unknown[] };

/** As much of a list as is drawn so far: its way on leads through the rows at hand first. */
export function usePart<L extends Cuttable>(list: L, size = MOST_ROWS_AT_ONCE): L {
  const { items, more, failure, next } = list;
  const [most, setMost] = useState(size);
  // Another question, whose answer is yet to come.
  if (items.length === 0 && most > size) setMost(size);
  const isCut = items.length > most;
  return {
    ...list,
    items: useMemo(() => (isCut ? items.slice(0, most) : items), [items, isCut, most]),
    more: more || isCut,
    // Each part has a way on of its own, so that the list's end asks again if it is still near.
    next: useCallback(() => {
      startTransition(() => setMost(most + size));
      if (!isCut || failure !== null) next();
    }, [most, size, isCut, failure, next]),
  };
}
