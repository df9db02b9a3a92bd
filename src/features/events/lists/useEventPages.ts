import { useEffect, useEffectEvent } from 'react';
import type { EventData, EventListModel } from '@/api/events';
import { hasMore, type PagedList, usePagedList } from '@/components/usePagedList';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { eventsRefresh, loadEvents } from '../store';
import { allEvents, idOfPage } from './eventPages';

/** The first page of each group's events, by the group's id, for the next opening. */
const firstPages = memberValue<Readonly<Record<string, EventData>>>({});

/** A group's events, page by page; each page holds what it brings to every tab. */
export function useEventPages(siteId: string): PagedList<EventData> {
  const loadPage = (page: number): Promise<EventListModel> => loadEvents({ site_id: siteId, page, isMyVillage: '' });
  const pages = usePagedList(
    siteId,
    async (page) => {
      const { data, loadMore } = await loadPage(page);
      if (page === 1) firstPages.set({ ...firstPages.value, [siteId]: data });
      return { items: allEvents(data).length > 0 ? [data] : [], more: hasMore(loadMore) };
    },
    idOfPage,
    async () => {
      const known = firstPages.value[siteId];
      return known ? [known] : [];
    },
  );

  /** All pages at hand, so that whoever comes back from a changed event finds the place where they were. */
  const loadAnew = useEffectEvent(async () => {
    const count = pages.items.length;
    if (count < 2) return pages.refresh();
    const replies = await Promise.all(Array.from({ length: count }, (_, index) => loadPage(index + 1)));
    pages.change(() => replies.map(({ data }) => data));
  });
  useEffect(() => eventsRefresh.subscribe(() => void loadAnew().catch(MyApp.showFailure)), []);
  return pages;
}
