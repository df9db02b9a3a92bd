/*
 * Lists events, gives one in full, and creates or changes them. A list is first narrowed to what
 * the member asked for, then cut to one page, and only then sorted into the groups that the app
 * shows. Details extend the same record that lists use, so both agree. The event's fields stay
 * text in the store, and some become numbers on the way out. The handlers for guests build on
 * onEvent and on the counts from here, and change the same stored events.
 */
import { type Handlers, ok, page, type Received, type Reply, refuse, said } from '../call';
import { type ClubEvent, dayFromNow, eventFields, eventsSeed, type Organizer } from '../data/events';
import { groupsSeed, isAmong } from '../data/groups';
import { userRecord } from '../data/members';
import { allPlaces } from '../data/places';
import { uploadsSeed } from '../files';
import { fileUrl } from '../pictures';
import { timezones } from './timezones';

/** Returns a handler for requests about an event. It refuses if the event is gone. */
export const onEvent = (answer: (event: ClubEvent, received: Received) => Reply) => (received: Received) => {
  const event = received.store.of(eventsSeed).find(received.values.event_id);
  // The handler given to onEvent runs only with an event that exists, so it needs no check of its
  // own.
  return event ? answer(event, received) : refuse('This event is no longer there.');
};

/**
 * An event without a group has null, which matches no id, so the result is null as well.
 */
const groupOf = ({ store }: Received, { group }: ClubEvent) =>
  store.of(groupsSeed).groups.find(({ id }) => id === group) ?? null;

/** Whether the member can see the event. Those without a group are open to everybody. */
const isOpenTo = (received: Received, event: ClubEvent) => {
  const group = groupOf(received, event);
  return !group || isAmong(group.members, received.member!);
};

/**
 * The field is text and the place's id a number, hence the conversion. An empty field finds
 * nothing and gives null.
 */
const placeOf = ({ fields }: ClubEvent) => allPlaces.find(({ id }) => String(id) === fields.location_id) ?? null;

/**
 * Takes the member's id, not the member.
 */
export const isGuest = ({ guests }: ClubEvent, member: number) => guests.some((guest) => guest.member === member);

export function countsOf({ answers }: ClubEvent) {
  // This counts answers, not guests: a member can answer without joining, or join without an
  // answer.
  const count = (wanted: string) => [...answers.values()].filter((answer) => answer === wanted).length;
  return { totalGoing: count('going'), totalInterested: count('interested') };
}

/**
 * Both "18:30" and "18:30:00" become "18:30:00". An empty time stays empty.
 */
const wholeTime = (time: string) => (time ? `${time.slice(0, 5)}:00` : '');

/** Returns an event as lists have it for the member who asks. */
function eventRecord({ origin, member }: Received, event: ClubEvent) {
  const { id, host, created, fields, cover, organizers } = event;
  // The zone's id is a number, while the field has it as text.
  const timezone = timezones.find((zone) => String(zone.id) === fields.timezone_id);
  // The order matters: what follows the fields replaces their text with whole times and numbers.
  // Organisers get ids from the event and their position, so the second one of event 12 has 1201.
  return {
    id,
    application_id: 2,
    user_id: host,
    ...fields,
    start_time: wholeTime(fields.start_time),
    end_time: wholeTime(fields.end_time),
    show_map: Number(fields.show_map),
    allow_attendees: Number(fields.allow_attendees),
    status: 'active',
    created_at: created,
    updated_at: created,
    cover_image_url: fileUrl(origin, cover),
    isUserAttendees: isGuest(event, member!.id),
    ...countsOf(event),
    userAttendStatus: event.answers.get(member!.id) ?? '',
    event_organizers: organizers.map((organizer, index) => ({ id: id * 100 + index, event_id: id, ...organizer })),
    timezone,
  };
}

function detailsRecord(received: Received, event: ClubEvent) {
  const group = groupOf(received, event);
  // isGroupJoined is also true for an event without a group, and site is null then.
  return {
    ...eventRecord(received, event),
    site_id: event.group,
    isGroupJoined: isOpenTo(received, event),
    userPaymentStatus: Number(event.payments.has(received.member!.id)),
    user: userRecord(received, event.host),
    location: placeOf(event),
    site: group && { id: group.id, name: group.name },
  };
}

/** Returns the events of a group or of the member's village. Without either, all that are open to the member. */
function wanted(received: Received): ClubEvent[] {
  const { store, member, values } = received;
  const { events } = store.of(eventsSeed);
  // The village comes first if a request names both. Only the number 1 counts here, not the text
  // "1".
  if (values.isMyVillage === 1) return events.filter((event) => placeOf(event)?.city === member!.city);
  if (values.site_id) return events.filter(({ group }) => group === Number(values.site_id));
  // This is the one list that depends on the member's groups.
  return events.filter((event) => isOpenTo(received, event));
}

/** Whether an event ends before it begins. One without an end has a date of zeros. */
const endsBeforeItBegins = ({ start_date, start_time, end_date, end_time }: ClubEvent['fields']) =>
  Number(end_date.slice(0, 4)) > 0 && `${end_date} ${end_time}` < `${start_date} ${start_time}`;

/** Turns values like "event_organizers[0][name]" into a list of organisers. */
function organizersOf(values: Record<string, unknown>): Organizer[] {
  const told: Organizer[] = [];
  for (const [part, value] of Object.entries(values)) {
    // A key that doesn't match gives an empty array, so index is undefined and the value is passed
    // over.
    const [, index, key] = /^event_organizers\[(\d+)\]\[(name|phone|email)\]$/.exec(part) ?? [];
    // The index is text here, so "0" passes the check too. Each key fills in one part and keeps
    // those that earlier keys have set, and parts that never come stay empty.
    if (index) told[Number(index)] = { name: '', phone: '', email: '', ...told[Number(index)], [key!]: String(value) };
  }
  // Numbers can have gaps: with only [0] and [2], position 1 is a hole, which the filter drops.
  return told.filter(Boolean);
}

export const handlers: Handlers = {
  eventList(received) {
    const { member, values } = received;
    const { items, ...counts } = page(wanted(received), values.page, Number(values.limit));
    // Each list is taken from this page alone. An event can be in several lists, and a list can be
    // empty although a later page has events for it.
    const records = (isWanted: (event: ClubEvent) => boolean = () => true) =>
      items.filter(isWanted).map((event) => eventRecord(received, event));
    // Dates are compared as text, which works because the year comes first.
    const within = (days: number) => records(({ fields }) => fields.start_date <= dayFromNow(days));
    return ok(
      {
        manageEvent: {
          yourCreatedEvent: records(({ host }) => host === member!.id),
          goingEvent: records((event) => isGuest(event, member!.id)),
        },
        forYou: records(),
        online: records(({ fields }) => fields.event_nature === 'online'),
        offline: records(({ fields }) => fields.event_nature === 'offline'),
        thisWeek: within(7),
        thisMonth: within(30),
      },
      counts,
    );
  },

  eventDetails: onEvent((event, received) => ok(detailsRecord(received, event))),

  /** Creates an event, or changes the one that `id` names. */
  'API.createEvent'({ store, member, values, files }) {
    const { find, add } = store.of(eventsSeed);
    const fields = eventFields(values);
    // Start and end are compared as text too: "2030-01-05 18:00" is less than "2030-01-05 18:30",
    // so that event is refused. Equal times pass, and an end in the year 0 skips the comparison.
    if (endsBeforeItBegins(fields)) return refuse('An event can’t end before it begins.');
    // An empty site_id becomes 0 and then null, which means no group. The cover has to come with
    // every request, also with a change.
    const told = {
      fields,
      group: Number(values.site_id) || null,
      cover: store.of(uploadsSeed).keep(files.cover_image![0]!),
      organizers: organizersOf(values),
    };
    // Without an id the event is new, and the member who asks becomes its host.
    if (!values.id) return said('Your event has been created.', { id: add(member!.id, told).id });
    const event = find(values.id);
    // An event that isn't found has no host, so this refusal covers it as well.
    if (event?.host !== member!.id) return refuse('This event isn’t yours.');
    // Only the four parts gathered above are replaced. The host, guests, answers and payments stay
    // as they are.
    Object.assign(event, told);
    return said('Your event has been saved.', { id: event.id });
  },
};
