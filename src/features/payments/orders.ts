import { Apis } from '@/api/Apis';
import { ask, Refused } from '@/api/ask';
import { eventPayment, joinEvent } from '@/api/events';
import {
  checkPaymentStatus,
  payGpaymentAndroidForEvent,
  payGpaymentAndroidForGroup,
  paymentFields,
  type SendPayGPayment,
  sendPaygPaymentResponseForEvent,
  sendPaygPaymentResponseForGroup,
} from '@/api/payments';
import { doubtRefresh } from '@/api/sendChange';
import { RequestFailed, SHORT_WAIT } from '@/api/transport';
import { begunPayments, noteBegun, noteEnded } from '@/core/begunPayments';
import { Failure, failureText } from '@/core/failures';
import { GivenUp } from '@/core/GivenUp';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { MyApp } from '@/core/MyApp';
import { forThisMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { type Read, recordOrEmpty, textOf } from '@/core/record';
import { changeEvent, hasEnded, loadEvent } from '@/features/events/shared';
import { withTimeout } from '@/platform/withTimeout';
import { type PaymentState, paymentStateOf } from './state';

/** What is paid for: the fee of an event, or something for a group. */
export interface Purchase {
  type: 'event' | 'group';
  /** The id of the event or the group. */
  id: string;
  amount: string;
}

/**
 * How far the member has got with an order on this device. `opened`: they see the ways to pay. `begun`: they may have
 * paid. `setAside`: they have cancelled it, or begun another one, but its money may still arrive. `used`: they have
 * joined the event with it.
 */
const STAGES = ['opened', 'begun', 'setAside', 'used'] as const;
type Stage = (typeof STAGES)[number];
const isOver = ({ stage }: { stage: Stage }) => stage === 'opened' || stage === 'used';

const readOrder = recordOrEmpty({
  ...paymentFields,
  /** What the back end says about the order's status. */
  message: textOf,
  stage: (told: unknown): Stage => STAGES.find((stage) => stage === told) ?? 'begun',
  /**
   * The number of the member's order before this one, from whichever device. It tells the two apart while this one's
   * number isn't known.
   */
  previous: textOf,
});
/** An order at the gateway, with what the back end knows of its payment. The number is empty until the app knows it. */
export type Order = Read<typeof readOrder>;

export const stateOf = ({ status }: Order): PaymentState => paymentStateOf(status);
export const isCancelled = (order: Order): boolean => stateOf(order) === 'pending' && order.stage === 'setAside';

/**
 * Loads the member's last order for an event or a group, from whichever device. Null if there is none, or if no reply
 * comes soon.
 */
async function lastOrder({ type, id, amount }: Purchase): Promise<Order | null> {
  const user_id = await Pref.getString(Pref.userId);
  const client = Apis.getApiClient();
  // Not `ask`, which throws for pending and failed payments.
  const report =
    type === 'event'
      ? client.send(sendPaygPaymentResponseForEvent, { event_id: id, user_id })
      : client.send(sendPaygPaymentResponseForGroup, { site_id: id, user_id });
  const answer = await withTimeout(SHORT_WAIT, forThisMember(report)).catch(unlessGivenUp);
  if (!answer || answer.data.order_id === '') return null;
  const { status, message, data } = answer;
  const told = { status: data.status || textOf(status), transaction_amount: data.transaction_amount || amount };
  return readOrder({ ...data, ...told, message });
}

/** Lets failures pass, unless the member has left: then nothing goes on. */
function unlessGivenUp(failure: unknown): undefined {
  if (failure instanceof GivenUp) throw failure;
}

/** Whether the payment is pending, and the gateway knows of no way in which anybody has begun to pay. */
const isUntouched = (order: Order) => stateOf(order) === 'pending' && order.payment_method === '';

/**
 * Makes a new order. `previous` is the number of the last one. A second request asks for the new order's number, by
 * which it is found even if others follow. If that fails, the member can pay all the same.
 */
export async function makeOrder(
  purchase: Purchase,
  previous: string,
): Promise<{ ways: SendPayGPayment; order: Order }> {
  const { type, id, amount } = purchase;
  // Reads the position ahead: joining the event sends it, but doesn't wait for it.
  if (type === 'event') new LocData().getLocationData().catch(() => {});
  const ways = await (type === 'group'
    ? ask(payGpaymentAndroidForGroup, { site_id: id, amount })
    : ask(payGpaymentAndroidForEvent, { event_id: id, event_price: amount }));
  const last = await lastOrder(purchase);
  const isNew = last !== null && last.order_id !== previous && isUntouched(last);
  const order: Order = { ...(isNew ? last : readOrder({ transaction_amount: amount })), previous, stage: 'opened' };
  for (const one of await followedOrders(purchase)) if (one.stage === 'opened') await forgetOrder(purchase, one);
  await followOrder(purchase, order);
  return { ways, order };
}

/** Asks the back end what has become of an order, and returns the order with that. */
export async function checkOrder(order: Order): Promise<Order> {
  const { data } = await ask(checkPaymentStatus, { order_id: order.order_id });
  const text = data.OrderPaymentStatusText;
  const told = text && { message: text, payment_response_text: text };
  return { ...order, ...told, status: data.PaymentStatus || order.status };
}

const noteOf = ({ type, id }: Purchase, order_id = '') => ({ type, id: `${id}/${order_id}` });

/** Stores the order on the device. The app then asks what has become of it until that is known. */
export const followOrder = (purchase: Purchase, order: Order): Promise<void> =>
  noteBegun(noteOf(purchase, order.order_id), order);

export const forgetOrder = (purchase: Purchase, { order_id }: Order): Promise<void> =>
  noteEnded(noteOf(purchase, order_id));

const followedOrders = async (purchase: Purchase): Promise<Order[]> =>
  (await begunPayments(noteOf(purchase))).map(([, known]) => readOrder(known));

/** Sets aside what the member has begun to pay: they want to pay anew, whatever becomes of that. */
export async function setOrdersAside(purchase: Purchase): Promise<void> {
  for (const order of await followedOrders(purchase)) {
    if (order.stage === 'begun') await followOrder(purchase, { ...order, stage: 'setAside' });
  }
}

/** Milliseconds for which the app needn't ask again whether something is still to be paid for. */
export const FRESH = 20_000;

/**
 * Milliseconds for which somebody may be paying a new order on another device, though the gateway knows of no payment
 * yet.
 */
const UNDER_WAY = 30 * 60_000;
export const isRecent = ({ created_at }: Pick<Order, 'created_at'>) => Date.now() - Date.parse(created_at) < UNDER_WAY;

export interface Earlier {
  /** The order to show before the member pays; null if there is none. */
  order: Order | null;
  /** Whether it is another order than the one that the member has just paid or cancelled. */
  isEarlier: boolean;
  /** Whether the order was made on another device, where the member may be paying, or may just have looked. */
  isDoubtful: boolean;
  /** The number of the member's last order. Empty if there is none, or if it isn't known. */
  last: string;
  /** Whether no reply has told of some earlier payment. */
  isUnanswered?: boolean;
}

/**
 * Finds the order that the member has to see before they pay: `latest`, which they have just paid or cancelled, or else
 * another one that has been paid, or may have been. `doubtful` is the number of an order about which the member has been
 * told that it may be under way. Throws if the back end doesn't tell.
 */
export async function orderToShow(purchase: Purchase, latest?: Order, doubtful = ''): Promise<Earlier> {
  const followed = await followedOrders(purchase);
  const begun = followed.filter((order) => !isOver(order));
  const last = await lastOrder(purchase);
  const lastHere =
    followed.find(({ order_id }) => order_id === last?.order_id) ??
    followed.find(({ order_id, previous }) => order_id === '' && previous !== last?.order_id);
  const lastElsewhere = lastHere ? null : last;
  // An event is paid for only once, a group any number of times.
  const countsElsewhere = purchase.type === 'event' || lastElsewhere?.order_id === doubtful;
  const isPaidFor = lastElsewhere && countsElsewhere && stateOf(lastElsewhere) === 'paid';
  const isBeingPaid = lastElsewhere && stateOf(lastElsewhere) === 'pending' && !isUntouched(lastElsewhere);
  if (isPaidFor || isBeingPaid) begun.push(lastElsewhere);

  const check = async (order: Order): Promise<Order> => {
    if (last && (order === lastHere || order === last)) {
      const { stage, previous } = order;
      return { ...last, stage, previous };
    }
    if (order.order_id === '') throw new Failure();
    return checkOrder(order);
  };
  const answers = await Promise.allSettled(begun.map(check));
  let latestNow: Order | undefined;
  const others: Order[] = [];
  const failed: Order[] = [];
  let failure: unknown = null;
  for (const [index, answer] of answers.entries()) {
    const before = begun[index]!;
    const isLatest = before.order_id === latest?.order_id;
    if (answer.status === 'rejected') {
      if (isLatest || answer.reason instanceof GivenUp) throw answer.reason;
      if (before.stage === 'begun') failure = answer.reason;
      continue;
    }
    const order = answer.value;
    if (before.order_id !== order.order_id) await forgetOrder(purchase, before);
    await (stateOf(order) === 'failed' ? forgetOrder : followOrder)(purchase, order);
    if (isLatest) latestNow = order;
    else if (stateOf(order) === 'paid' || (stateOf(order) === 'pending' && order.stage === 'begun')) others.push(order);
    // Once, since it isn't followed any more: the member believes that they have paid.
    else if (stateOf(order) === 'failed' && order.stage === 'begun') failed.push(order);
  }
  // If the member has cancelled a second payment for an event, the first one counts.
  const paidBefore = purchase.type === 'event' && others.find((order) => stateOf(order) === 'paid');
  const isUnpaid = !latestNow || stateOf(latestNow) !== 'paid';
  const order = (isUnpaid && paidBefore) || latestNow || others[0] || failed[0];
  if (!order && failure !== null) throw failure;
  const isDoubtful = !order && lastElsewhere !== null && isUntouched(lastElsewhere) && isRecent(lastElsewhere);
  return {
    order: order ?? (isDoubtful ? lastElsewhere : null),
    isEarlier: order !== latestNow,
    isDoubtful,
    last: last?.order_id ?? '',
    isUnanswered: answers.some(({ status }) => status === 'rejected'),
  };
}

/**
 * Returns payments for an event that have arrived besides the one with which the member has joined; all of them if they
 * have joined `freely`, as it costs nothing by now. Nobody else tells the member of these. Of payments on other devices,
 * this finds the last one, and those right before the ones on this device.
 */
export async function extraPayments(event: Pick<Purchase, 'id' | 'amount'>, freely = false): Promise<Order[]> {
  const purchase: Purchase = { ...event, type: 'event' };
  const made = (await followedOrders(purchase)).filter(({ stage }) => stage !== 'opened');
  if (made.length === 0) return [];
  // The back end tells no amounts of these. The price was most likely that of the order right after.
  const before = made.map(({ previous: order_id, transaction_amount }) => readOrder({ order_id, transaction_amount }));
  for (const order of [await lastOrder(purchase), ...before]) {
    if (!order || order.order_id === '' || made.some(({ order_id }) => order_id === order.order_id)) continue;
    made.unshift(order);
  }
  if (made.length < 2 && !freely) return [];
  const now = (order: Order) => (order.stage === 'used' || order.order_id === '' ? order : checkOrder(order));
  const paid = (await Promise.all(made.map(now))).filter((order) => stateOf(order) === 'paid');
  if (freely && made.every(({ stage }) => stage !== 'used')) return paid;
  // If the member hasn't joined with an order of this device, they have with one of another device. Those stand first.
  return paid.toSorted((a, b) => Number(b.stage === 'used') - Number(a.stage === 'used')).slice(1);
}

/**
 * Joins an event that the member has paid for on this device, if that has failed so far or the money came late. Returns
 * the state of the payment; null if there is none to ask about.
 */
export async function registerIfPaid(event: Pick<Purchase, 'id' | 'amount'>): Promise<PaymentState | null> {
  const purchase = { ...event, type: 'event' } as const;
  if ((await followedOrders(purchase)).every(isOver)) return null;
  const { order, isDoubtful } = await orderToShow(purchase);
  if (!order || isDoubtful) return null;
  const state = stateOf(order);
  if (state === 'paid') await register(purchase, order);
  return state;
}

/** For members who believe that they have paid for an event. */
export const failedPaymentText = (event: string): string =>
  label('app_str_event_payment_failed', 'Your payment for “{event}” has failed, so you haven’t joined.').replace(
    '{event}',
    () => event,
  );

/** Stops trying to join an event with what has been paid. Its page still says that the member has paid. */
async function setUsed(purchase: Purchase): Promise<void> {
  for (const order of await followedOrders(purchase)) {
    if (stateOf(order) === 'paid') await followOrder(purchase, { ...order, stage: 'used' });
  }
}

/** What is paid for on open checkouts, and since when. */
const openCheckouts = new Map<Pick<Purchase, 'type' | 'id'>, number>();
/** Whether the member may be paying for an event. A checkout that they have left by the tabs stays open for longer. */
const isAtCheckout = (event: string): boolean =>
  [...openCheckouts].some(
    ([{ type, id }, since]) => type === 'event' && id === event && Date.now() - since < UNDER_WAY,
  );

/** Call this while a checkout tells the member of its payments by itself. Returns the function that ends this. */
export function checkoutInUse(purchase: Pick<Purchase, 'type' | 'id'>): () => void {
  openCheckouts.set(purchase, Date.now());
  return () => {
    openCheckouts.delete(purchase);
  };
}

/**
 * Joins the events that the member has paid for on this device without coming back to the app, and tells them so. Such
 * members believe that they are expected there, and have no reason to open the event again. Leaves out events whose
 * checkout is in use.
 */
export async function joinPaidEvents(): Promise<void> {
  const noted = (await begunPayments({ type: 'event', id: '' })).filter(([, known]) => !isOver(readOrder(known)));
  const joined: string[] = [];
  const refused: string[] = [];
  const failed: string[] = [];
  for (const id of new Set(noted.map(([name]) => name.split('/')[0]!))) {
    if (isAtCheckout(id)) continue;
    let title = '';
    try {
      const event = await loadEvent(id);
      title = event.title;
      const state = event.isUserAttendees ? null : await registerIfPaid({ id, amount: event.event_price });
      if (state === 'paid') joined.push(title);
      if (state === 'failed') failed.push(title);
    } catch (failure) {
      // An event that is gone doesn't keep the member from the next one.
      unlessGivenUp(failure);
      if (title === '' || !(failure instanceof Refused)) continue;
      refused.push(title);
      await setUsed({ type: 'event', id, amount: '' });
    }
  }
  if (failed.length > 0) {
    MyApp.showSuccess(failedPaymentText(failed.join(', ')));
    // If the event's page is open, it still says that the payment hasn't arrived yet.
    doubtRefresh.raise();
  }
  if (refused.length > 0) {
    const text = 'Your payment for “{event}” has arrived, but too late to join. Please ask the organisers.';
    MyApp.showSuccess(label('app_str_event_paid_too_late', text).replace('{event}', () => refused.join(', ')));
  }
  if (joined.length === 0) return;
  const told = label('app_str_event_joined_late', 'Your payment has arrived. You have joined “{event}”.');
  MyApp.showSuccess(told.replace('{event}', () => joined.join(', ')));
}

/**
 * Reports a payment for an event to the back end, and joins the event once the money has arrived. Does nothing for a
 * group.
 */
export async function register(purchase: Purchase, order: Order): Promise<void> {
  if (purchase.type === 'group') return;
  const noted = notePayment(purchase, order);
  if (stateOf(order) !== 'paid') {
    noted.catch(() => {});
    return;
  }
  try {
    // If the payment's report gets no reply, joining would get none either. The event's page tries both again later.
    await noted.catch((failure) => {
      if (failure instanceof RequestFailed && failure.kind === 'timeout') throw failure;
    });
    await join(purchase, order);
    changeEvent(purchase.id, { isUserAttendees: true });
  } finally {
    // If the member has gone back to the event by now, they aren't asked to pay again.
    changeEvent(purchase.id, { userPaymentStatus: true });
  }
}

/**
 * As `register`, for a page that shows the payment. Returns why the back end doesn't let the member join, as when the
 * event is full; empty if they have joined. Other failures aren't told: the event's page tries again.
 */
export async function refusalToJoin(purchase: Purchase, order: Order): Promise<string> {
  try {
    await register(purchase, order);
    return '';
  } catch (failure) {
    return failure instanceof Refused ? failureText(failure) : '';
  }
}

/**
 * Marks a request as sent by the app itself. The event's page sends these, too: if a refusal made it load anew, it
 * would send them again, without end.
 */
const automatic = <O extends object>(operation: O) => ({ ...operation, isAutomatic: true });

async function notePayment({ id }: Purchase, order: Order): Promise<void> {
  const { name, email, phone } = await Pref.getUserData();
  await ask(automatic(eventPayment), {
    event_id: id,
    payment_type: 'upi',
    amount: order.transaction_amount,
    payment_method: order.payment_method || 'online',
    payment_reseponse_code: order.payment_response_code,
    payment_transaction_id: order.payment_transaction_id,
    payment_account: order.payment_account || textOf(name),
    payment_status: order.status,
    email: textOf(email),
    phone: textOf(phone),
    order_id: order.order_id,
    ...position(),
  });
}

/** Joins an event with what has been paid. Does nothing if the member has joined already. */
async function join(purchase: Purchase, order: Order): Promise<void> {
  try {
    // The back end may let members join an event that is over, too. Who has just made the order was told if it had begun.
    if (!isRecent(order) && hasEnded(await loadEvent(purchase.id))) {
      throw new Refused({ message: label('app_str_event_has_begun', 'This event has begun already.') });
    }
    await ask(automatic(joinEvent), {
      status: 'joined',
      event_id: purchase.id,
      payment_transaction_id: order.payment_transaction_id,
      amount: order.transaction_amount,
      payment_status: 'success',
      ...position(),
    });
    await followOrder(purchase, { ...order, stage: 'used' });
  } catch (failure) {
    if (!(failure instanceof Refused)) throw failure;
    // They may have joined on another device, or the event's page has joined it at the same time.
    const now = await loadEvent(purchase.id).catch(unlessGivenUp);
    if (!now?.isUserAttendees) throw failure;
  }
}

/** The last known position: a member who has paid doesn't wait for a new one. */
const position = () => ({ latitude: globals.currentLatitude, longitude: globals.currentLongitude });
