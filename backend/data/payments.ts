import type { OwnText } from '../texts';
import { hoursAgo } from './age';

/** 0 and 4 mean pending, 1 paid, 2 failed, and 3 refunded. */
type PaymentCode = 0 | 1 | 2 | 3 | 4;

/** An order at the payment gateway. */
export interface Order {
  id: number;
  kind: 'event' | 'group' | 'plan';
  /** The id of the event, group or plan that the order pays. */
  item: number;
  /** Null if the member has left the club. */
  member: number | null;
  amount: string | null;
  created: string | null;
  status: PaymentCode;
  /** Whether the member has begun to pay. */
  isBegun: boolean;
  /** How often the app has asked for the result since then. */
  checks: number;
  method: string | null;
  /** The gateway's message about the payment. */
  answer: string | null;
}

/** What the member does on the gateway's page or in a UPI app. */
export type Outcome = 'paid' | 'later' | 'submitted' | 'declined';
const CODES: Record<Outcome, PaymentCode> = { paid: 1, later: 0, submitted: 4, declined: 2 };

export const STATUS_TEXTS: Record<PaymentCode, OwnText> = {
  0: 'Pending',
  1: 'Paid',
  2: 'Failed',
  3: 'Refunded',
  4: 'Awaiting the bank',
};

export const isPending = ({ status, isBegun }: Order): boolean => isBegun && (status === 0 || status === 4);

/** The number of checks after which a late payment has arrived. */
const LAST_CHECK = 2;

const [ASHA, IMRAN] = [1, 4];
/** The plans for premium members. `applicants` have asked for one from the start. */
export const plans: { id: number; type: 'Silver' | 'Gold' | 'Platinum'; price: string; applicants: number[] }[] = [
  { id: 1, type: 'Silver', price: '500', applicants: [] },
  { id: 2, type: 'Gold', price: '1000', applicants: [] },
  { id: 3, type: 'Platinum', price: '2500', applicants: [ASHA, IMRAN] },
];

/** The members who have paid to the fund of group 32, newest first. Rohan did so four times. */
const PAYERS = [
  ...[2, 117, 4, 120, 2, 123, 126, null, 129, 2, 132, 150],
  ...[135, 138, 141, 2, 144, 147, 153, 156, 159, 162, 165],
];
const CODES_OF_FIRST: PaymentCode[] = [0, 1, 2, 4, 3];
const AMOUNTS = ['250.00', '100.00', '500.00', '1000.00', '75.50', '300.00'];
const WITHOUT_AMOUNT = 6;
const WITHOUT_ANSWER = 5;
/** A payer without a picture, a business, or a date of payment. */
const WITHOUT_DATE = 150;

const makeFund = (): Order[] =>
  PAYERS.map((member, index) => ({
    id: 7000 - index,
    kind: 'group',
    item: 32,
    member,
    amount: index === WITHOUT_AMOUNT ? null : AMOUNTS[(index * 5) % AMOUNTS.length]!,
    created: member === WITHOUT_DATE ? null : hoursAgo(5 + index * 31),
    status: CODES_OF_FIRST[index] ?? 1,
    isBegun: true,
    checks: 0,
    method: index % 3 === 0 ? 'UPI' : 'Card',
    answer: index === WITHOUT_ANSWER ? null : STATUS_TEXTS[CODES_OF_FIRST[index] ?? 1],
  }));

export function paymentsSeed() {
  const orders = makeFund();
  const find = (id: unknown) => orders.find((order) => String(order.id) === String(id)) ?? null;
  return {
    /** Newest first. */
    orders,
    find,
    order(told: Pick<Order, 'kind' | 'item' | 'member' | 'amount'>): Order {
      const order: Order = {
        ...told,
        id: Math.max(...orders.map(({ id }) => id)) + 1,
        created: new Date().toISOString(),
        status: 0,
        isBegun: false,
        checks: 0,
        method: null,
        answer: null,
      };
      orders.unshift(order);
      return order;
    },
    /** Records what the member does on the page of the gateway or of a UPI app. A paid order stays paid. */
    settle(id: unknown, outcome: Outcome, method: string): void {
      const order = find(id);
      if (!order || order.status === 1) return;
      const status = CODES[outcome];
      Object.assign(order, { status, method, isBegun: true, checks: 0, answer: STATUS_TEXTS[status] });
    },
    check(order: Order): void {
      order.checks += 1;
      if (isPending(order) && order.checks >= LAST_CHECK) {
        Object.assign(order, { status: 1, answer: STATUS_TEXTS[1] });
      }
    },
  };
}
