import type { EventData } from '@/api/events';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { useAfterDoubt } from '@/components/useAfterDoubt';
import type { PagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { type Observable, useObservable } from '@/core/observable';
import { useEvents } from '../store';
import { EventCards } from './EventCards';
import { allEvents, eventsOf } from './eventPages';

interface ManageEventScreenProps {
  siteId: string;
  /** The pages of the dashboard. Those that load later show here, too. */
  pages: Observable<PagedList<EventData>>;
}

/** The events that the member hosts, and those that they have joined. */
export function ManageEventScreen({ siteId, pages: shared }: ManageEventScreenProps) {
  const pages = useObservable(shared);
  useAfterDoubt(pages.reload);
  const hosted = eventsOf(pages.items, ({ manageEvent }) => manageEvent.yourCreatedEvent);
  const all = eventsOf(pages.items, allEvents);
  const latest = useEvents(all);
  const joined = all.filter((_, index) => latest[index]!.isUserAttendees);
  const title = label('app_str_your_events', 'Your Events');
  return (
    <Screen fills title={title}>
      <Tabs
        label={title}
        tabs={[
          {
            id: 'hosting',
            title: label('app_str_event_manage_tab1', 'Hosting'),
            content: (
              <EventCards
                pages={pages}
                events={hosted}
                siteId={siteId}
                hint={label('app_str_no_events_hosted', 'Events that you create appear here')}
              />
            ),
          },
          {
            id: 'joined',
            title: label('app_str_event_manage_tab2', 'Joined'),
            content: (
              <EventCards
                pages={pages}
                events={joined}
                siteId={siteId}
                hint={label('app_str_no_events_joined', 'Events that you join appear here')}
              />
            ),
          },
        ]}
      />
    </Screen>
  );
}
