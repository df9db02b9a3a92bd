import { useEffect, useRef } from 'react';
import { type Page, type PagedList, usePagedList } from '@/components/usePagedList';
import { act, MyApp } from '@/core/MyApp';
import type { Loose } from '@/core/record';

/** Milliseconds that a finger needs, at most, after its owner has seen where to tap. */
const REACTION = 400;

interface People<T> {
  list: PagedList<T>;
  /** Whether somebody has just got another place, since the list was loaded anew: a tap may have meant who was there. */
  hasJustMoved: (person: T) => boolean;
  /** Runs the request, shows its message, and takes the person off the list. Returns whether that worked. */
  takeOff: (person: T, request: () => Promise<{ message: Loose }>) => Promise<boolean>;
}

/** Loads a list of people who can be removed one by one. */
export function usePeople<T>(
  siteId: string,
  load: (page: number) => Promise<Page<T>>,
  idOf: (person: T) => string,
): People<T> {
  const list = usePagedList(siteId, load, idOf);
  const { items } = list;
  const changed = useRef({ time: 0, before: items, items });
  useEffect(() => {
    changed.current = { time: performance.now(), before: changed.current.items, items };
  }, [items]);
  function hasJustMoved(person: T): boolean {
    const placeIn = (people: T[]) => people.findIndex((one) => idOf(one) === idOf(person));
    const { time, before } = changed.current;
    return before.length > 0 && performance.now() - time < REACTION && placeIn(before) !== placeIn(items);
  }

  async function takeOff(person: T, request: () => Promise<{ message: Loose }>): Promise<boolean> {
    const isDone = await act(async () => {
      MyApp.showSuccess((await request()).message);
    });
    if (!isDone) return false;
    list.change((people) => people.filter((one) => idOf(one) !== idOf(person)));
    // Those behind the person have moved up, some of them to the page before.
    if (list.more) void list.reload();
    return true;
  }
  return { list, hasJustMoved, takeOff };
}
