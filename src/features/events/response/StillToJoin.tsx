import type { ForYou } from '@/api/events';
import { Note } from '@/components/Note';
import { label } from '@/core/LanguageLabels';
import { hasBegun } from '../schedule';

interface StillToJoinProps {
  event: ForYou;
  /** Whether this stands on a card. The member then has to open the event first, where the button to join is. */
  isOnCard?: boolean;
}

/**
 * Says to a member who has answered "Going" that they haven't joined yet: the answer gives neither a place nor a pass.
 */
export function StillToJoin({ event, isOnCard }: StillToJoinProps) {
  if (event.userAttendStatus.toLowerCase() !== 'going' || event.isUserAttendees || hasBegun(event)) return null;
  return (
    <Note>
      {isOnCard
        ? label('app_str_event_open_to_join', 'You haven’t joined yet. Open the event to do so.')
        : label('app_str_event_still_to_join', 'You haven’t joined yet. Tap “Join Event” to get your pass.')}
    </Note>
  );
}
