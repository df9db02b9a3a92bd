import type { OwnText } from '../texts';
import { hoursAgo } from './age';

/** 0 and 4 are pending, 1 is paid, 2 has failed, and 3 has been given back. */
type PaymentCode = 0 | 1 | 2 | 3 | 4;

/** An order at the payment gateway. */
export interface Order {
  id: number;
  kind: 'event' | 'group' | 'plan';
  /** The event, group or plan that it pays. */
  item: number;
  /** Nobody if they have left the club. */
  member: number | null;
  amount: string | null;
  created: string | null;
  status: PaymentCode;
  /** Whether the member has done anything to pay it. */
  isBegun: boolean;
  /** How often the app has asked about it since. */
  checks: number;
  method: string | null;
  /** What the gateway says about it. */
  answer: string | null;
}

/** What the member does on the gateway's page, or in a UPI app. */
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

/** A payment that comes late is there at this check. */
const LAST_CHECK = 2;

const [ASHA, IMRAN] = [1, 4];
/** Some members have asked for one from the start. */
export const plans: { id: number; type: 'Silver' | 'Gold' | 'Platinum'; price: string; applicants: number[] }[] = [
  { id: 1, type: 'Silver', price: '500', applicants: [] },
  { id: 2, type: 'Gold', price: '1000', applicants: [] },
  { id: 3, type: 'Platinum', price: '2500', applicants: [ASHA, IMRAN] },
];

/** Who has paid to the fund of group 32, the newest first; Rohan did so four times. */
const PAYERS = [
  ...[2, 117, 4, 120, 2, 123, 126, null, 129, 2, 132, 150],
  ...[135, 138, 141, 2, 144, 147, 153, 156, 159, 162, 165],
];
const CODES_OF_FIRST: PaymentCode[] = [0, 1, 2, 4, 3];
const AMOUNTS = ['250.00', '100.00', '500.00', '1000.00', '75.50', '300.00'];
const WITHOUT_AMOUNT = 6;
const WITHOUT_ANSWER = 5;
/** This payer has neither a picture nor a business, and nobody knows when they paid. */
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
    /** The newest come first. */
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
    /** For the pages that play the gateway and the UPI apps. What is paid stays paid. */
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
