import { Plus } from 'lucide-react';
import { useEffect, useState } from 'react';
import { AppBar } from '@/components/AppBar';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { RoundButton } from '@/components/RoundButton';
import { BackButton, Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { label } from '@/core/LanguageLabels';
import { Observable } from '@/core/observable';
import { useOpenPage } from '@/navigation/hooks';
import { CreateGroupEvent, ManageEventScreen } from '..';
import { EventCards } from './EventCards';
import styles from './EventsDashboard.module.css';
import { eventsOf } from './eventPages';
import { useGroupEventPages } from './useEventPages';

/** The events of a group, or with an empty id those of all the member's groups. */
export function EventsDashboard({ siteId }: { siteId: string }) {
  const openPage = useOpenPage();
  const pages = useGroupEventPages(siteId);
  const shared = useShared(pages);
  const title = label('app_str_events', 'Events');
  const tab = (list: 'forYou' | 'online' | 'offline' | 'thisWeek' | 'thisMonth', name: string) => ({
    id: list,
    title: name,
    content: <EventCards pages={pages} events={eventsOf(pages.items, (page) => page[list])} siteId={siteId} />,
  });
  return (
    <>
      <AppBar
        className={styles.bar}
        title={title}
        start={<BackButton />}
        end={
          <>
            <RoundButton
              icon={<Plus />}
              iconColor="var(--text)"
              name={label('app_str_create_event', 'Create Event')}
              onClick={() => openPage(<CreateGroupEvent siteId={siteId} />)}
            />
            <AppBarActionButton
              text={label('app_str_your_events', 'Your Events')}
              onClick={() => openPage(<ManageEventScreen siteId={siteId} pages={shared} />)}
            />
          </>
        }
      />
      <Screen fills>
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
    </>
  );
}

/** Returns an observable that follows `value`, for a page opened above: its props don't change any more. */
function useShared<T>(value: T): Observable<T> {
  const [shared] = useState(() => new Observable(value));
  useEffect(() => shared.set(value));
  return shared;
}
