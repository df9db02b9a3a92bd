import type { EventDetailsData } from '@/api/events';
import { placeholder } from '@/components/ComingSoon';

/** Closes with "update" when the change is saved. */
export const UpdateGroupEvent = placeholder<{ event: EventDetailsData }>('Edit Event', 'app_str_edit_event');
