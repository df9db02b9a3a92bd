import { useState } from 'react';
import type { EventDetailsData } from '@/api/events';
import { CoverPage } from '@/components/CoverPage';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadForm } from '@/components/placeholders/LoadForm';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { loadEvent } from '../shared';
import { EventForm } from './EventForm';
import { draftOf } from './eventDraft';

const titleText = () => label('app_str_edit_event', 'Edit Event');

/**
 * The form to change an event. Closes with "update" once that is saved. Loads the event anew, since saving an old copy
 * would undo newer changes.
 */
export function UpdateGroupEvent({ eventId }: { eventId: string }) {
  const page = useLoad(eventId, () => loadEvent(eventId));
  if (page.data) return <Edit event={page.data} />;
  return (
    <CoverPage title={titleText()} cover={null} coverHeight={200}>
      <LoadedPage page={page} placeholder={<LoadForm />} />
    </CoverPage>
  );
}

function Edit({ event }: { event: EventDetailsData }) {
  const close = useClose<'update'>();
  const [start] = useState(() => draftOf(event));
  return <EventForm title={titleText()} start={start} onSaved={() => close('update')} />;
}
