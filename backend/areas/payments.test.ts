/*
 * Runs the app's payment requests against the test backend, from placing an order to the lists
 * that show it afterwards. The tests that pay place an order, settle it straight in the store as
 * the gateway's page would, and then ask for a report or a check. The sequence matters, since a
 * check can change the state of a payment while a report only reads it. Requests sent through
 * `ask` reject when they are refused, which the refusal cases rely on.
 */
import { beforeEach, expect, test } from 'vitest';
import { Apis } from '@/api/Apis';
import { ask } from '@/api/ask';
import { eventDetails, eventPayment, joinEvent } from '@/api/events';
import {
  checkPaymentStatus,
  getCurrentSubscriptionPlan,
  getGroupPaymentTopDonors,
  getSubscriptionPlanList,
  groupPaymentAdd,
  type PayTransData,
  payGpaymentAndroidForEvent,
  payGpaymentAndroidForGroup,
  paymentDetails,
  paymentTransactions,
  sendPaygPaymentReq,
  sendPaygPaymentResponse,
  sendPaygPaymentResponseForEvent,
  sendPaygPaymentResponseForGroup,
} from '@/api/payments';
import { signInAs, startBackend } from '@/testing/backend';
import { type Outcome, paymentsSeed } from '../data/payments';

const backend = startBackend();
beforeEach(() => signInAs(2));

const order = (amount: string, site_id = '32') => ask(payGpaymentAndroidForGroup, { site_id, amount });
/**
 * Sent through the client rather than `ask`, so that a reply with a status other than 1 comes back
 * to be compared instead of rejecting.
 */
const report = (site_id = '32') => Apis.getApiClient().send(sendPaygPaymentResponseForGroup, { site_id, user_id: '2' });
const check = async (order_id: string) => (await ask(checkPaymentStatus, { order_id })).data.PaymentStatus;
/** Does what the member does on the gateway's page, for the order in its address. */
const settle = (page: string, outcome: Outcome) =>
  backend().store.of(paymentsSeed).settle(new URL(page).searchParams.get('order'), outcome, 'Card');

// The columns are the outcome, the reply's status, the status in its data and the results of two
// checks in a row. 'later' and 'submitted' arrive at the second check, hence '0' then '1', and '4'
// then '1'.
test.each([
  ['paid', 1, '1', ['1', '1']],
  ['declined', 2, '2', ['2', '2']],
  ['later', 0, '0', ['0', '1']],
  ['submitted', 1, '4', ['4', '1']],
] as const)('a payment that is %s is reported and checked as such', async (outcome, status, code, checks) => {
  const { payment_status_up_link, payment_upi_link } = await order('250');
  expect(new URL(payment_upi_link).searchParams.get('pn')).toBe('Craft School Fund');
  settle(payment_status_up_link, outcome);
  const { data, ...reply } = await report();
  expect(reply.status).toBe(status);
  expect(data).toMatchObject({ status: code, transaction_amount: '250' });
  // The awaits in the array run from left to right, so the second check starts after the first has
  // been answered.
  expect([await check(data.order_id), await check(data.order_id)]).toEqual(checks);
});

test('an order that nobody pays stays open, and wrong ones are refused', async () => {
  await order('250');
  const { data } = await report();
  expect([await check(data.order_id), await check(data.order_id), await check(data.order_id)]).toEqual(['0', '0', '0']);
  // Member 2 has ordered nothing for group 6, so there is no order to report on.
  expect(await report('6')).toMatchObject({ status: 0, data: { order_id: '' } });

  await expect(order('49')).rejects.toThrow('doesn’t take this amount');
  await expect(order('-5')).rejects.toThrow('doesn’t take this amount');
  await expect(order('100', '8')).rejects.toThrow('doesn’t collect money');
  await expect(check('1')).rejects.toThrow('This order is unknown.');
  await signInAs(1);
  // Group 6 has no UPI id and thus gets no UPI link. It takes 5000 but not 5001.
  expect((await order('5000', '6')).payment_upi_link).toBe('');
  await expect(order('5001', '6')).rejects.toThrow('doesn’t take this amount');
});

test('whoever has paid for an event joins it once', async () => {
  await signInAs(1);
  // The event costs 250, so an order at another price is refused before anything is paid.
  await expect(ask(payGpaymentAndroidForEvent, { event_id: '2', event_price: '1' })).rejects.toThrow('price');
  settle((await ask(payGpaymentAndroidForEvent, { event_id: '2', event_price: '250' })).payment_status_up_link, 'paid');
  const { data } = await ask(sendPaygPaymentResponseForEvent, { event_id: '2', user_id: '1' });
  const place = { latitude: '0.0', longitude: '0.0' };
  const paid = { event_id: '2', amount: '250', payment_transaction_id: data.payment_transaction_id, ...place };
  await ask(eventPayment, {
    ...paid,
    payment_type: 'upi',
    payment_method: 'online',
    payment_reseponse_code: '1',
    payment_account: '',
    payment_status: '1',
    email: '',
    phone: '',
    order_id: data.order_id,
  });
  // Noting the payment doesn't make the member an attendee; joinEvent does that.
  expect((await ask(eventDetails, { event_id: '2' })).data).toMatchObject({
    userPaymentStatus: true,
    isUserAttendees: false,
  });
  const join = () => ask(joinEvent, { ...paid, status: 'joined', payment_status: 'success' });
  await join();
  expect((await ask(eventDetails, { event_id: '2' })).data.isUserAttendees).toBe(true);
  await expect(join()).rejects.toThrow('You have joined already.');
});

test('a membership begins once its plan is paid', async () => {
  // Gives the pendingStatus of the three plans, where '2' marks one that is taken.
  const taken = async () => (await ask(getSubscriptionPlanList)).data.map(({ pendingStatus }) => pendingStatus);
  expect(await taken()).toEqual(['0', '0', '0']);
  expect(await ask(getCurrentSubscriptionPlan)).toMatchObject({ isCurrentPlan: false, data: { name: '' } });
  const plan = { plan_id: '2', user_id: '2' };
  const { payment_status_up_link } = await ask(sendPaygPaymentReq, { ...plan, membership_type: '1', payment_type: '' });
  settle(payment_status_up_link, 'later');
  // The report only reads the order, so the delayed payment is still at 0 here and the request
  // rejects.
  await expect(ask(sendPaygPaymentResponse, plan)).rejects.toThrow('not arrived yet');
  expect(await taken()).toEqual(['0', '2', '0']);
  // Asking for the current plan also checks its payment. The first call finds it still at 0 and
  // the second finds it paid, so the two calls can't be merged into one.
  expect((await ask(getCurrentSubscriptionPlan)).isCurrentPlan).toBe(false);
  expect(await ask(getCurrentSubscriptionPlan)).toMatchObject({
    isCurrentPlan: true,
    data: { name: 'Gold membership' },
  });
});

async function transactions(sortBy: 'latest' | 'atoz' | 'more' = 'latest', user_id = ''): Promise<PayTransData[]> {
  // Promise.all keeps the order of the pages, whichever is answered first, so the rows stay sorted
  // across them.
  const pages = [1, 2, 3].map((page) => ask(paymentTransactions, { site_id: '32', user_id, sortBy, page }));
  return (await Promise.all(pages)).flatMap(({ data }) => data);
}

test('the creator sees all payments in any order, members their own', async () => {
  // Member 2 asks for the payments of member 1 and still gets their own four.
  expect(await transactions('latest', '1')).toHaveLength(4);
  await signInAs(1);
  const all = await transactions();
  expect(new Set(all.map(({ id }) => id)).size).toBe(23);
  expect(new Set(all.map(({ status }) => status)).size).toBe(5);
  for (const key of ['transaction_amount', 'status_message', 'created_at'] as const) {
    // For each of these fields, one row has no value, and it arrives as ''.
    expect(all.filter((row) => row[key] === '')).toHaveLength(1);
  }
  // Number('') is 0, so the row without an amount belongs at the end.
  expect((await transactions('more')).map((row) => Number(row.transaction_amount))).toEqual(
    all.map((row) => Number(row.transaction_amount)).sort((a, b) => b - a),
  );
  // A payment whose payer isn't found has the name '' and therefore sorts first.
  expect((await transactions('atoz'))[0]!.user).toEqual({ name: '', email: '', phone: '' });

  const donors = async (type: 'topDonors' | 'recentPay') =>
    (await ask(getGroupPaymentTopDonors, { groupId: '32', type })).data;
  const top = (await donors('topDonors')).map((row) => Number(row.transaction_amount));
  expect(top).toEqual(top.toSorted((a, b) => b - a));
  expect(top).toHaveLength(10);
  const recent = await donors('recentPay');
  // The payment without a date comes last, and its missing payer arrives as empty fields.
  expect(recent.at(-1)).toMatchObject({ transactionDate: '', user: { profile_url: '', singlebusiness: { name: '' } } });
});

test('a collection gives back what was sent, its papers to the creator alone', async () => {
  const details = async (site_id: string) => (await ask(paymentDetails, { site_id })).data;
  const shown = { payment_button_name: 'Pay Your Fees', default_payments: ['100', '250', '500', '1000'], status: '1' };
  expect(await details('32')).toMatchObject({ ...shown, authorized_person_aadhar: '', pan_fullurl: '' });
  await signInAs(1);
  const stored = await details('32');
  expect(stored).toMatchObject({ ...shown, maximum_payment_amount: '0.00', account_type: '0' });
  expect(await (await fetch(stored.pan_fullurl)).text()).toMatch(/^%PDF/);

  const paper = new File(['paper'], 'paper.png');
  const papers = { aadhar_frontside: paper, aadhar_backside: paper, pancard: paper, organization_proof: paper };
  // Group 10 gets the fields of group 32 except for those replaced below, so the purpose can be
  // compared afterwards. The suggested amounts go out as objects and come back as plain texts.
  const form = {
    ...stored,
    ...papers,
    site_id: '10',
    default_payments: [{ amount: '20' }, { amount: '30.5' }],
    is_payment_enable: '1',
    is_top_payees_donors: '0',
    is_recent_payees_donors: '1',
  };
  // The refused form differs from the next one only in its UPI id, so nothing else can be the
  // reason.
  await expect(ask(groupPaymentAdd, { ...form, upiid: 'asha' })).rejects.toThrow('Please check the UPI id.');
  await ask(groupPaymentAdd, form);
  const saved = await details('10');
  expect(saved).toMatchObject({ status: '0', purpose: stored.purpose, default_payments: ['20', '30.5'] });
  expect(await (await fetch(saved.organization_proof_fullurl)).text()).toBe('paper');
});
