import type { Forms } from '@/testing/forms';
import { OrganizerScreen } from './edit/OrganizerScreen';
import { UpdateGroupEvent } from './edit/UpdateGroupEvent';

export const forms: Forms = {
  'edit/EventForm.tsx': {
    open: () => <UpdateGroupEvent eventId="3" />,
    steps: [
      {
        // So far away that the event can be repeated.
        fill: { 'Registration or Event Link': 'https://example.com/looms', 'End event': '2100-01-01' },
        turn: {
          'Event category *': 'event_category: Celebration → Meeting',
          'Event Type': ['event_type: paid → free', 'event_price: 100 → '],
          'Schedule *': 'event_repeat: Not repeat → Daily',
          'Show map to users?': 'show_map: 1 → 0',
          'Event Nature': ['event_nature: offline → online', 'location_id: 1 → '],
          'Would you like to allow users to view attendees list ?': 'allow_attendees: 0 → 1',
        },
        press: 'Submit',
      },
    ],
    edits: ['Event Name *', 'Description *'],
    sends: 'createEvent',
  },
  'edit/OrganizerScreen.tsx': { open: () => <OrganizerScreen onAdd={() => {}} /> },
  'edit/PlaceFields.tsx': 'a part of the event’s form',
};
