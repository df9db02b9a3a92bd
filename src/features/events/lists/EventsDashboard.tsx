import { placeholder } from '@/components/ComingSoon';

/** The events of a group, or with an empty id those of all the member's groups. */
export const EventsDashboard = placeholder<{ siteId: string }>('Events', 'app_str_events');
