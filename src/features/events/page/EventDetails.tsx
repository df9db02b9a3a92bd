import { useEffect, useEffectEvent } from 'react';
import { type EventDetailsData, eventDetailsData } from '@/api/events';
import { LoadCoverPage } from '@/components/placeholders/LoadCoverPage';
import { isRefused, useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { LocalDatabase } from '@/core/LocalDatabase';
import { MyApp } from '@/core/MyApp';
import { parse } from '@/core/record';
import { ViewGroup } from '@/features/group-page';
import { useReplace } from '@/navigation/hooks';
import { isOpen } from '../kind';
import { loadEvent, storeEvent } from '../store';
import { EventPage } from './EventPage';
import { LoadEvent } from './LoadEvent';

const database = new LocalDatabase();

/** The page of an event: the copy on the device first, then what the back end has. */
export function EventDetails({ eventId }: { eventId: string }) {
  const page = useLoad(eventId, () => loadAndKeep(eventId), { stored: () => storedEvent(eventId) });
  const event = page.data;
  const isClosed = event !== null && !isOpen(event);

  const replace = useReplace();
  const leadToGroup = useEffectEvent(() => {
    replace(<ViewGroup groupId={event!.site_id} />);
    MyApp.showToast(
      label('app_str_event_group_not_joined', 'Group not joined. you have to join the group before join event.'),
      { long: true },
    );
  });
  useEffect(() => {
    if (isClosed) leadToGroup();
  }, [isClosed]);

  if (event && !isClosed && !isRefused(page)) return <EventPage page={page} event={event} />;
  return (
    <LoadCoverPage page={page} height={200} name={label('app_str_event_details', 'Event Details')}>
      <LoadEvent />
    </LoadCoverPage>
  );
}

async function loadAndKeep(id: string): Promise<EventDetailsData> {
  const event = await loadEvent(id);
  storeEvent(event);
  return event;
}

/**
 * Returns the copy on the device. Null if the event was closed to the member then: they may have joined the group
 * since, which only the reply tells.
 */
async function storedEvent(id: string): Promise<EventDetailsData | null> {
  const event = parse(await database.getEvent(id), eventDetailsData);
  return event && isOpen(event) ? event : null;
}
