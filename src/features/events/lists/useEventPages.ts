import type { EventData, EventListModel } from '@/api/events';
import { hasMore, type PagedList, usePagedList } from '@/components/usePagedList';
import { memberValue } from '@/core/memberValue';
import { useRefreshed } from '@/core/Refresh';
import { eventsRefresh, loadEvents } from '../store';
import { allEvents, idOfPage } from './eventPages';

/** Loads events page by page. Each page has the events of all tabs. The parameters are those of `usePagedList`. */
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

  // Loads all pages anew, not just the first, so that a member who has changed an event finds the list where it was.
  const { reload } = pages;
  useRefreshed(reload, eventsRefresh);
  return pages;
}

/** The first page of each group's events, by the group's id. Shown at the next opening until the reply comes. */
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
