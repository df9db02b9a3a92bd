import { type PagedList, usePagedList } from '@/components/usePagedList';

/** Loads a list of the member's village. Only a page without rows tells that the list has ended. */
export const useVillageList = <T>(load: (page: number) => Promise<T[]>): PagedList<T> =>
  usePagedList('village', async (page) => {
    const items = await load(page);
    return { items, more: items.length > 0 };
  });
