import { startTransition, useCallback, useEffect, useMemo, useState } from 'react';
import { useObservable } from '@/core/observable';
import { type Json, type Loose, textOf } from '@/core/record';
import { useIsInUse } from '@/navigation/hooks';
import { type Page, PagedRows, type Rows } from './PagedRows';
import { useAfterDoubt } from './useAfterDoubt';

export type { Page };

export interface PagedList<T> extends Rows<T> {
  idOf: (item: T) => string;
  /** Loads the next page, or again the one that failed. Does nothing while a page is loading, or at the list's end. */
  next: () => void;
  /** Loads the list anew from page 1. The old rows stay until that has come or failed; the promise ends then. */
  refresh: () => Promise<void>;
  /** Loads all pages so far anew, so that what is on view stays there. */
  reload: () => Promise<void>;
  /** Changes the rows loaded so far, as after a like or a deletion. */
  change: (edit: (items: T[]) => T[]) => void;
}

/** Whether a reply's `loadMore` announces a further page. */
export const hasMore = (loadMore: Loose): boolean => Number(loadMore) === 1;

/** Returns the `id` of a row, by which rows are told apart unless the list says otherwise. */
export const ownId = (item: unknown): string => textOf((item as { id?: unknown } | null)?.id);

/** The most rows that are drawn at a time. A reply may bring thousands, which take a phone seconds. */
export const MOST_ROWS_AT_ONCE = 100;
/** The same for rows of text alone, which are drawn faster. */
export const MOST_AT_ONCE = 500;

/**
 * Loads a list page by page. `key` tells it from others, by its order, filter or search text. When it changes, another
 * list starts, and replies for the old one are dropped. `stored` reads rows from the device, which show until the first
 * page has come. `beforeRows` is called right before rows that were loaded anew replace the old ones.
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

/** Returns the part of a list that is drawn so far. Its `next` first draws more of the loaded rows. */
export function usePart<L extends Cuttable>(list: L, size = MOST_ROWS_AT_ONCE): L {
  const { items, more, failure, next } = list;
  const [most, setMost] = useState(size);
  // Without rows, another list is loading: it starts with one part.
  if (items.length === 0 && most > size) setMost(size);
  const isCut = items.length > most;
  return {
    ...list,
    items: useMemo(() => (isCut ? items.slice(0, most) : items), [items, isCut, most]),
    more: more || isCut,
    // A new function for each part, so that the list's end calls it again if it is still near.
    next: useCallback(() => {
      startTransition(() => setMost(most + size));
      if (!isCut || failure !== null) next();
    }, [most, size, isCut, failure, next]),
  };
}
