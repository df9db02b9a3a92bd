import type { EventDetailsData, EventOrganizers } from '@/api/events';
import { choicesOf, type Option, type Problem } from '@/components/fields';
import type { Told } from '@/components/useEdits';
import { choiceText } from '@/core/choiceText';
import { dateText, dayOf, timeText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { linkProblem } from '@/core/linkProblem';
import { bit, whole } from '@/core/record';
import { isFree, isOnline } from '../kind';
import { clockIn, momentIn, momentOf } from '../moments';
import { isRepeated, secondDay } from '../schedule';
import { type Pin, pinnedPosition } from './pin';

export type Organizer = Omit<EventOrganizers, 'id'>;

/** These lists have the choices as they are sent to the back end. */
const CATEGORIES = ['Celebration', 'Meeting'];
const ONCE = 'Not repeat';
const REPETITIONS = [ONCE, 'Daily', 'Weekly', 'Monthly', 'Yearly'];

/** The back end's text for a missing day. */
const NO_DAY = '0000-00-00';

/** What the form holds, by the wire's names. Days read "2026-12-31", times "18:30". */
export interface EventDraft {
  /** Empty for a new event. */
  id: string;
  /** Empty for an event without a group. */
  site_id: string;
  title: string;
  description: string;
  event_category: string;
  event_type: 'free' | 'paid';
  event_price: string;
  event_repeat: string;
  start_date: string;
  start_time: string;
  end_date: string;
  end_time: string;
  /** The last day of a repeated event. */
  event_end_date: string;
  timezone_id: string;
  timezoneName: string;
  event_nature: 'online' | 'offline';
  event_location: string;
  street_address: string;
  latitude: string;
  longitude: string;
  pin: Pin;
  location_id: string;
  /** The place that the location id stands for. */
  locationName: string;
  show_map: boolean;
  external_link: string;
  allow_attendees: boolean;
  event_organizers: Organizer[];
  terms_conditions: string;
  /** A picture on the back end by its address, a new one as a file; empty for none. */
  cover: string | File;
}

/** What each section of the form gets. */
export interface DraftProps {
  value: EventDraft;
  /** The event that the form began with. */
  start: EventDraft;
  onChange: (changed: Partial<EventDraft>) => void;
}

const timeOf = (date: Date) =>
  [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** The time zone of a new event. */
const HOME = { id: '19', name: 'Asia/Kolkata', value: '(GMT+05:30)' };

/** Returns a new event. It begins with the next full hour: nobody could join one that has begun already. */
export function newEvent(siteId: string): EventDraft {
  const start = new Date(clockIn(HOME).setMinutes(60, 0, 0));
  const end = new Date(start.getTime() + HOUR);
  return {
    id: '',
    site_id: siteId,
    title: '',
    description: '',
    event_category: '',
    event_type: 'free',
    event_price: '',
    event_repeat: ONCE,
    start_date: dayOf(start),
    start_time: timeOf(start),
    end_date: dayOf(end),
    end_time: timeOf(end),
    event_end_date: dayOf(end),
    timezone_id: HOME.id,
    timezoneName: HOME.name,
    event_nature: 'online',
    event_location: '',
    street_address: '',
    latitude: '0.0',
    longitude: '0.0',
    pin: { street: '', isFound: false, location_id: '' },
    location_id: '',
    locationName: '',
    show_map: false,
    external_link: '',
    allow_attendees: false,
    event_organizers: [],
    terms_conditions: '',
    cover: '',
  };
}

/** Returns a choice as the list writes it, whatever its case. One that isn't in the list is returned as it is. */
const known = (list: readonly string[], text: string) =>
  list.find((one) => one.toLowerCase() === text.toLowerCase()) ?? text;

function placeName({ city, district, state, pincode }: EventDetailsData['location']): string {
  const names = [city, district, state].filter(Boolean).join(', ');
  return [names, pincode].filter(Boolean).join(' - ');
}

export function draftOf(event: EventDetailsData): EventDraft {
  const end_date = event.end_date || NO_DAY;
  const locationName = placeName(event.location);
  return {
    ...event,
    event_organizers: whole(event.event_organizers).map(({ name, email, phone }) => ({ name, email, phone })),
    event_category: known(CATEGORIES, event.event_category),
    event_type: isFree(event) ? 'free' : 'paid',
    event_repeat: known(REPETITIONS, event.event_repeat || ONCE),
    start_time: event.start_time.slice(0, 5),
    end_date,
    end_time: event.end_time.slice(0, 5),
    event_end_date: hasDay(event.event_end_date) ? event.event_end_date : end_date,
    timezone_id: event.timezone.id,
    timezoneName: event.timezone.name,
    event_nature: isOnline(event) ? 'online' : 'offline',
    locationName,
    // If the back end no longer knows the place, its pincode has to be chosen anew. That doesn't move the event.
    pin: { street: event.street_address, isFound: false, location_id: locationName && event.location_id },
    cover: event.cover_image_url,
  };
}

const DESCRIPTION = ['description'] as const;
const PRICE = ['event_type', 'event_price'] as const;
const PLACE = [
  'event_nature',
  'event_location',
  'street_address',
  'location_id',
  'locationName',
  'latitude',
  'longitude',
  'pin',
] as const;
const SCHEDULE = [
  ...(['event_repeat', 'start_date', 'start_time', 'end_date', 'end_time', 'event_end_date'] as const),
  ...(['timezone_id', 'timezoneName'] as const),
];
/**
 * Fields that are saved together: what the event costs, where it takes place, and when. The description is a group of
 * its own, so that the member is asked if another device has changed it, too.
 */
export const TOGETHER = [DESCRIPTION, PRICE, PLACE, SCHEDULE];

/** Says what an event has in a group of `TOGETHER`: its description, its price, its place, or when it takes place. */
export function toldOf(event: EventDraft, group: readonly unknown[]): Told {
  if (group === DESCRIPTION) return event.description;
  if (group === PRICE) {
    return event.event_type === 'free' ? label('app_str_free', 'Free') : `₹ ${plainPrice(event.event_price)}`;
  }
  if (group === PLACE) {
    if (event.event_nature === 'online') return label('app_str_online', 'Online');
    const venue = [event.event_location, event.street_address].filter(Boolean).join(', ');
    // The search names a place in other words than the stored event.
    return { text: [venue, event.locationName].filter(Boolean).join(', '), by: `${venue} ${event.location_id}` };
  }
  const moment = (day: string, time: string) => `${dateText(day)} ${timeText(time)}`.trim();
  // The name of a chosen zone ends with its distance from Greenwich.
  const zone = event.timezoneName.split(' (')[0]!;
  const last = isRepeated(event) && `${choiceText(event.event_repeat)} – ${dateText(event.event_end_date)}`;
  const [start, end] = [moment(event.start_date, event.start_time), moment(event.end_date, event.end_time)];
  return [`${start} – ${end}`, zone, last].filter(Boolean).join(', ');
}

/** Returns the values to send, but for the cover, which may have to be loaded first. */
export function eventToSend(draft: EventDraft) {
  const isOffline = draft.event_nature === 'offline';
  return {
    ...draft,
    event_price: plainPrice(draft.event_price),
    ...pinnedPosition(draft),
    show_map: bit(isOffline && draft.show_map),
    location_id: isOffline ? draft.location_id : '',
    event_end_date: isRepeated(draft) ? draft.event_end_date : draft.end_date,
    allow_attendees: bit(draft.allow_attendees),
  };
}

// What can be chosen. A stored event keeps a choice that isn't in the lists.
const withStored = (list: readonly string[], stored: string): Option[] =>
  choicesOf([...new Set([...list, stored])].filter(Boolean));
export const categoryOptions = ({ event_category }: EventDraft) => withStored(CATEGORIES, event_category);
export const repetitionOptions = ({ event_repeat }: EventDraft) => withStored(REPETITIONS, event_repeat);

// Days
export const hasDay = (day: string) => day !== '' && !day.startsWith('0000');

/**
 * Returns the changes for another end day. The last day of a repeated event becomes the same, unless it was chosen
 * apart and still comes later.
 */
export function movedEnd({ end_date, event_end_date }: EventDraft, day: string): Partial<EventDraft> {
  const isApart = event_end_date !== end_date && event_end_date > day;
  return { end_date: day, event_end_date: isApart ? event_end_date : day };
}

/** Whether an event ends on the day after its start, and lasts less than a day. */
function isOvernight({ start_date, start_time, end_date, end_time }: EventDraft): boolean {
  const [start, end] = [momentOf(start_date, start_time), momentOf(end_date, end_time)];
  return start !== undefined && end !== undefined && start_date < end_date && end.getTime() - start.getTime() < DAY;
}

/**
 * Returns the changes for another first day. An event of one day or one night stays one. If any other would end before
 * it begins, it ends on its first day.
 */
export function movedStart(draft: EventDraft, day: string): Partial<EventDraft> {
  if (day !== '' && isOvernight(draft)) {
    return { start_date: day, ...movedEnd(draft, new Date(Date.parse(day) + DAY).toISOString().slice(0, 10)) };
  }
  const isOneDay = draft.end_date === draft.start_date;
  const endsTooEarly = draft.end_date !== NO_DAY && draft.end_date < day;
  return { start_date: day, ...((isOneDay || endsTooEarly) && movedEnd(draft, day)) };
}

/** Returns the changes for another start time. The end moves along, so that the event stays as long as it is. */
export function movedStartTime(draft: EventDraft, start_time: string): Partial<EventDraft> {
  const { start_date, end_date, end_time } = draft;
  const [start, end, newStart] = [
    momentOf(start_date, draft.start_time),
    momentOf(end_date, end_time),
    momentOf(start_date, start_time),
  ];
  if (!start || !end || !newStart || end < start) return { start_time };
  const newEnd = new Date(newStart.getTime() + end.getTime() - start.getTime());
  return { start_time, end_time: timeOf(newEnd), ...movedEnd(draft, dayOf(newEnd)) };
}

// What is wrong with a value
export const required = (text: string, message: string): Problem => text.trim() === '' && message;

export const whenProblem = (text: string): Problem =>
  required(text, label('app_str_event_when_required', 'Please choose the day and the time'));

/** Refuses a start that is past, since nobody could join the event. A stored event may keep its start. */
export function startTimeProblem(draft: EventDraft, start: EventDraft): Problem {
  const { start_date, start_time, timezoneName } = draft;
  if (start_time === '') return whenProblem(start_time);
  const isNew =
    start.id === '' || (['start_date', 'start_time', 'timezone_id'] as const).some((key) => draft[key] !== start[key]);
  // The name of a chosen zone ends with its distance from Greenwich.
  const begins = momentIn({ name: timezoneName.split(' (')[0]!, value: timezoneName }, start_date, start_time);
  const isPast = begins !== undefined && begins.getTime() <= Date.now();
  return (
    isNew &&
    isPast &&
    !isRepeated(draft) &&
    label('app_str_event_start_past', '{time} has passed in {zone}. Please choose a later time.')
      .replace('{time}', `${dateText(start_date)} ${timeText(start_time)}`)
      .replace('{zone}', timezoneName)
  );
}

const tooEarly = () => label('app_str_select_valid_date_msg', 'Please select end date after date of start event.');

export const endDayProblem = ({ start_date, end_date }: EventDraft): Problem =>
  whenProblem(end_date) || (hasDay(end_date) && end_date < start_date && tooEarly());

export const endTimeProblem = ({ start_date, start_time, end_date, end_time }: EventDraft): Problem =>
  hasDay(end_date) && (whenProblem(end_time) || (end_date === start_date && end_time < start_time && tooEarly()));

/**
 * Refuses a last day before which a repeated event takes place only once. A stored event may keep such a day until its
 * schedule changes.
 */
export function lastDayProblem(draft: EventDraft, start: EventDraft): Problem {
  const { end_date, event_end_date } = draft;
  if (event_end_date === '') return whenProblem(event_end_date);
  if (hasDay(event_end_date) && event_end_date < end_date) return tooEarly();
  const isNew = start.id === '' || SCHEDULE.some((key) => draft[key] !== start[key]);
  const second = secondDay(draft);
  return (
    isNew &&
    event_end_date < second &&
    label('app_str_event_takes_place_once', 'By then it takes place only once. Please choose {date} or later.').replace(
      '{date}',
      dateText(second),
    )
  );
}

/**
 * Removes the commas that help to read a price: "1,000" and "1,00,000" become "1000" and "100000". A text that is no
 * such number stays.
 */
function plainPrice(price: string): string {
  const text = price.trim();
  return /^\d{1,3}(,\d{2,3})*,\d{3}(\.\d+)?$/.test(text) ? text.replaceAll(',', '') : text;
}

export function priceProblem(price: string): Problem {
  const text = plainPrice(price);
  if (text === '') return label('app_str_please_enter_amount', 'Please enter amount');
  if (!/^-?\d+(\.\d{1,2})?$/.test(text)) {
    return label('app_str_amount_unreadable', 'Please enter an amount such as 250 or 250.50');
  }
  return Number(text) < 1 && label('app_str_amount_cannot_zero', 'Amount cannot be less than 1');
}

/**
 * Returns the link to save. One device may have removed it while another made the event an online one, which needs a
 * link: then the first of `others` that will do is kept.
 */
export const linkToSave = (event: EventDraft, others: readonly EventDraft[]): string =>
  [event, ...others].find(({ external_link }) => !eventLinkProblem({ ...event, external_link }))?.external_link ??
  event.external_link;

export const eventLinkProblem = ({ external_link, event_nature }: EventDraft): Problem =>
  external_link === '' && event_nature === 'online'
    ? label('app_str_event_link_required', 'Registration or event link required')
    : linkProblem(external_link);
