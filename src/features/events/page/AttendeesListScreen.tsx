import { placeholder } from '@/components/ComingSoon';

export const AttendeesListScreen = placeholder<{ title: string; eventId: string }>(
  'Attendees',
  'app_str_event_attendees',
);
