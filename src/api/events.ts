import { filled, fixed, type Kind, keys, nested, number, oneOf } from './keys';
import { olderUpload, post } from './operation';

export const eventList = post(
  'eventList',
  keys('site_id', { page: number, limit: fixed('5'), isMyVillage: oneOf('', 1) }),
);
export const eventDetails = post('eventDetails', keys('event_id'));

const coverImage: Kind<File> = {
  write: (picked: File) =>
    new File([picked], `cover_img${Math.floor(Math.random() * 100_000)}`, { type: 'image/jpeg' }),
};
/** Creates an event, or saves the one that `id` names. */
export const createEvent = olderUpload(
  '/api/createEvent',
  keys(
    'id site_id event_category title description event_type event_location show_map',
    { latitude: filled, longitude: filled, external_link: filled },
    'event_repeat',
    { weekly_day: fixed(''), repeat_date: fixed('') },
    'start_date start_time end_date end_time event_nature',
    { location_id: filled },
    'event_end_date timezone_id',
    { event_organizers: nested },
    'event_price street_address allow_attendees terms_conditions',
    { cover_image: coverImage },
  ),
);

// Attending
export const userResponse = post('userResponse', keys('event_id response_status'));
/** Also records what was paid: the event's own id, and the payment's transaction id if there is one. */
export const joinEvent = post(
  'joinEvent',
  keys(
    'status event_id',
    { notes: fixed(''), ip_address: fixed('') },
    'latitude longitude',
    { payment_transaction_id: filled },
    'amount payment_status',
  ),
  { form: 'query' },
);
export const eventPayment = post(
  'eventPayment',
  keys(
    'event_id payment_type amount payment_method payment_reseponse_code payment_transaction_id payment_account',
    'payment_status email phone order_id',
    { ip_address: fixed('') },
    'latitude longitude',
  ),
  { form: 'query' },
);

// For organisers
export const eventAttendees = post('eventAttendees', keys('event_id'));
export const scanEventPass = post('scanEventPass', keys('event_id user_id'));
/** "1" approves, "2" rejects. */
export const approveRejectAttendees = post(
  'approveRejectAttendees',
  keys('event_id user_id', { status: oneOf('1', '2') }),
);
