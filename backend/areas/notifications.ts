import { type Handlers, ok, page, refuse } from '../call';

/** Who did something that a member is told about. */
interface Actor {
  id: number;
  name: string;
  phone: string;
  business: { id: number; name: string; slug: string } | null;
}

interface Notification {
  id: number;
  memberId: number;
  type: number;
  actor: Actor;
  title: string;
  message: string;
  minutesAgo: number;
}

const actors: Actor[] = [
  { id: 2, name: 'Rohan Mehta', phone: '9876543211', business: null },
  {
    id: 4,
    name: 'Imran Shaikh',
    phone: '9876500004',
    business: { id: 4, name: 'Shaikh Fresh Produce', slug: 'shaikh-fresh-produce' },
  },
  {
    id: 5,
    name: 'Lakshmi Nair',
    phone: '9876500005',
    business: { id: 5, name: 'Nair & Daughters Bakery', slug: 'nair-daughters-bakery' },
  },
  {
    id: 6,
    name: 'Vikram Rathod',
    phone: '',
    business: { id: 6, name: 'Rathod Farm Tools', slug: 'rathod-farm-tools' },
  },
];

const subjects: [type: number, title: string, message: (name: string) => string][] = [
  [2, 'New enquiry', (name) => `${name} asks: “Do you deliver to Gandhinagar, and how long does it take?”`],
  [3, 'Your business was viewed', (name) => `${name} looked at Patel Handlooms and may be interested.`],
  [4, 'New review', (name) => `${name} gave Patel Handlooms five stars: “Lovely cotton, fair prices.”`],
  [0, 'Answer to your advertisement', (name) => `${name} wants to know more about “Hand loom, hardly used”.`],
  [8, 'Your business was updated', () => 'The club has approved the new opening hours of Patel Handlooms.'],
  [13, 'Your enquiry was answered', (name) => `${name} replied: “Yes, we have it in stock. Come by any time.”`],
  [5, 'Welcome to the spring fair', () => 'Stalls open at nine on Sunday. Bring your family.'],
  [17, 'New comment on your post', (name) => `${name} commented: “Count me in!”`],
];

const DAY = 24 * 60;
const since = [1, 14, 75, 190, 420, DAY + 30, 2 * DAY, 3 * DAY, 5 * DAY, 7 * DAY];

function notificationsSeed(): Notification[] {
  return Array.from({ length: 45 }, (_, index) => {
    const [type, title, message] = subjects[index % subjects.length]!;
    const actor = actors[(index + Math.floor(index / subjects.length)) % actors.length]!;
    const minutesAgo = since[index] ?? (index - 1) * DAY;
    return { id: 900 - index, memberId: 1, type, actor, title, message: message(actor.name), minutesAgo };
  });
}

function notificationRecord({ id, memberId, type, actor, title, message, minutesAgo }: Notification) {
  const isEnquiry = [0, 2, 13].includes(type);
  return {
    id,
    user_id: memberId,
    activity_user_id: actor.id,
    activity_user_name: actor.name,
    activity_user_phone: actor.phone,
    activity_user_country_code: '+91',
    activity_user_business_id: actor.business?.id ?? 0,
    activity_user_business_name: actor.business?.name ?? null,
    thread_id: isEnquiry ? 500 + actor.id : null,
    thread_title: isEnquiry ? actor.name : null,
    business_id: 1,
    business_slug: 'patel-handlooms',
    business_name: 'Patel Handlooms',
    user_name: 'Asha Patel',
    title,
    message,
    type,
    created_at: Date.now() - minutesAgo * 60_000,
  };
}

export const handlers: Handlers = {
  notificationList({ store, member, values }) {
    const own = store.of(notificationsSeed).filter(({ memberId }) => memberId === member?.id);
    const { items, total } = page(own, values.page, 20);
    return ok({ notificationsCount: total, notifications: items.map(notificationRecord) });
  },

  sendEnquiryToCustomer({ values }) {
    if (!String(values.message ?? '').trim()) return refuse('Please write a message');
    return { status: 1, message: 'Your message has been sent' };
  },

  appDebugLogs: () => ({ status: 1, message: 'Thank you. The report has reached the club.' }),
};
