import { useRef } from 'react';
import type { Scalar } from '@/api/keys';
import { type Page, type PagedList, usePagedList } from '@/components/usePagedList';
import { act, MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';

interface People<T> {
  list: PagedList<T>;
  /** Asks the back end to take somebody off the list, and tells what it says to that. */
  takeOff: (person: T, request: () => Promise<{ message: Scalar }>) => Promise<boolean>;
}

/** A list from which people are taken one by one. */
export function usePeople<T>(
  siteId: string,
  load: (page: number) => Promise<Page<T>>,
  idOf: (person: T) => string,
): People<T> {
  const list = usePagedList(siteId, useWholeRefresh(load), idOf);

  async function takeOff(person: T, request: () => Promise<{ message: Scalar }>): Promise<boolean> {
    const isDone = await act(async () => {
      MyApp.showSnackBar(textOf((await request()).message));
    });
    if (isDone) list.change((people) => people.filter((one) => idOf(one) !== idOf(person)));
    // Those behind them have moved up a page; and a refusal may mean that others have changed the list, too.
    if (!isDone || list.more) void list.refresh();
    return isDone;
  }
  return { list, takeOff };
}

/** Lets a refresh bring as many pages as there were, so that what is on view doesn't move. */
function useWholeRefresh<T>(load: (page: number) => Promise<Page<T>>): (page: number) => Promise<Page<T>> {
  const held = useRef({ first: 1, last: 1 });
  return async (page) => {
    const now = held.current;
    if (page > 1) {
      const next = now.first + page - 1;
      const reply = await load(next);
      now.last = next;
      return reply;
    }
    const count = now.last;
    const pages = await Promise.all(Array.from({ length: count }, (_, index) => load(index + 1)));
    now.first = count;
    return { items: pages.flatMap(({ items }) => items), more: pages.at(-1)!.more };
  };
}
