import { placeholder } from '@/components/ComingSoon';

export const AttendeesListScreen = placeholder<{ title: string; eventId: string }>('Attendees');
