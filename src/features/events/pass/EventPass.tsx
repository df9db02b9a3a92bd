import type { EventDetailsData } from '@/api/events';
import { placeholder } from '@/components/ComingSoon';

/** The member's ticket. */
export const EventPass = placeholder<{ event: EventDetailsData }>('Event pass', 'app_str_event_pass');
