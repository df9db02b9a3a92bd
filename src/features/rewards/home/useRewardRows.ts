import { REWARD_PAGE } from '@/api/rewards';
import { type PagedList, usePagedList } from '@/components/usePagedList';

/** Loads a list of what the member earned or claimed. Unlike others, these lists begin at page 0. */
export const useRewardRows = <T>(key: string, load: (page: number) => Promise<{ data: T[] }>): PagedList<T> =>
  usePagedList(key, async (page) => {
    const { data } = await load(page - 1);
    return { items: data, more: data.length >= REWARD_PAGE };
  });
