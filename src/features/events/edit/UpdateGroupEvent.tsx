import { useState } from 'react';
import type { EventDetailsData } from '@/api/events';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { EventForm } from './EventForm';
import { draftOf } from './eventDraft';

/** Closes with "update" when the change is saved. */
export function UpdateGroupEvent({ event }: { event: EventDetailsData }) {
  const close = useClose<'update'>();
  const [start] = useState(() => draftOf(event));
  return <EventForm title={label('app_str_edit_event', 'Edit Event')} start={start} onSaved={() => close('update')} />;
}
