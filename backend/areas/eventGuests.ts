/*
 * Lets members join, leave and answer an event, and lets its host see the guests and decide on
 * their passes. Each handler gets its event from onEvent, and those about passes also go through
 * onGuest, which admits only the host and finds the guest. They change the event itself, so later
 * lists and counts show the result. A guest starts with attendance 0, and one decision turns it
 * into 1 or 2.
 */
import { type Handlers, ok, type Received, type Reply, refuse, said } from '../call';
import { type ClubEvent, type Guest, paid } from '../data/events';
import { membersSeed, userRecord } from '../data/members';
import { allPlaces } from '../data/places';
import { fileUrl } from '../pictures';
import { countsOf, isGuest, onEvent } from './events';
import { dayOf } from './groupPage';

/** Whether an event has begun everywhere on Earth, since the server doesn't know the member's clock. */
function hasBegun({ fields }: ClubEvent): boolean {
  // A repeated event counts by its last day, so members can still leave between the first and the
  // last time.
  const isRepeated = fields.event_repeat.toLowerCase() !== 'not repeat';
  const day = isRepeated ? fields.event_end_date : fields.start_date;
  // A day begins last at the offset -12:00: 18:30 on 5 January there is 06:30 UTC on 6 January. An
  // unreadable date gives NaN, the comparison is then false, and the event counts as not begun.
  return Date.parse(`${day}T${fields.start_time}:00-12:00`) < Date.now();
}

function join(event: ClubEvent, { member, values }: Received): Reply {
  const { id } = member!;
  // The text of the refusal is also the switch: an empty or missing one lets the member join.
  if (event.refusals.join) return refuse(event.refusals.join);
  if (isGuest(event, id)) return refuse('You have joined already.');
  // Leaving doesn't remove a payment, so someone who joins again keeps the first one. An amount of
  // 0 records nothing.
  if (Number(values.amount) > 0 && !event.payments.has(id)) event.payments.set(id, paid(String(values.amount), id));
  event.guests.push({ member: id, joined: new Date().toISOString(), attendance: 0 });
  return said('You have joined this event.');
}

function leave(event: ClubEvent, { member }: Received): Reply {
  if (hasBegun(event)) return refuse('This event has begun already.');
  // Only the guest's entry goes. The answer and the payment stay with the event.
  event.guests = event.guests.filter((guest) => guest.member !== member!.id);
  return said('You have left this event.');
}

/** Returns a handler for the host's requests about a guest of their event. */
const onGuest = (answer: (event: ClubEvent, guest: Guest, received: Received) => Reply) =>
  onEvent((event, received) => {
    // This comes before the search for the guest, so others don't learn from the reply who has
    // joined.
    if (event.host !== received.member!.id) return refuse('Only the organiser can check passes.');
    const guest = event.guests.find(({ member }) => member === Number(received.values.user_id));
    return guest ? answer(event, guest, received) : refuse('This member hasn’t joined the event.');
  });

export const handlers: Handlers = {
  joinEvent: onEvent((event, received) =>
    received.values.status === 'not joined' ? leave(event, received) : join(event, received),
  ),

  userResponse: onEvent((event, { member, values }) => {
    if (event.refusals.answer) return refuse(event.refusals.answer);
    // Answers are kept by member, so a new one replaces the old. The counts in the reply are made
    // afterwards and include it.
    event.answers.set(member!.id, String(values.response_status));
    return said('Thank you for your answer.', countsOf(event));
  }),

  eventAttendees: onEvent((event, received) => {
    if (event.host !== received.member!.id && event.fields.allow_attendees !== '1') {
      return refuse('Only the organiser can see this list.');
    }
    // Guests without a user record are left out, and the total counts only those who remain. The
    // id joins both numbers: member 5 at event 3 gives 3005.
    const guests = event.guests.flatMap(({ member, joined }) => {
      const user = userRecord(received, member);
      return user
        ? { id: event.id * 1000 + member, event_id: event.id, user_id: member, created_at: joined, user }
        : [];
    });
    return ok(guests, { total: guests.length, loadMore: 0 });
  }),

  scanEventPass: onGuest((event, guest, received) => {
    const { store, origin } = received;
    const person = store.of(membersSeed).byId(guest.member);
    if (!person) return refuse('This member has left the club.');
    // The email and the phone number go to the host only if the member's own settings show them,
    // otherwise as null.
    const { id: user_id, name, email, phone, shown, location_id } = person;
    const picture = userRecord(received, guest.member)!.profile_url;
    // A guest without a payment gets an empty text in its place, not null.
    const payment = event.payments.get(guest.member);
    return ok({
      eventDetails: { event_id: event.id, title: event.fields.title, cover_image_url: fileUrl(origin, event.cover) },
      userDetails: {
        user_id,
        name,
        email: shown.includes('email_visibility') ? email : null,
        phone: shown.includes('phone_number_visibility') ? phone : null,
        location_id,
        profile_pic: picture,
        profile_url: picture,
        location: allPlaces.find(({ id }) => id === location_id) ?? null,
      },
      eventJoinDetails: { eventJoinedOn: dayOf(guest.joined), is_attendance: guest.attendance },
      paymentDetils: payment ? { ...payment, payment_on: dayOf(payment.payment_on) } : '',
    });
  }),

  approveRejectAttendees: onGuest((_event, guest, { store, values }) => {
    if (guest.attendance !== 0) return refuse('This pass has been decided already.');
    // Any status but "1" rejects. Both results differ from 0, so the check above refuses a second
    // decision.
    guest.attendance = values.status === '1' ? 1 : 2;
    const { name } = store.of(membersSeed).byId(guest.member)!;
    return said(`${name} is ${guest.attendance === 1 ? 'approved' : 'rejected'}.`);
  }),
};
