import { startTransition, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { doubtRefresh } from '@/api/settled';
import { MyApp } from '@/core/MyApp';
import { useRefreshed } from '@/core/Refresh';
import { type Json, type Loose, textOf } from '@/core/record';
import { useIsInUse } from '@/navigation/hooks';

/** One page of a list as its request gives it. */
export interface Page<T> {
  items: T[];
  /** Whether a further page exists. */
  more: boolean;
}

export interface PagedList<T> {
  /** The rows so far, each once. */
  items: T[];
  idOf: (item: T) => string;
  /** Nothing has come yet. */
  isFirstLoad: boolean;
  isLoading: boolean;
  more: boolean;
  /** Why the last page didn't come; asking again clears it. */
  failure: unknown;
  /** Asks for the next page, or again for the one that failed, unless one is on its way or none is left. */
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

/**
 * The back end may repeat rows on later pages, and go on for ever with pages that bring nothing new. So many
 * of them in a row end the list.
 */
const BARREN_PAGES = 2;

/** A reply may bring thousands of rows, which take a phone seconds to draw: no more than these are added at a time. */
export const MOST_ROWS_AT_ONCE = 100;
/** Rows of text alone cost less. */
export const MOST_AT_ONCE = 500;

/** A row that comes again takes the place of its older copy; rows without an id can't be told apart, and stay. */
function merged<T>(before: T[], added: T[], idOf: (item: T) => string): T[] {
  const places = new Map(before.map((item, place) => [idOf(item), place]));
  const items = [...before];
  for (const item of added) {
    const id = idOf(item);
    const place = id === '' ? undefined : places.get(id);
    if (place !== undefined) items[place] = item;
    else places.set(id, items.push(item) - 1);
  }
  return items;
}

/**
 * A list that is fetched page by page. `key` tells the lists apart (sort order, filter, search text): when
 * it changes, the list starts anew, and replies to the old question are dropped. `stored` reads rows from the device,
 * which stand until the first page has come.
 */
export function usePagedList<T>(
  key: Json,
  load: (page: number) => Promise<Page<T>>,
  idOf: (item: T) => string = ownId,
  stored?: () => Promise<T[]>,
): PagedList<T> {
  const [state, setState] = useState({
    items: [] as T[],
    isFirstLoad: true,
    isLoading: false,
    more: true,
    failure: null as unknown,
  });
  const latest = useRef({
    load,
    idOf,
    items: state.items,
    question: 0,
    page: 0,
    failed: null as [first: number, last: number] | null,
    busy: false,
    /** What has been changed since the question was asked: its answer may be older. */
    edits: [] as ((items: T[]) => T[])[],
    barren: 0,
  });
  Object.assign(latest.current, { load, idOf });
  const copy = useRef<Promise<void>>(undefined);
  const isInUse = useIsInUse();

  const ask = useCallback(
    async (first: number, last = first, isQuiet = false): Promise<void> => {
      const now = latest.current;
      const question = ++now.question;
      now.busy = true;
      now.edits = [];
      now.failed = null;
      setState((before) => ({ ...before, isLoading: true, failure: null }));
      try {
        const pages = await Promise.all(
          Array.from({ length: last - first + 1 }, (_, index) => now.load(first + index)),
        );
        if (question !== now.question) return;
        const added = pages.flatMap(({ items }) => items);
        const before = first === 1 ? [] : now.items;
        now.items = now.edits.reduce((items, edit) => edit(items), merged(before, added, now.idOf));
        now.barren = now.items.length > before.length ? 0 : now.barren + 1;
        const more = pages.at(-1)!.more && added.length > 0 && now.barren < BARREN_PAGES;
        Object.assign(now, { page: last, busy: false });
        setState({ items: now.items, isFirstLoad: false, isLoading: false, more, failure: null });
      } catch (failure) {
        // What is stored comes first, so that the failure is told beside it.
        await copy.current;
        if (question !== now.question) return;
        now.busy = false;
        now.failed = [first, last];
        setState((before) => ({ ...before, isFirstLoad: false, isLoading: false, failure }));
        // The end of the list says so too, but whoever refreshes looks at its start.
        if (first === 1 && now.items.length > 0 && !isQuiet && isInUse()) MyApp.showFailure(failure);
      }
    },
    [isInUse],
  );

  useRefreshed(
    useCallback(() => ask(1, Math.max(1, latest.current.page), true), [ask]),
    doubtRefresh,
  );

  const identity = JSON.stringify(key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another list
  useEffect(() => {
    const now = latest.current;
    Object.assign(now, { page: 0, items: [], barren: 0 });
    setState({ items: [], isFirstLoad: true, isLoading: true, more: true, failure: null });
    let isWanted = true;
    const show = (items: T[]) => {
      if (!isWanted || now.page > 0 || items.length === 0) return;
      now.items = items;
      setState((before) => ({ ...before, items, isFirstLoad: false }));
    };
    copy.current = stored?.().then(show, () => {});
    void ask(1);
    return () => {
      isWanted = false;
      now.question += 1;
    };
  }, [identity, ask]);

  const { more } = state;
  return usePart({
    ...state,
    idOf,
    // biome-ignore lint/correctness/useExhaustiveDependencies: new after each answer, so that the list's end looks again
    next: useCallback(() => {
      const { busy, page, failed } = latest.current;
      if (busy) return;
      // It asks from where a failure stands, maybe by itself: no message has to say it, too.
      if (failed) void ask(...failed, true);
      else if (more) void ask(page + 1);
    }, [ask, more, state]),
    refresh: useCallback(() => ask(1), [ask]),
    reload: useCallback(() => ask(1, Math.max(1, latest.current.page)), [ask]),
    change: useCallback((edit) => {
      latest.current.edits.push(edit);
      latest.current.items = edit(latest.current.items);
      setState((before) => ({ ...before, items: latest.current.items }));
    }, []),
  });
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
