import { type Page, type PagedList, usePagedList } from '@/components/usePagedList';
import { act, MyApp } from '@/core/MyApp';
import type { Loose } from '@/core/record';

interface People<T> {
  list: PagedList<T>;
  /** Asks the back end to take somebody off the list, and tells what it says to that. */
  takeOff: (person: T, request: () => Promise<{ message: Loose }>) => Promise<boolean>;
}

/** A list from which people are taken one by one. */
export function usePeople<T>(
  siteId: string,
  load: (page: number) => Promise<Page<T>>,
  idOf: (person: T) => string,
): People<T> {
  const list = usePagedList(siteId, load, idOf);

  async function takeOff(person: T, request: () => Promise<{ message: Loose }>): Promise<boolean> {
    const isDone = await act(async () => {
      MyApp.showSuccess((await request()).message);
    });
    if (!isDone) return false;
    list.change((people) => people.filter((one) => idOf(one) !== idOf(person)));
    // Those behind them have moved up a page.
    if (list.more) void list.reload();
    return true;
  }
  return { list, takeOff };
}
