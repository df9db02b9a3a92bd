/*
 * Takes orders for groups, events and plans, tells how their payments went and lists what has been
 * paid. New orders go through `ordered`, which stores them and returns the addresses to pay them
 * at. The handlers built on `report` then read an order's status as it stands, whereas
 * checkPaymentStatus and getCurrentSubscriptionPlan first run the store's `check`, which can move
 * a payment on. The orders in the payments store are the shared state, and an event also keeps its
 * own note of who has paid.
 */
import { type Handlers, ok, page, type Received, type Reply, refuse, type Served, said } from '../call';
import { dayFromNow } from '../data/events';
import { groupsSeed } from '../data/groups';
import { membersSeed, userRecord } from '../data/members';
import { isPending, type Order, paymentsSeed, plans, STATUS_TEXTS } from '../data/payments';
import { pictureUrl } from '../pictures';
import { textIn } from '../texts';
import { isGuest, onEvent } from './events';
import { dayOf } from './groupPage';
import { onGroup } from './groups';

/** Returns a new order, with the pages to pay it on. Not every payee takes UPI. */
function ordered(
  { store, origin, member }: Received,
  told: Pick<Order, 'kind' | 'item' | 'amount'>,
  payee: string,
  upi = 'club@sample',
): Reply {
  // The store gives the order its id, which both links need: the payment page finds the order by
  // it, and the UPI link carries it as its note.
  const { id } = store.of(paymentsSeed).order({ ...told, member: member!.id });
  const link = new URLSearchParams({ pa: upi, pn: payee, tn: String(id) });
  // An empty `upi` leaves the UPI link empty too. The default applies only to callers that pass
  // none, as events and plans do.
  return ok(undefined, {
    payment_status: 0,
    payment_status_up_link: `${origin}/dev/payment?order=${id}`,
    payment_upi_link: upi && `upi://pay?${link}`,
  });
}

const orderGroup = onGroup((group, received) => {
  const { collection, id: item, name } = group;
  const amount = String(received.values.amount);
  if (!collection?.isApproved || !collection.isEnabled) return refuse('This group doesn’t collect money.');
  const { minimum_payment_amount: least, maximum_payment_amount: most, upiid } = collection.fields;
  // Both limits are inclusive, and a maximum of 0 means there is none. With a maximum of 5000,
  // 5000 passes and 5001 fails; with '0.00', every amount from the minimum up passes.
  const isWithin = Number(amount) >= Number(least) && (Number(most) === 0 || Number(amount) <= Number(most));
  // The amount must be above zero even where the minimum is 0. Text that isn't a number becomes
  // NaN, which fails this comparison and is refused as well.
  if (!(Number(amount) > 0 && isWithin)) return refuse('This group doesn’t take this amount.');
  return ordered(received, { kind: 'group', item, amount }, name, upiid);
});

const orderEvent = onEvent((event, received) => {
  const { event_price: amount, title } = event.fields;
  // The price sent must still be the event's price. Comparing numbers lets '250' match '250.00',
  // and the order then takes the event's own figure.
  if (Number(received.values.event_price) !== Number(amount)) return refuse('The price of this event has changed.');
  return ordered(received, { kind: 'event', item: event.id, amount }, title);
});

/**
 * Number(undefined) is NaN and matches no plan, so getCurrentSubscriptionPlan can pass on the item
 * of an order that may not exist.
 */
const planOf = (id: unknown) => plans.find((plan) => plan.id === Number(id)) ?? null;

const planRecord = ({ origin, lang }: Served, { type, price }: (typeof plans)[number]) => ({
  name: textIn(lang, `${type} membership`),
  descriptions: textIn(lang, `A year as a ${type} member`),
  months: 12,
  price,
  type: textIn(lang, type),
  logo_thumbnail: pictureUrl(origin, 'badge', type),
  logo_original: pictureUrl(origin, 'badge', type),
});

const planOrders = ({ store, member }: Received) =>
  store.of(paymentsSeed).orders.filter((order) => order.kind === 'plan' && order.member === member!.id);

/** Whether the member has already asked for a plan, or has a payment for it that is still pending. */
const isTaken = (received: Received, { id, applicants }: (typeof plans)[number]) =>
  applicants.includes(received.member!.id) ||
  planOrders(received).some((order) => order.item === id && isPending(order));

/**
 * The payment's various ids derive from the order's: order 7 becomes id 20007, KEY7, REQ7 and T7.
 * Only the method 'Card' is translated, and payment_account stays empty as long as the order has
 * no method.
 */
const paymentRecord = ({ lang }: Served, order: Order) => ({
  id: order.id + 20_000,
  application_id: 2,
  type: order.kind,
  user_id: order.member,
  order_id: String(order.id),
  OderKeyId: `KEY${order.id}`,
  UniqueRequestId: `REQ${order.id}`,
  transaction_id: `T${order.id}`,
  payment_order_uniqid_id: `REQ${order.id}`,
  transaction_amount: order.amount,
  payment_response_code: order.status,
  payment_response_text: order.answer,
  payment_transaction_id: `T${order.id}`,
  payment_method: order.method === 'Card' ? textIn(lang, order.method) : order.method,
  payment_account: order.method && textIn(lang, 'Savings, ending in 4455'),
  created_at: order.created,
  updated_at: order.created,
});

/**
 * Statuses that aren't replaced here keep their text from STATUS_TEXTS. 0 and 4 read the same, but
 * `report` still tells them apart in its data.
 */
const REPORTS: typeof STATUS_TEXTS = {
  ...STATUS_TEXTS,
  0: 'Your payment has not arrived yet.',
  1: 'Your payment has arrived.',
  2: 'Your payment has failed.',
  4: 'Your payment has not arrived yet.',
};

/** Returns the result of the member's last order for something. A pending payment doesn't count as a failure. */
function report(received: Received, kind: Order['kind'], item: unknown): Reply {
  const { store, member } = received;
  // `find` takes the first match, so this is the last order only as long as the store puts newer
  // orders first.
  const order = store
    .of(paymentsSeed)
    .orders.find((one) => one.member === member!.id && one.kind === kind && one.item === Number(item));
  if (!order) return refuse('There is nothing to pay.');
  const { status } = order;
  // Status 4 is answered with 1, while the data keeps the 4. Nothing here calls `check`, so asking
  // for a report again doesn't move the payment on.
  return {
    status: status === 4 ? 1 : status,
    message: REPORTS[status],
    data: { ...paymentRecord(received, order), status: String(status) },
  };
}

type Payment = Order & { name: string };
/**
 * Dates are compared as text, newest first. A payment without a date counts as '' and comes last,
 * or first under `old`.
 */
const byDate = (a: Order, b: Order) => (b.created ?? '').localeCompare(a.created ?? '');
const byName = (a: Payment, b: Payment) => a.name.localeCompare(b.name);
const byAmount = (a: Order, b: Order) => Number(b.amount) - Number(a.amount);
const orders: Record<string, (a: Payment, b: Payment) => number> = {
  latest: byDate,
  old: (a, b) => byDate(b, a),
  atoz: byName,
  ztoa: (a, b) => byName(b, a),
  more: byAmount,
  less: (a, b) => byAmount(b, a),
};

/** Returns the payments to a group that members have begun, each with the member's name. */
function paymentsTo({ store }: Received, group: number): Payment[] {
  const members = store.of(membersSeed);
  // Each order is copied before the name is added, so the stored orders stay as they are.
  return store
    .of(paymentsSeed)
    .orders.filter(({ kind, item, isBegun }) => kind === 'group' && item === group && isBegun)
    .map((order) => ({ ...order, name: members.byId(order.member)?.name ?? '' }));
}

/** Returns one row for each payer, with the sum of their payments. */
function sums(payments: Payment[]): Payment[] {
  // The later payment supplies the other fields of the row, such as its date. Payments of 100 and
  // 250.5 by one member give '350.50', and payments with a null member share one row.
  const payers = new Map<number | null, Payment>();
  for (const payment of payments) {
    const sum = Number(payers.get(payment.member)?.amount ?? 0) + Number(payment.amount);
    payers.set(payment.member, { ...payment, amount: sum.toFixed(2) });
  }
  return [...payers.values()];
}

export const handlers: Handlers = {
  payGpaymentAndroidForEvent: orderEvent,
  payGpaymentAndroidForGroup: orderGroup,
  sendPaygPaymentReq(received) {
    const plan = planOf(received.values.plan_id);
    // isTaken stops a second order for the same plan while the first is pending; the next
    // condition stops an order for another plan once one is paid.
    if (!plan || isTaken(received, plan)) return refuse('You can’t choose this plan now.');
    if (planOrders(received).some(({ status }) => status === 1)) return refuse('You have a plan already.');
    return ordered(received, { kind: 'plan', item: plan.id, amount: plan.price }, plan.type);
  },

  sendPaygPaymentResponseForEvent: (received) => report(received, 'event', received.values.event_id),
  sendPaygPaymentResponseForGroup: (received) => report(received, 'group', received.values.site_id),
  sendPaygPaymentResponse: (received) => report(received, 'plan', received.values.plan_id),
  /** Returns the state of a payment, which is also the `status` of the reply. */
  checkPaymentStatus({ store, values }) {
    // Both functions are taken off the store and called on their own, so they must not depend on
    // `this`.
    const { find, check } = store.of(paymentsSeed);
    const order = find(values.order_id);
    if (!order) return refuse('This order is unknown.');
    // This can change the order's status, so it has to run before the status is read.
    check(order);
    const { status } = order;
    return { ...ok({ PaymentStatus: status, OrderPaymentStatusText: STATUS_TEXTS[status] }), status };
  },

  /** Records that the member has paid for an event. To join it, the app sends another request. */
  eventPayment: onEvent((event, { member, values }) => {
    if (isGuest(event, member!.id)) return refuse('You have joined already.');
    if (String(values.payment_status) !== '1') return said(REPORTS[0]);
    event.payments.set(member!.id, {
      payment_on: dayFromNow(0),
      transaction_id: String(values.payment_transaction_id),
      transaction_amount: String(values.amount),
      order_id: String(values.order_id),
    });
    return said('Your payment has been noted.');
  }),

  getSubscriptionPlanList: (received) =>
    ok(
      plans.map((plan) => ({
        pendingStatus: isTaken(received, plan) ? 2 : 0,
        id: plan.id,
        is_active: 1,
        ...planRecord(received, plan),
      })),
    ),
  /** Returns the member's plan. This counts as a check of its payment, since no other request asks for that. */
  getCurrentSubscriptionPlan(received) {
    const { store } = received;
    const orders = planOrders(received);
    // All plan orders are checked before a paid one is looked for, because a check can let a
    // payment arrive. A delayed payment can thus give no plan in one call and the plan in the
    // next.
    for (const order of orders) store.of(paymentsSeed).check(order);
    const paid = orders.find(({ status }) => status === 1);
    const plan = planOf(paid?.item);
    if (!paid || !plan) return refuse('You have no plan yet.', { data: null, isCurrentPlan: 0 });
    const dates = { start_date: dayFromNow(0), end_date: dayFromNow(365) };
    return ok(
      { id: paid.id, subscription_plan_id: plan.id, comments: null, ...dates, ...planRecord(received, plan) },
      { isCurrentPlan: 1 },
    );
  },
  getMembershipPageDetails: ({ lang }) =>
    ok({
      top_description: textIn(lang, 'Members keep the club running: its hall, its library and this app.'),
      premium_benifits: [],
    }),

  /** Returns the payments to a group. Members see their own, the creator sees all. */
  paymentTransactions: onGroup((group, received) => {
    const { member, values } = received;
    // Only a creator's user_id counts; for other members it is ignored. If the creator sends none,
    // this is 0 or NaN, which the filter takes as everybody.
    const wanted = group.creator === member!.id ? Number(values.user_id) : member!.id;
    const payments = paymentsTo(received, group.id).filter((one) => !wanted || one.member === wanted);
    // Sorting comes before paging, so that the pages follow one order. An unknown sortBy gives no
    // comparer; toSorted then finds all rows equal as text and keeps the store's order.
    const { items, ...counts } = page(payments.toSorted(orders[String(values.sortBy)]), values.page);
    const records = items.map((payment) => {
      const payer = received.store.of(membersSeed).byId(payment.member);
      return {
        ...paymentRecord(received, payment),
        status: payment.status,
        status_message: payment.answer,
        user: payer && {
          ...userRecord(received, payer.id),
          email: payer.email,
          phone: payer.phone,
        },
      };
    });
    return ok(records, counts);
  }),

  getGroupPaymentTopDonors(received) {
    const { groupId, type } = received.values;
    const { store, member } = received;
    const group = store.of(groupsSeed).find(groupId, member!);
    if (!group) return refuse('This group is no longer there.');
    const paid = paymentsTo(received, group.id).filter(({ status }) => status === 1);
    // Sums have to be made before sorting and cutting to ten, since a member who paid 100 three
    // times ranks above one who paid 250 once. Recent payments stay single rows, without a limit.
    const shown = type === 'topDonors' ? sums(paid).toSorted(byAmount).slice(0, 10) : paid.toSorted(byDate);
    return ok(
      shown.map(({ amount, created, member: payer }) => ({
        transaction_amount: amount,
        transactionDate: created && dayOf(created),
        user_id: payer,
        user: userRecord(received, payer),
      })),
    );
  },
};
