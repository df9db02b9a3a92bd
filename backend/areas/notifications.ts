/*
 * Lists a member's notifications, passes an enquiry on to a customer's chat, and thanks for debug
 * reports. The notifications are seeded for member 1 and hold only the id of whoever caused them;
 * name, phone and business are looked up for each reply, so they follow changes to that member.
 * Titles and messages are put into the reader's language at the same moment.
 */
import { type Handlers, ok, page, type Received, refuse, said } from '../call';
import { chatSeed, threadWith } from '../data/chat';
import { businessOf, membersSeed } from '../data/members';
import { personOf } from '../data/people';
import { type OwnText, textIn } from '../texts';
import { text } from '../values';

interface Notification {
  id: number;
  /**
   * The member who receives the notification.
   */
  memberId: number;
  type: number;
  /** The member who caused the notification. */
  actor: number;
  title: OwnText;
  message: OwnText;
  /**
   * In milliseconds, as `Date.now()` gives it.
   */
  time: number;
}

const actors = [2, 4, 101, 6].map(personOf);

/**
 * The types 0, 2 and 13 are enquiries: `notificationRecord` adds a chat thread to them. A new
 * enquiry type has to be added there too.
 */
const subjects: [type: number, title: OwnText, message: (name: string) => OwnText][] = [
  [2, 'New enquiry', (name) => `${name} asks: “Do you deliver to Gandhinagar, and how long does it take?”`],
  [3, 'Your business was viewed', (name) => `${name} looked at Patel Handlooms and may be interested.`],
  [4, 'New review', (name) => `${name} gave Patel Handlooms five stars: “Lovely cotton, fair prices.”`],
  [0, 'Answer to your advertisement', (name) => `${name} wants to know more about “Hand loom, hardly used”.`],
  [8, 'Your business was updated', () => 'The club has approved the new opening hours of Patel Handlooms.'],
  [13, 'Your enquiry was answered', (name) => `${name} replied: “Yes, we have it in stock. Come by any time.”`],
  [5, 'Welcome to the spring fair', () => 'Stalls open at nine on Sunday. Bring your family.'],
  [17, 'New comment on your post', (name) => `${name} commented: “Count me in!”`],
];

/**
 * In minutes, like the ages below.
 */
const DAY = 24 * 60;
/**
 * Ages of the first ten notifications. They must rise, because the list is served in this order,
 * newest first. Later ones go on by the day: index 10 is nine days old.
 */
const since = [1, 14, 75, 190, 420, DAY + 30, 2 * DAY, 3 * DAY, 5 * DAY, 7 * DAY];

function notificationsSeed(): Notification[] {
  return Array.from({ length: 45 }, (_, index) => {
    const [type, title, message] = subjects[index % subjects.length]!;
    // The number of subjects is a multiple of the number of actors, so without the shift a subject
    // would always have the same actor. With it, “New enquiry” comes from the first actor at index
    // 0 and from the second at index 8, as (8 + 1) % 4 is 1.
    const actor = actors[(index + Math.floor(index / subjects.length)) % actors.length]!;
    const minutesAgo = since[index] ?? (index - 1) * DAY;
    const time = Date.now() - minutesAgo * 60_000;
    // Ids fall from 900 to 856, so a newer notification has the higher id.
    return { id: 900 - index, memberId: 1, type, actor: actor.id, title, message: message(actor.name), time };
  });
}

function notificationRecord({ store, lang }: Received, notification: Notification) {
  const { id, memberId, type, title, message, time } = notification;
  const isEnquiry = [0, 2, 13].includes(type);
  // The actor is sure to be there only because `notificationList` leaves out notifications whose
  // actor is gone.
  const actor = store.of(membersSeed).byId(notification.actor)!;
  const business = businessOf(store, actor);
  // The receiver's name and business are fixed, which fits only as long as the seed writes to
  // member 1 alone. An actor without a business gets the id 0 and no name.
  return {
    id,
    user_id: memberId,
    activity_user_id: actor.id,
    activity_user_name: actor.name,
    activity_user_phone: actor.shown.includes('phone_number_visibility') ? actor.phone : '',
    activity_user_country_code: actor.country_code,
    activity_user_business_id: business?.id ?? 0,
    activity_user_business_name: business?.name ?? null,
    thread_id: isEnquiry ? threadWith(actor.id) : null,
    thread_title: isEnquiry ? actor.name : null,
    business_id: 1,
    business_slug: 'patel-handlooms',
    business_name: 'Patel Handlooms',
    user_name: 'Asha Patel',
    title: textIn(lang, title),
    message: textIn(lang, message),
    type,
    created_at: time,
  };
}

export const handlers: Handlers = {
  notificationList(received) {
    const { store, member, values } = received;
    const { byId } = store.of(membersSeed);
    // Filtering comes before paging, so the total counts just what can be shown. Without a member
    // nothing matches, and the list is empty.
    const own = store.of(notificationsSeed).filter(({ memberId, actor }) => memberId === member?.id && byId(actor));
    // Twenty to a page: 45 notifications make pages of 20, 20 and 5.
    const { items, total } = page(own, values.page, 20);
    return ok({ notificationsCount: total, notifications: items.map((item) => notificationRecord(received, item)) });
  },

  sendEnquiryToCustomer({ store, member, values }) {
    const message = text(values.message);
    // Spaces alone are refused, but a real message is sent with its spaces as typed.
    if (!message.trim()) return refuse('Please write a message');
    const customer = store.of(membersSeed).byId(values.customer_id);
    if (!customer) return refuse('This member is no longer there.');
    // Checked before writing, so a blocked member leaves nothing in the chat.
    if (customer.blocked.includes(member!.id)) return refuse('This member takes no messages from you.');
    store.of(chatSeed).write(member!.id, customer.id, message);
    return said('Your message has been sent');
  },

  // The report's content is neither read nor stored.
  appDebugLogs: () => said('Thank you. The report has reached the club.'),
};
