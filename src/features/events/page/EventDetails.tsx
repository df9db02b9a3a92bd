import { placeholder } from '@/components/ComingSoon';

export const EventDetails = placeholder<{ eventId: string }>('Event', 'app_str_event');
