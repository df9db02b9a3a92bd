import { Failure } from '@/core/failures';
import { globals } from '@/core/globals';
import {
  gappy,
  isOn,
  looseFields,
  numberOf,
  type Read,
  record,
  recordOrEmpty,
  rows,
  textOf,
  texts,
} from '@/core/record';
import { ask } from './ask';
import { isSameText } from './isSameText';
import { fixed, type Kind, keys, nested, number, oneOf, position, type Scalar, textOrEmpty } from './keys';
import { commonResponse, olderUpload, post, read, replyWith } from './operation';

const eventOrganizers = record(texts('id', 'name', 'phone', 'email'));
export type EventOrganizers = Read<typeof eventOrganizers>;

const eventFields = {
  /** `user_id` is the member who created the event. */
  ...texts('id', 'user_id', 'title', 'description', 'event_category'),
  /** "free" or "paid", and "online" or "offline". */
  ...texts('event_type', 'event_nature'),
  ...texts('event_price', 'external_link', 'cover_image_url'),
  /** "2024-05-17" and "18:30:00"; a missing end is "" or "0000-00-00". */
  ...texts('start_date', 'start_time', 'end_date', 'end_time'),
  /** "Not repeat", in small or capital letters, or how often the event takes place; and its last date. */
  ...texts('event_repeat', 'event_end_date'),
  timezone: recordOrEmpty(texts('id', 'name', 'value')),
  ...texts('event_location', 'street_address', 'location_id', 'latitude', 'longitude'),
  show_map: isOn,
  /** Whether everybody may see who takes part. */
  allow_attendees: isOn,
  isUserAttendees: isOn,
  /** The member's own answer, in small or capital letters; empty without one. */
  userAttendStatus: textOf,
  totalGoing: (count: unknown) => numberOf(count),
  totalInterested: (count: unknown) => numberOf(count),
  /** A save sends the organisers back: one that can't be read is null here, so that it isn't lost unnoticed. */
  event_organizers: gappy(eventOrganizers),
};
const forYou = record(eventFields);
/** An event as lists have it. */
export type ForYou = Read<typeof forYou>;

const eventData = recordOrEmpty({
  manageEvent: recordOrEmpty({ yourCreatedEvent: rows(forYou), goingEvent: rows(forYou) }),
  forYou: rows(forYou),
  online: rows(forYou),
  offline: rows(forYou),
  thisWeek: rows(forYou),
  thisMonth: rows(forYou),
});
/** One page of events, sorted into lists: an event can stand in several of them. */
export type EventData = Read<typeof eventData>;
const eventListModel = replyWith(eventData);
export type EventListModel = Read<typeof eventListModel>;
export const eventList = read(
  'eventList',
  keys('site_id', { page: number, limit: fixed('5'), isMyVillage: oneOf('', 1) }),
  { reply: eventListModel },
);

/** Reads an event, from a reply or from the copy stored on the device. */
export const eventDetailsData = record({
  ...eventFields,
  /** The event's group; empty if it has none. */
  site_id: textOf,
  site: recordOrEmpty(texts('id', 'name')),
  isGroupJoined: isOn,
  /** Whether the member has paid, also before they are registered. */
  userPaymentStatus: isOn,
  user: recordOrEmpty(texts('id', 'name')),
  location: recordOrEmpty(texts('id', 'city', 'district', 'state', 'pincode')),
  terms_conditions: textOf,
});
/** The whole record of an event, which has all that its rows in lists have. */
export type EventDetailsData = Read<typeof eventDetailsData>;
export const eventDetails = read('eventDetails', keys('event_id'), { reply: replyWith(eventDetailsData) });

const coverImage: Kind<File> = {
  write: (picked: File) =>
    new File([picked], `cover_img${Math.floor(Math.random() * 100_000)}`, { type: 'image/jpeg' }),
};
/** Creates an event, or saves the one that `id` names. */
export const createEvent = olderUpload(
  '/api/createEvent',
  keys(
    'id site_id event_category title description event_type event_location show_map',
    { latitude: textOrEmpty, longitude: textOrEmpty, external_link: textOrEmpty },
    'event_repeat',
    { weekly_day: fixed(''), repeat_date: fixed('') },
    'start_date start_time end_date end_time event_nature',
    { location_id: textOrEmpty },
    'event_end_date timezone_id',
    { event_organizers: nested },
    'event_price street_address allow_attendees terms_conditions',
    { cover_image: coverImage },
  ),
  {
    about: ['site_id', 'id'],
    again: ({ id }) => (textOf(id) === '' ? { isDone: findMade } : 'harmless'),
    reply: replyWith(recordOrEmpty(texts('id'))),
  },
);
type Made = Record<'site_id' | 'title' | 'description' | 'event_location' | 'start_date' | 'start_time', Scalar>;
/** Pages of 5 events to search. Each takes a second on a slow line. */
const MOST_PAGES = 5;
/**
 * Looks for a new event whose reply got lost, by its texts and its start: nobody creates two that are the same in all
 * that. Returns false if it isn't there. Throws if the first pages don't have it but there are more, since events come
 * in no set order.
 */
async function findMade({ site_id, title, description, event_location, start_date, start_time }: Made) {
  const isMade = (event: ForYou) =>
    event.user_id === globals.userID &&
    isSameText(event.title, title) &&
    isSameText(event.description, description) &&
    isSameText(event.event_location, event_location) &&
    `${event.start_date} ${event.start_time}`.startsWith(`${start_date} ${start_time}`);
  for (let page = 1; page <= MOST_PAGES; page += 1) {
    const { data, loadMore } = await ask(eventList, { site_id, page, isMyVillage: '' });
    const made = [...data.manageEvent.yourCreatedEvent, ...data.forYou].find(isMade);
    if (made) return { data: { id: made.id } };
    if (Number(loadMore) !== 1) return false;
  }
  throw new Failure();
}

// Attending
const ANSWERS = ['interested', 'going', 'not going', 'not interested'] as const;
export type EventAnswer = (typeof ANSWERS)[number];
/**
 * Sends the member's answer. The reply may lack a count: `numberOf(data.totalGoing, before)` then returns the old one.
 */
export const userResponse = post('userResponse', keys('event_id', { response_status: oneOf(...ANSWERS) }), {
  again: {
    isDone: async ({ event_id, response_status }) => {
      const { data } = await ask(eventDetails, { event_id });
      return data.userAttendStatus.toLowerCase() === response_status && { data };
    },
  },
  reply: replyWith(recordOrEmpty(looseFields('totalGoing', 'totalInterested'))),
});
/**
 * Registers the member for an event (`status` "joined") or ends that ("not joined"). Also records what was paid: the
 * amount, and the payment's transaction id if there is one.
 */
export const joinEvent = post(
  'joinEvent',
  keys(
    'status event_id',
    { notes: fixed(''), ip_address: fixed('') },
    position,
    { payment_transaction_id: textOrEmpty },
    'amount payment_status',
  ),
  {
    again: {
      isDone: async ({ event_id, status }) =>
        (await ask(eventDetails, { event_id })).data.isUserAttendees === (status === 'joined'),
    },
    form: 'query',
    reply: commonResponse,
  },
);
export const eventPayment = post(
  'eventPayment',
  keys(
    'event_id payment_type amount payment_method payment_reseponse_code payment_transaction_id payment_account',
    'payment_status email phone order_id',
    { ip_address: fixed('') },
    position,
  ),
  {
    again: { isDone: async ({ event_id }) => (await ask(eventDetails, { event_id })).data.userPaymentStatus },
    form: 'query',
    reply: commonResponse,
  },
);

const eventAttendesData = record({ ...texts('id', 'user_id'), user: record(texts('id', 'name', 'profile_url')) });
export type EventAttendesData = Read<typeof eventAttendesData>;
export const eventAttendees = read('eventAttendees', keys('event_id'), { reply: replyWith(rows(eventAttendesData)) });

// For organisers
const scanData = record({
  eventDetails: recordOrEmpty(texts('event_id', 'title', 'cover_image_url')),
  userDetails: recordOrEmpty(texts('user_id', 'name', 'email', 'phone', 'profile_url')),
  /** `is_attendance` is "1" for an approved guest and "2" for a rejected one; any other is undecided. */
  eventJoinDetails: recordOrEmpty(texts('eventJoinedOn', 'is_attendance')),
  /** Empty for a guest who hasn't paid. */
  paymentDetils: recordOrEmpty(texts('payment_on', 'transaction_id', 'transaction_amount', 'order_id')),
});
/** What a scanned pass tells: the event, the guest and their payment. */
export type ScanData = Read<typeof scanData>;
export const scanEventPass = read('scanEventPass', keys('event_id user_id'), { reply: replyWith(scanData) });
/** Approves ("1") or rejects ("2") a guest. */
export const approveRejectAttendees = post(
  'approveRejectAttendees',
  keys('event_id user_id', { status: oneOf('1', '2') }),
  {
    again: {
      isDone: async ({ status, ...guest }) =>
        (await ask(scanEventPass, guest)).data.eventJoinDetails.is_attendance === status,
    },
    reply: commonResponse,
  },
);
