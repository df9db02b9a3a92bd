import type { EventData } from '@/api/events';
import { hasMore, type PagedList, usePagedList } from '@/components/usePagedList';
import { memberValue } from '@/core/memberValue';
import { useRefreshed } from '@/core/Refresh';
import { eventsRefresh, loadEvents } from '../store';
import { allEvents, idOfPage } from './eventPages';

/** The first page of each group's events, by the group's id, for the next opening. */
const firstPages = memberValue<Readonly<Record<string, EventData>>>({});

/** A group's events, page by page; each page holds what it brings to every tab. */
export function useEventPages(siteId: string): PagedList<EventData> {
  const pages = usePagedList(
    siteId,
    async (page) => {
      const { data, loadMore } = await loadEvents({ site_id: siteId, page, isMyVillage: '' });
      if (page === 1) firstPages.set({ ...firstPages.value, [siteId]: data });
      return { items: allEvents(data).length > 0 ? [data] : [], more: hasMore(loadMore) };
    },
    idOfPage,
    async () => {
      const known = firstPages.value[siteId];
      return known ? [known] : [];
    },
  );

  // Whoever comes back from a changed event finds the place where they were.
  const { reload } = pages;
  useRefreshed(reload, eventsRefresh);
  return pages;
}
