import { type PagedList, usePagedList } from '@/components/usePagedList';

/** A list of the member's village. Only a page without rows tells that it was the last. */
export const useVillageList = <T>(load: (page: number) => Promise<T[]>): PagedList<T> =>
  usePagedList('village', async (page) => {
    const items = await load(page);
    return { items, more: items.length > 0 };
  });
