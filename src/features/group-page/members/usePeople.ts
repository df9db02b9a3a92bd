import { type Page, type PagedList, usePagedList } from '@/components/usePagedList';
import { act, MyApp } from '@/core/MyApp';
import type { Loose } from '@/core/record';

interface People<T> {
  list: PagedList<T>;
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
  return { list, takeOff };
}
