import type { ForYou } from '@/api/events';
import { Note } from '@/components/Note';
import { label } from '@/core/LanguageLabels';
import { hasBegun } from '../schedule';

/** Stands below the answer: "Going" alone is neither a place nor a pass. */
export const StillToJoin = ({ event }: { event: ForYou }) =>
  event.userAttendStatus.toLowerCase() === 'going' &&
  !event.isUserAttendees &&
  !hasBegun(event) && (
    <Note>
      {label('app_str_event_still_to_join', 'You haven’t joined yet. “Join Event” on its page gets you a pass.')}
    </Note>
  );
