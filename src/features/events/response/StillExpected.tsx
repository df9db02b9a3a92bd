import type { EventDetailsData } from '@/api/events';
import { Note } from '@/components/Note';
import { label } from '@/core/LanguageLabels';
import { mayLeave } from '../kind';
import { hasBegun } from '../schedule';

/** Says to a guest who has answered that they aren't coming that they are still on the list of guests. */
export function StillExpected({ event }: { event: EventDetailsData }) {
  const isComing = !event.userAttendStatus.toLowerCase().startsWith('not ');
  if (isComing || !event.isUserAttendees || hasBegun(event)) return null;
  return (
    <Note>
      {mayLeave(event)
        ? label(
            'app_str_event_still_guest',
            'You are still on the guests’ list. Tap “Leave Event” if you aren’t coming.',
          )
        : label(
            'app_str_event_still_paid_guest',
            'You are still on the guests’ list. Please tell the organisers if you aren’t coming.',
          )}
    </Note>
  );
}
