import { useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { useReplace } from '@/navigation/hooks';
import { EventDetails } from '..';
import { EventForm } from './EventForm';
import { newEvent } from './eventDraft';

/** The form for a new event, of a group or, with an empty `siteId`, of none. The event's page then takes its place. */
export function CreateGroupEvent({ siteId }: { siteId: string }) {
  const replace = useReplace();
  const [start] = useState(() => newEvent(siteId));
  return (
    <EventForm
      title={label('app_str_create_event', 'Create Event')}
      start={start}
      onSaved={(eventId) => replace(<EventDetails eventId={eventId} />)}
    />
  );
}
