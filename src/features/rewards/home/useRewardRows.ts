import { REWARD_PAGE } from '@/api/rewards';
import { type PagedList, usePagedList } from '@/components/usePagedList';

/** The lists of what the member earned and claimed: unlike others, they begin at page 0. */
export const useRewardRows = <T>(key: string, load: (page: number) => Promise<{ data: T[] }>): PagedList<T> =>
  usePagedList(key, async (page) => {
    const { data } = await load(page - 1);
    return { items: data, more: data.length >= REWARD_PAGE };
  });
