import type { EventData, EventListModel } from '@/api/events';
import { hasMore, type PagedList, usePagedList } from '@/components/usePagedList';
import { memberValue } from '@/core/memberValue';
import { useRefreshed } from '@/core/Refresh';
import { eventsRefresh, loadEvents } from '../store';
import { allEvents, idOfPage } from './eventPages';

/** Events page by page; each page holds what it brings to every tab. The rest is as for `usePagedList`. */
export function useEventPages(
  key: string,
  load: (page: number) => Promise<EventListModel>,
  stored?: () => Promise<EventData[]>,
): PagedList<EventData> {
  const pages = usePagedList(
    key,
    async (page) => {
      const { data, loadMore } = await load(page);
      return { items: allEvents(data).length > 0 ? [data] : [], more: hasMore(loadMore) };
    },
    idOfPage,
    stored,
  );

  // Whoever comes back from a changed event finds the place where they were.
  const { reload } = pages;
  useRefreshed(reload, eventsRefresh);
  return pages;
}

/** The first page of each group's events, by the group's id, for the next opening. */
const firstPages = memberValue<Readonly<Record<string, EventData>>>({});

export const useGroupEventPages = (siteId: string): PagedList<EventData> =>
  useEventPages(
    siteId,
    async (page) => {
      const reply = await loadEvents({ site_id: siteId, page, isMyVillage: '' });
      if (page === 1) firstPages.set({ ...firstPages.value, [siteId]: reply.data });
      return reply;
    },
    async () => {
      const known = firstPages.value[siteId];
      return known ? [known] : [];
    },
  );
