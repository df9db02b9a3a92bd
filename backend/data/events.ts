/*
 * Builds the events that the program starts with, and keeps them in a list that can be searched
 * and added to. Short sketches, some written as objects and some parsed from a table, go through
 * `makeEvent`, which fills in form fields, guests, payments and answers. Dates are counted from
 * today, so a sketch keeps its place in the past or future whenever the program starts.
 * `eventsSeed` makes the list, and its `find` and `add` share that one array.
 */
import { drawn } from '../pictures';
import type { OwnText } from '../texts';
import { personOf } from './people';
import { allPlaces } from './places';

/** The texts that an event's form sends. The event's record has them, too. */
const FIELDS = [
  ...(['event_category', 'title', 'description', 'event_type', 'event_price', 'event_nature'] as const),
  ...(['start_date', 'start_time', 'end_date', 'end_time', 'event_repeat', 'event_end_date'] as const),
  ...(['timezone_id', 'external_link', 'event_location', 'street_address', 'location_id'] as const),
  ...(['latitude', 'longitude', 'show_map', 'allow_attendees', 'terms_conditions'] as const),
];
/**
 * Derived from `FIELDS`, so a name added there must also get a value in `fieldsOf`, or the types
 * no longer fit. Values are strings throughout, even flags ("0" or "1") and coordinates.
 */
type Fields = Record<(typeof FIELDS)[number], string>;

export interface Payment {
  payment_on: string;
  transaction_id: string;
  transaction_amount: string;
  order_id: string;
}

export interface Guest {
  member: number;
  joined: string;
  /** 1 for an approved guest, 2 for a rejected one, 0 for one who hasn't shown their pass yet. */
  attendance: 0 | 1 | 2;
}

export interface Organizer {
  name: string;
  phone: string;
  email: string;
}

/**
 * Guests, payments and answers are kept apart: a member can pay without being a guest, or answer
 * the invitation without joining.
 */
export interface ClubEvent {
  id: number;
  /** The id of the event's group. Null for an event without a group. */
  group: number | null;
  host: number;
  created: string;
  fields: Fields;
  /** The path of its picture. */
  cover: string | null;
  organizers: Organizer[];
  guests: Guest[];
  /** Payments by the ids of the members, even of those who aren't registered. */
  payments: Map<number, Payment>;
  answers: Map<number, string>;
  /** Why nobody can join, or answer the invitation. */
  refusals: { join?: OwnText; answer?: OwnText };
}

/**
 * In milliseconds. `dayFromNow` cuts the date from an ISO string, so its days begin at midnight
 * UTC, not local time.
 */
const DAY = 86_400_000;
/** Returns the date so many days from today, as "2026-10-01". */
export const dayFromNow = (days: number): string => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);

/**
 * The ids depend on the member alone: member 108 gets T1108 and O1108 in each event, so they don't
 * tell two events apart.
 */
export const paid = (amount: string, member: number): Payment => ({
  payment_on: dayFromNow(-3),
  transaction_id: `T${1000 + member}`,
  transaction_amount: amount,
  order_id: `O${1000 + member}`,
});

/**
 * A sketch of an event. The parts omitted from `ClubEvent` are replaced by simpler ones below or
 * derived; the rest, such as `cover` or `refusals`, can be given as they are.
 */
type Told = Pick<ClubEvent, 'id' | 'group' | 'host'> &
  Partial<Omit<ClubEvent, 'guests' | 'payments' | 'answers' | 'fields'>> & {
    title: string;
    description: string;
    /** The days until the event begins, and from then until it ends. */
    begins: number;
    /**
     * 0 if left out: the event then ends on the day it begins.
     */
    lasts?: number;
    /** The days until a repeated event takes place for the last time. */
    until?: number;
    times: [start: string, end: string];
    /**
     * Without a venue, the event gets no address, position or map.
     */
    venue?: string;
    /**
     * A city, looked up among `allPlaces`. Ahmedabad if left out.
     */
    place?: string;
    price?: string;
    /**
     * These win over whatever `fieldsOf` derives.
     */
    fields?: Partial<Fields>;
    /** Members who have joined. If the event has a price, they have paid. */
    guests?: Pick<Guest, 'member' | 'attendance'>[];
    /**
     * Only counts of answers. They add no guests.
     */
    going?: number;
    interested?: number;
    /** Members who have paid but aren't registered. */
    paidOnly?: number[];
  };

/**
 * `as const` keeps the type at 0; as a plain number it wouldn't fit `attendance`.
 */
const coming = (...members: number[]) => members.map((member) => ({ member, attendance: 0 as const }));

/**
 * Days since the last Monday, in UTC like `dayFromNow`: 0 on a Monday, 2 on a Wednesday, 6 on a
 * Sunday. On a Wednesday, the yoga event begins at -28 - 2 = -30 days and is last held at 56 - 2 =
 * 54, both Mondays.
 */
const SINCE_MONDAY = (new Date().getUTCDay() + 6) % 7;

/**
 * Ids must stay below 10, where those of `further` begin.
 */
const KNOWN: Told[] = [
  {
    id: 1,
    group: 6,
    host: 5,
    title: 'Sunrise walk',
    description: 'Eight easy kilometres around the lake, with tea from a flask halfway. Children and dogs are welcome.',
    begins: 4,
    times: ['06:00', '08:30'],
    venue: 'Lake gate',
    guests: coming(4, 105, 102, 108),
    going: 11,
    interested: 3,
  },
  {
    id: 2,
    group: 6,
    host: 5,
    title: 'Kathak evening',
    description: 'Three dancers, two drummers and a long dinner afterwards. The price includes the dinner.',
    begins: 9,
    times: ['18:45', '22:00'],
    venue: 'Community hall',
    price: '250',
    guests: coming(102, 115),
    going: 24,
    interested: 17,
  },
  {
    id: 3,
    group: 6,
    host: 1,
    title: 'Loom workshop',
    description: 'You weave a scarf of your own in one afternoon. Yarn and patience are included.',
    begins: 6,
    times: ['14:00', '18:00'],
    venue: 'Patel Handlooms',
    price: '100',
    fields: { allow_attendees: '0' },
    guests: [
      { member: 5, attendance: 1 },
      { member: 6, attendance: 2 },
      { member: 4, attendance: 0 },
    ],
    going: 3,
    interested: 8,
  },
  {
    id: 4,
    group: 6,
    host: 102,
    title: 'Spring fair',
    description: 'Stalls, sweets and music by the river, every day until late.',
    begins: -2,
    lasts: 7,
    times: ['09:00', '21:00'],
    venue: 'River ground',
    guests: coming(6, 108),
    going: 40,
    interested: 12,
  },
  {
    id: 5,
    group: 6,
    host: 115,
    title: 'Monday yoga',
    description: 'An hour of stretching for stiff walkers. Please bring a mat.',
    begins: -28 - SINCE_MONDAY,
    until: 56 - SINCE_MONDAY,
    times: ['07:00', '08:00'],
    venue: 'Community hall, first floor',
    fields: { event_category: 'Meeting', event_repeat: 'Weekly' },
    guests: coming(5, 105),
    going: 9,
    interested: 2,
  },
  {
    id: 6,
    group: 9,
    host: 6,
    title: 'Founders’ dinner',
    description: 'One long table, no speeches.',
    begins: 12,
    times: ['19:30', '23:00'],
    venue: 'Old mill',
    place: 'Khadia',
    going: 8,
  },
  {
    id: 7,
    group: null,
    host: 6,
    title: '<b>Kite</b> & Co',
    description: '',
    begins: 5,
    times: ['16:00', ''],
    fields: {
      event_nature: 'online',
      external_link: 'https://example.com/kites',
      end_date: '0000-00-00',
      event_end_date: '0000-00-00',
      terms_conditions: '',
    },
    cover: null,
    organizers: [],
  },
  {
    id: 8,
    group: 6,
    host: 5,
    title: 'Cooking for two',
    description: 'Four dishes, two cooks at each stove. Come with somebody whom you trust with a knife.',
    begins: 15,
    times: ['17:00', '20:30'],
    venue: 'Nair Bakery',
    price: '400',
    paidOnly: [1],
    guests: coming(108),
    going: 6,
    interested: 5,
  },
  {
    id: 9,
    group: null,
    host: 7,
    title: 'Full hall',
    description: 'The whole town wants to hear this storyteller, and the hall has two hundred seats.',
    begins: 3,
    times: ['19:00', '21:00'],
    venue: 'Town hall',
    guests: coming(2, 4, 101, 102),
    going: 60,
    interested: 30,
    refusals: { join: 'This event is full.', answer: 'Answers are closed.' },
  },
];

/** The events from 10 on: group, host, days until it begins, title, description and place. */
const FURTHER = `
5 | 1 | 8 | Indigo day | Bring white cotton and take blue cotton home. | Navrangpura
6 | 5 | 11 | Birdwatching | Binoculars are lent, silence is asked for. | Sanand
7 | 5 | 14 | Parents’ meeting | Homework, outings and the new school yard. | Maninagar
32 | 1 | 18 | Craft auction | Everything was made by our twelve scholars. | Lal Darwaja
 | 7 | 20 | Chess in the park | Ten boards under the banyan tree. | Navrangpura
6 | 102 | 22 | Night hike | By the light of the full moon. | Abu Road
5 | 6 | 25 | Wool market | We share a bus at seven. | Abu Road
 | 4 | 27 | Vegetable swap | Your pumpkins for my beans. | Maninagar
7 | 5 | 32 | School play | Forty children, one dragon. | Maninagar
6 | 115 | 36 | Tea tasting | Six teas, three biscuits, no hurry. | Khadia
 | 2 | 40 | Street cricket | Tennis ball, eight overs a side. | Lal Darwaja
32 | 1 | 45 | Open workshop | See how the money is spent. | Navrangpura
5 | 166 | 50 | Mending night | Torn shirts become favourite shirts. | Khadia
 | 5 | 55 | Bread by video | We knead together, each in their own kitchen. |
`;

/**
 * Ids follow the order of the rows, so a row put in between shifts the ids of all that come after
 * it. New rows belong at the end.
 */
const further: Told[] = FURTHER.trim()
  .split('\n')
  .map((line, index) => {
    // Empty cells become empty strings. An empty group turns into 0 and then null, and an empty
    // place makes the event an online one without a venue. No text may contain "|", as it would
    // move the cells after it.
    const [group, host, begins, title = '', description = '', place] = line.split('|').map((part) => part.trim());
    return {
      id: 10 + index,
      group: Number(group) || null,
      host: Number(host),
      title,
      description,
      begins: Number(begins),
      times: ['17:30', '19:30'],
      ...(place
        ? { place, venue: `Hall in ${place}` }
        : { fields: { event_nature: 'online', external_link: 'https://example.com/bread' } }),
      guests: index % 4 === 1 ? coming(1, 111, 114) : coming(111),
      going: 2 + ((index * 5) % 17),
      interested: (index * 3) % 11,
    };
  });

/**
 * The default of `until` uses `begins` and `lasts`, so it must come after them. The fair with
 * `begins` -2 and `lasts` 7 ends at day 5, and `until` is 5 as well.
 */
function fieldsOf({
  title,
  description,
  begins,
  lasts = 0,
  until = begins + lasts,
  times,
  venue = '',
  place = 'Ahmedabad',
  price = '',
  fields,
}: Told): Fields {
  // Undefined also if no place lies in that city. The event then keeps its venue, but has an empty
  // address and `show_map` "0".
  const home = venue ? allPlaces.find(({ city }) => city === place) : undefined;
  return {
    event_category: 'Celebration',
    title,
    description,
    event_type: price ? 'paid' : 'free',
    event_price: price,
    event_nature: 'offline',
    start_date: dayFromNow(begins),
    start_time: times[0],
    end_date: dayFromNow(begins + lasts),
    end_time: times[1],
    event_repeat: 'Not repeat',
    event_end_date: dayFromNow(until),
    timezone_id: '19',
    external_link: '',
    event_location: venue,
    street_address: home ? `12 Station Road, ${home.city}` : '',
    location_id: String(home?.id ?? ''),
    latitude: home?.latitude ?? '0.0',
    longitude: home?.longitude ?? '0.0',
    show_map: home ? '1' : '0',
    allow_attendees: '1',
    terms_conditions: 'Please come in time, and tell us if you can’t come.',
    ...fields,
  };
}

/** Returns the answers to an invitation, by members whom no other data names. */
const answersOf = ({ going = 0, interested = 0 }: Told) =>
  new Map(
    Array.from({ length: going + interested }, (_, index) => [101 + index, index < going ? 'going' : 'interested']),
  );

/**
 * Turns a sketch into a full event. The host must be someone whom `personOf` knows, since their
 * name, phone and email make the organizer if the sketch names none. For `cover`, leaving it out
 * and null differ: the first gets a picture drawn from the title, the second stays without one.
 */
function makeEvent(told: Told): ClubEvent {
  const { id, group, host, title, price, guests = [], paidOnly = [] } = told;
  const { name, phone, email } = personOf(host);
  // Without a price nobody has paid, not even those in `paidOnly`. "Cooking for two" has the guest
  // 108 and `paidOnly` 1, so both have a payment of 400, but only 108 is a guest.
  const payers = price ? [...guests.map(({ member }) => member), ...paidOnly] : [];
  return {
    id,
    group,
    host,
    created: `${dayFromNow(-30)}T09:00:00.000000Z`,
    fields: fieldsOf(told),
    cover: told.cover === undefined ? drawn('view', title) : told.cover,
    organizers: told.organizers ?? [{ name, phone, email }],
    guests: guests.map((guest) => ({ ...guest, joined: `${dayFromNow(-3)}T10:05:00.000000Z` })),
    payments: new Map(payers.map((member) => [member, paid(price!, member)])),
    answers: answersOf(told),
    refusals: told.refusals ?? {},
  };
}

/**
 * Each call makes a list of its own, so changes to one don't show in another.
 */
export function eventsSeed() {
  const events = [...KNOWN, ...further].map(makeEvent);
  return {
    /** New ones first, then those of the sample data by their ids. */
    events,
    // Takes ids as text, too: "7" finds event 7. Text that isn't a number becomes NaN, which
    // equals no id, so the result is null.
    find: (id: unknown) => events.find((event) => event.id === Number(id)) ?? null,
    add(host: number, told: Pick<ClubEvent, 'group' | 'fields' | 'cover' | 'organizers'>): ClubEvent {
      // One above the highest id, wherever it stands in the list. This needs at least one event,
      // as `Math.max()` of nothing is -Infinity.
      const id = Math.max(...events.map((event) => event.id)) + 1;
      const created = new Date().toISOString();
      const event = { id, host, created, guests: [], payments: new Map(), answers: new Map(), refusals: {}, ...told };
      // Changes the array in place, because `events` has been handed out and `find` reads the same
      // one. A new array would leave them with the old list.
      events.unshift(event);
      return event;
    },
  };
}

/** Returns the event's fields among the values of a form. */
export const eventFields = (values: Record<string, unknown>): Fields =>
  Object.fromEntries(FIELDS.map((name) => [name, String(values[name] ?? '')])) as Fields;
