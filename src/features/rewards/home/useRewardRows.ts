import { type PagedList, usePagedList } from '@/components/usePagedList';

/** As many as the back end puts on a page; one with fewer is the last. */
const PAGE = 10;

/** The lists of what the member earned and claimed: unlike others, they begin at page 0. */
export const useRewardRows = <T>(key: string, load: (page: number) => Promise<{ data: T[] }>): PagedList<T> =>
  usePagedList(key, async (page) => {
    const { data } = await load(page - 1);
    return { items: data, more: data.length >= PAGE };
  });
