import { Plus } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { EventData } from '@/api/events';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { IconButton } from '@/components/IconButton';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { hasMore, type PagedList, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { Observable } from '@/core/observable';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { CreateGroupEvent, ManageEventScreen } from '..';
import { eventsRefresh, loadEvents } from '../store';
import { EventCards } from './EventCards';
import { allEvents, eventsOf, firstPages, idOfPage } from './eventPages';

/** The events of a group, or with an empty id those of all the member's groups. */
export function EventsDashboard({ siteId }: { siteId: string }) {
  const stack = useStack();
  const pages = useEventPages(siteId);
  const shared = useShared(pages);
  const title = label('app_str_events', 'Events');
  const tab = (list: 'forYou' | 'online' | 'offline' | 'thisWeek' | 'thisMonth', name: string) => ({
    id: list,
    title: name,
    content: <EventCards pages={pages} events={eventsOf(pages.items, (page) => page[list])} siteId={siteId} />,
  });
  return (
    <Screen
      fills
      title={title}
      actions={
        <>
          <IconButton
            name={label('app_str_create_event', 'Create Event')}
            onClick={() => RouteGenerator.newPageWithouName(stack, <CreateGroupEvent siteId={siteId} />)}
          >
            <Plus size={24} />
          </IconButton>
          <AppBarActionButton
            text={label('app_str_your_events', 'Your Events')}
            onClick={() =>
              RouteGenerator.newPageWithouName(stack, <ManageEventScreen siteId={siteId} pages={shared} />)
            }
          />
        </>
      }
    >
      <Tabs
        label={title}
        tabs={[
          tab('forYou', label('app_str_event_tab1', 'For You')),
          tab('online', label('app_str_event_tab2', 'Online')),
          tab('offline', label('app_str_event_tab3', 'Offline')),
          tab('thisWeek', label('app_str_event_tab4', 'This Week')),
          tab('thisMonth', label('app_str_event_tab5', 'This Month')),
        ]}
      />
    </Screen>
  );
}

function useEventPages(siteId: string): PagedList<EventData> {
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
  const { refresh } = pages;
  useEffect(() => eventsRefresh.subscribe(() => void refresh()), [refresh]);
  return pages;
}

/** For the page opened above, whose props stay as they are. */
function useShared<T>(value: T): Observable<T> {
  const [shared] = useState(() => new Observable(value));
  useEffect(() => shared.set(value));
  return shared;
}
