import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { doubtRefresh } from '@/api/sendChange';
import { MyApp } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { download } from '@/platform/download';
import { openPayPage, type PayPageEnd } from '@/platform/payPage';
import { payByUpi, type UpiResponse } from '@/platform/upi';
import { signInAs, startBackend } from '@/testing/backend';
import { signInNext } from '@/testing/nextMember';
import { button, toldText } from '@/testing/openPage';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { eventsSeed } from '../../../backend/data/events';
import { type Outcome, paymentsSeed } from '../../../backend/data/payments';
import { RecurringPayScreen } from '../collections';
import { PaymentSelection, TransactionReciept } from '.';
import { extraPayments, joinPaidEvents, registerIfPaid } from './shared';

// The receipt shows pictures of the app, which can't be loaded here.
vi.mock('@/components/codes/capture', () => ({ capture: async () => new File([], 'picture.png') }));
vi.mock('@/platform/download', { spy: true });
vi.mock('@/platform/upi', { spy: true });
vi.mock('@/platform/payPage', { spy: true });

const backend = startBackend();
const sees = (text: string) => expect.element(page.getByText(text)).toBeVisible();
/** Returns the requests after the last order, without the one that asks for its number. */
const sent = () => {
  const operations = backend().received.map(({ operation }) => operation);
  const order = operations.findLastIndex((operation) => operation.startsWith('payGpayment'));
  return operations.slice(order + 2).filter((name) => /Response|eventPayment|joinEvent|checkPayment/.test(name));
};
const orders = () => backend().received.filter(({ path }) => path === 'payg_payment_android').length;
const newestOrder = () => backend().store.of(paymentsSeed).orders[0]!;
const settle = (outcome: Outcome) => backend().store.of(paymentsSeed).settle(newestOrder().id, outcome, 'UPI');

/** Plays a UPI app that returns this status. `outcome` is what the back end then knows of the payment. */
function payInApp(status: UpiResponse['status'], outcome: Outcome): void {
  vi.mocked(payByUpi).mockImplementationOnce(async () => {
    settle(outcome);
    return { status, transactionId: '', responseCode: '', referenceId: '', approvalNo: '' };
  });
}

/** Plays the gateway's page. The returned function closes it, and says how it ended. */
function playGateway(): (how: PayPageEnd) => void {
  let resolve = (_how: PayPageEnd) => {};
  const ended = new Promise<PayPageEnd>((settled) => {
    resolve = settled;
  });
  vi.mocked(openPayPage).mockReturnValueOnce({ ended, focus: () => {}, close: () => resolve('closed') });
  return resolve;
}

function openCheckout(type: 'event' | 'group', amount = '250'): void {
  const id = type === 'event' ? '2' : '32';
  rootStack.open('page', <PaymentSelection type={type} id={id} amount={amount} title="Fees" description="" />);
}

async function open(type: 'event' | 'group'): Promise<void> {
  openCheckout(type);
  await expect.element(button('Sample Pay')).toBeVisible();
}

beforeEach(async () => {
  forgetMember();
  MyApp.hideMessage();
  await signInAs(2);
  await Pref.setString(Pref.unsettledPayments, '');
  await Pref.setString(Pref.userId, '2');
  await Pref.setString(Pref.userData, JSON.stringify({ id: 2, name: 'Rohan Mehta', email: 'rohan@example.com' }));
  // The sample data has a pending payment of theirs for group 32, which would be shown first.
  settle('paid');
  rootStack.reset(<p>Home</p>);
  await showStack();
});

test('the amount is paid in an app and reported once, and the checkout is never seen again', async () => {
  await open('group');
  payInApp('success', 'paid');
  await button('Sample Pay').click();
  await sees('Payment Successful');
  await expect.element(page.getByRole('heading', { name: 'Payment Successful' })).toHaveFocus();
  expect(vi.mocked(payByUpi).mock.lastCall![1]).toMatchObject({ payee: 'craftschool@sample', amount: '250' });
  await sees('250.00');
  expect(sent()).toEqual(['sendPaygPaymentResponseForGroup']);
  rootStack.back();
  await sees('Home');
  await expect.poll(() => rootStack.present.length).toBe(1);
});

test('who has paid comes back to the group, and not to the amount', async () => {
  rootStack.open('page', <RecurringPayScreen groupId="32" groupName="Craft School Fund" />);
  await button('₹ 250').click();
  await button('Pay 250 ₹').click();
  payInApp('success', 'paid');
  await button('Sample Pay').click();
  await sees('Payment Successful');
  rootStack.back();
  await expect.poll(() => rootStack.present.length).toBe(1);
});

test('a payment that the bank declines after all shows as failed', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  await open('group');
  payInApp('submitted', 'submitted');
  await button('Sample Pay').click();
  await sees('Your payment is under processing');
  settle('declined');
  await vi.advanceTimersByTimeAsync(10_000);
  await sees('Your payment is failed');
});

test('who comes back to the app sees at once that a payment has failed, and isn’t told again', async () => {
  await open('event');
  payInApp('submitted', 'submitted');
  await button('Sample Pay').click();
  await sees('Your payment is under processing');
  settle('declined');
  document.dispatchEvent(new Event('visibilitychange'));
  await sees('Your payment is failed');
  rootStack.back();
  expect(await registerIfPaid({ id: '2', amount: '250' })).toBe(null);
});

test('a payment that failed for sure isn’t reported, and can be tried again', async () => {
  await open('group');
  payInApp('failure', 'declined');
  await button('Sample Pay').click();
  await expect.poll(() => vi.mocked(payByUpi).mock.results.length).toBeGreaterThan(0);
  await expect.element(button('Sample Pay')).toBeVisible();
  expect(sent()).toEqual([]);
});

/** Makes the next questions for what has become of a payment fail. */
function refuseToTell(trouble: Parameters<ReturnType<typeof backend>['trouble']>[1]): void {
  for (const path of ['payg_payment_android_reponse', 'checkPaymentStatus']) backend().trouble(path, trouble);
}

test('nobody pays twice because it isn’t known what became of a payment', async () => {
  await open('group');
  payInApp('submitted', 'paid');
  refuseToTell({ status: 500 });
  await button('Sample Pay').click();
  await expect.element(button('Check again')).toBeVisible();
  await expect.element(button('PAY')).not.toBeInTheDocument();
  expect(toldText()).not.toContain('try again');
  // A member can also leave instead of asking again. Later they find what has become of the payment, and can pay once
  // more.
  rootStack.back();
  refuseToTell({ status: 500 });
  openCheckout('group');
  await sees('We don’t know yet whether your payment has arrived');
  await button('Check again').click();
  await sees('Payment Successful');
  expect(orders()).toBe(1);
  await button('Pay 250 ₹').click();
  await expect.element(button('PAY')).toBeVisible();
  rootStack.back();
  openCheckout('group');
  await expect.element(button('PAY')).toBeVisible();
});

test('an answer that tells nothing of a payment leaves it to the member whether to pay again', async () => {
  await open('group');
  payInApp('submitted', 'submitted');
  refuseToTell({ body: { status: 0, message: 'Not now' } });
  await button('Sample Pay').click();
  await sees('Not now');
  await button('I haven’t paid yet').click();
  await expect.element(button('PAY')).toBeVisible();
  expect(orders()).toBe(2);
});

test('a payment to a group that awaits the bank is shown as an earlier one, and another can be made', async () => {
  await open('group');
  payInApp('submitted', 'submitted');
  await button('Sample Pay').click();
  await sees('Your payment is under processing');
  expect(button('Pay 250 ₹').query()).toBeNull();
  rootStack.back();
  openCheckout('group');
  await sees('You have made this payment of ₹ 250.00 before.');
  expect(orders()).toBe(1);
  await button('Pay 250 ₹').click();
  payInApp('success', 'paid');
  await button('Sample Pay').click();
  await sees('Payment Successful');
  expect(page.getByText('You have made this payment').query()).toBeNull();
  // The first payment has arrived meanwhile.
  rootStack.back();
  openCheckout('group', '1000');
  await sees('This is an earlier payment of ₹ 250.00. The ₹ 1000.00');
  await sees('Payment Successful');
  expect(orders()).toBe(2);
});

test('a payment is found by its own number, whatever another phone has ordered since, and told as it was paid', async () => {
  await open('event');
  const { id } = newestOrder();
  payInApp('submitted', 'later');
  const { order, settle: settleOne } = backend().store.of(paymentsSeed);
  order({ kind: 'event', item: 2, member: 2, amount: '400' });
  await button('Sample Pay').click();
  await sees('Your payment is under processing');
  settleOne(id, 'paid', 'UPI');
  expect(await registerIfPaid({ id: '2', amount: '400' })).toBe('paid');
  expect(backend().received.at(-1)!.values).toMatchObject({ amount: '250', payment_transaction_id: `T${id}` });
});

test('what is under way on another phone is told before anything is ordered here', async () => {
  const { order } = backend().store.of(paymentsSeed);
  order({ kind: 'event', item: 2, member: 2, amount: '250' });
  settle('later');
  openCheckout('event');
  await sees('Your payment is under processing');
  expect(orders()).toBe(0);
});

test('who may be paying on another phone can wait for that, or pay here; who has only looked here reads nothing', async () => {
  backend().store.of(paymentsSeed).order({ kind: 'event', item: 2, member: 2, amount: '250' });
  openCheckout('event');
  await sees('Another payment, of ₹ 250.00, may be under way.');
  await button('Pay now').click();
  await expect.element(button('PAY')).toBeVisible();
  rootStack.back();
  openCheckout('event');
  await expect.element(button('PAY')).toBeVisible();
});

test('where the back end names no order that nobody has paid yet, one can be paid all the same, and is found after', async () => {
  const { order, settle: settleOne } = backend().store.of(paymentsSeed);
  const old = order({ kind: 'group', item: 32, member: 2, amount: '75' });
  settleOne(old.id, 'paid', 'UPI');
  const report = { order_id: String(old.id), status: '1', transaction_amount: '75', payment_method: 'UPI' };
  const trouble = { body: { status: 1, message: 'Paid', data: report } };
  for (let question = 0; question < 2; question++) backend().trouble('payg_payment_android_reponse', trouble);
  await open('group');
  payInApp('success', 'paid');
  await button('Sample Pay').click();
  await sees('Payment Successful');
  await sees('250.00');
});

test('a payment that an earlier version has noted without its number is still found', async () => {
  await Pref.setString(Pref.unsettledPayments, JSON.stringify(['2 event 2']));
  backend().store.of(paymentsSeed).order({ kind: 'event', item: 2, member: 2, amount: '250' });
  settle('paid');
  expect(await registerIfPaid({ id: '2', amount: '300' })).toBe('paid');
  expect(backend().received.at(-1)!.values).toMatchObject({ amount: '250' });
  expect(await registerIfPaid({ id: '2', amount: '300' })).toBe(null);
});

test('who has paid is registered once, though the connection broke off, and nothing is ordered anew', async () => {
  await open('event');
  payInApp('success', 'paid');
  const bringBack = loseReply('/joinEvent', { goesDown: true });
  await button('Sample Pay').click();
  await sees('Payment Successful');
  bringBack();
  expect(await registerIfPaid({ id: '2', amount: '250' })).toBe('paid');
  expect(await registerIfPaid({ id: '2', amount: '250' })).toBe(null);
  expect(sent().filter((operation) => operation === 'joinEvent')).toHaveLength(1);
  expect(orders()).toBe(1);
});

/** Pays, but holds back the reply that tells what has become of the payment. The returned function lets it through. */
async function payUnanswered(type: Parameters<typeof open>[0]) {
  await open(type);
  payInApp('success', 'paid');
  const report = holdReply('/payg_payment_android_reponse');
  await button('Sample Pay').click();
  await expect.poll(sent).toHaveLength(1);
  return report;
}

test('the next member isn’t registered for what the last one has paid, who finds it when they are back', async () => {
  const report = await payUnanswered('event');

  await signInNext(1);
  await Pref.setString(Pref.userId, '1');
  rootStack.reset(<p>Their home</p>);
  await report();
  expect(sent()).toHaveLength(1);
  expect(await registerIfPaid({ id: '2', amount: '250' })).toBe(null);
  expect([toldText(), rootStack.present.length]).toEqual(['', 1]);

  await signInNext(2);
  await Pref.setString(Pref.userId, '2');
  expect(await registerIfPaid({ id: '2', amount: '250' })).toBe('paid');
});

test('who doesn’t wait to hear what became of a payment hears it before they can make another', async () => {
  const report = await payUnanswered('group');
  rootStack.back();
  await report();
  openCheckout('group');
  await sees('Payment Successful');
  expect(orders()).toBe(1);
});

test('whose session ends meanwhile sees what became of their payment once they are back', async () => {
  const report = await payUnanswered('group');
  rootStack.cover(<p>Sign in</p>);
  await report();
  expect(rootStack.top!.isCover).toBe(true);
  rootStack.uncover();
  await sees('Payment Successful');
});

test('nobody who goes on without an answer pays twice: the payment is asked for again before the next one', async () => {
  vi.mocked(payByUpi).mockClear();
  await open('group');
  payInApp('success', 'paid');
  backend().trouble('payg_payment_android_reponse', { status: 500 });
  backend().trouble('checkPaymentStatus', { status: 500 });
  await button('Sample Pay').click();
  await expect.element(button('I haven’t paid yet')).toBeVisible();
  backend().trouble('payg_payment_android_reponse', { status: 500 });
  backend().trouble('checkPaymentStatus', { status: 500 });
  await button('I haven’t paid yet').click();
  await button('Sample Pay').click();
  await sees('Payment Successful');
  expect(payByUpi).toHaveBeenCalledTimes(1);
});

test('who has paid for an event and closed the app is joined, and told so, when it starts again', async () => {
  await open('event');
  playGateway();
  await button('PAY').click();
  await expect.element(button('Open the payment page')).toBeVisible();
  rootStack.reset(<p>Home</p>);
  settle('paid');
  await joinPaidEvents();
  expect(toldText()).toContain('You have joined “');
  expect(sent().at(-1)).toBe('joinEvent');
  MyApp.hideMessage();
  await joinPaidEvents();
  expect(toldText()).toBe('');
});

test('nobody joins an event after its end, though their money arrives', async () => {
  await open('event');
  playGateway();
  await button('PAY').click();
  await expect.element(button('Open the payment page')).toBeVisible();
  rootStack.reset(<p>Home</p>);
  const past = { start_date: '2020-01-05', end_date: '2020-01-05' };
  Object.assign(backend().store.of(eventsSeed).find(2)!.fields, past);
  newestOrder().created = '2020-01-02T10:00:00';
  settle('paid');
  await joinPaidEvents();
  expect(toldText()).toContain('too late to join');
  expect(sent()).not.toContain('joinEvent');
});

test('who comes back from paying reads the outcome on the checkout alone, and is joined once', async () => {
  await open('event');
  const leaveGateway = playGateway();
  await button('PAY').click();
  await expect.element(button('Open the payment page')).toBeVisible();
  settle('paid');
  await joinPaidEvents();
  expect(sent()).toEqual([]);
  leaveGateway('reached');
  await sees('Payment Successful');
  await joinPaidEvents();
  expect(sent().filter((operation) => operation === 'joinEvent')).toHaveLength(1);
  expect(toldText()).toBe('');
});

test('who has joined with a payment on another phone reads that this one’s is too much, not that it came too late', async () => {
  const { order, settle: settleOne } = backend().store.of(paymentsSeed);
  const first = order({ kind: 'event', item: 2, member: 2, amount: '250' });
  openCheckout('event');
  await button('Pay now').click();
  playGateway();
  await button('PAY').click();
  await expect.element(button('Open the payment page')).toBeVisible();
  rootStack.reset(<p>Home</p>);
  settleOne(first.id, 'paid', 'UPI');
  settle('paid');
  backend().store.of(eventsSeed).find(2)!.guests.push({ member: 2, joined: '2026-01-01', attendance: 0 });
  expect(await registerIfPaid({ id: '2', amount: '250' })).toBe('paid');
  expect(sent().at(-1)).toBe('joinEvent');
  expect(await extraPayments({ id: '2', amount: '250' })).toMatchObject([{ order_id: String(newestOrder().id) }]);
});

test('a payment for an event that hasn’t arrived is asked for before another can be made', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  await open('event');
  payInApp('submitted', 'submitted');
  await button('Sample Pay').click();
  await sees('Your payment is under processing');
  rootStack.back();
  openCheckout('event');
  await expect.poll(sent).toHaveLength(4);
  await sees('Your payment is under processing');
  expect(orders()).toBe(1);
  await vi.advanceTimersByTimeAsync(10_000);
  await button('I haven’t paid yet').click();
  await expect.element(button('PAY')).toBeVisible();
  expect(orders()).toBe(2);
});

test('an event is joined once its late payment has arrived, and checks rest while the page is covered', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  await open('event');
  const leaveGateway = playGateway();
  await button('PAY').click();
  settle('later');
  leaveGateway('reached');
  await sees('Your payment is under processing');
  await expect.poll(sent).toEqual(['sendPaygPaymentResponseForEvent', 'eventPayment']);

  rootStack.open('page', <p>Above</p>);
  await sees('Above');
  await vi.advanceTimersByTimeAsync(30_000);
  expect(sent()).toHaveLength(2);
  rootStack.back();

  // The next pause only begins after a check, so the time is moved on step by step.
  const paid = async () => {
    await vi.advanceTimersByTimeAsync(10_000);
    return page.getByText('Payment Successful').query();
  };
  await expect.poll(paid).not.toBeNull();
  expect(sent().slice(2)).toEqual(['checkPaymentStatus', 'checkPaymentStatus', 'eventPayment', 'joinEvent']);
  const { values } = backend().received.at(-1)!;
  expect(values).toMatchObject({ event_id: '2', amount: '250', payment_transaction_id: `T${newestOrder().id}` });
});

test('a payment shows as paid even if the event can’t be joined, which is made up for without another one', async () => {
  await open('event');
  payInApp('success', 'paid');
  backend().trouble('eventPayment', { status: 500 });
  backend().trouble('joinEvent', { status: 500 });
  await button('Sample Pay').click();
  await sees('Payment Successful');
  expect(await registerIfPaid({ id: '2', amount: '250' })).toBe('paid');
  expect(sent().slice(-2)).toEqual(['eventPayment', 'joinEvent']);
  expect(await registerIfPaid({ id: '2', amount: '250' })).toBe(null);
});

test('who has paid for an event that has filled up meanwhile reads so beside the payment', async () => {
  await open('event');
  payInApp('success', 'paid');
  backend().trouble('joinEvent', { body: { status: 0, message: 'This event is full.' } });
  await button('Sample Pay').click();
  await sees('Payment Successful');
  await sees('This event is full. You have paid for this event, but haven’t joined it.');
});

test('a payment that another phone makes at the same time is told on both', async () => {
  const { order } = backend().store.of(paymentsSeed);
  const orderElsewhere = () => String(order({ kind: 'event', item: 2, member: 2, amount: '250' }).id);
  const first = orderElsewhere();
  openCheckout('event');
  await button('Pay now').click();
  payInApp('success', 'paid');
  await button('Sample Pay').click();
  await sees('Payment Successful');
  const extra = async () => (await extraPayments({ id: '2', amount: '250' })).map(({ order_id }) => order_id);
  expect(await extra()).toEqual([]);
  backend().store.of(paymentsSeed).settle(Number(first), 'paid', 'UPI');
  expect(await extra()).toEqual([first]);
  const atNewPrice = await extraPayments({ id: '2', amount: '300' });
  expect(atNewPrice[0]!.transaction_amount).toBe('250');
  const last = orderElsewhere();
  settle('paid');
  expect(await extra()).toEqual([first, last]);
});

test('who has paid isn’t kept waiting for one answer after the other where none comes', async () => {
  await open('event');
  payInApp('success', 'paid');
  backend().trouble('eventPayment', { delay: 60_000 });
  vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => {
    const patience = new AbortController();
    setTimeout(() => patience.abort(), 3000);
    return patience.signal;
  });
  await button('Sample Pay').click();
  await sees('Payment Successful');
  vi.mocked(AbortSignal.timeout).mockRestore();
  expect(sent()).not.toContain('joinEvent');
  expect(await registerIfPaid({ id: '2', amount: '250' })).toBe('paid');
});

test('a receipt is named after its order, and kept once, whether it is shared or downloaded', async () => {
  const transaction = {
    pay_date: '05-Jan-2024',
    order_id: '7',
    amount: '12.5',
    pay_method: 'UPI',
    name: 'Rohan Mehta',
  };
  const shared: unknown[] = [];
  const downloaded: string[] = [];
  vi.mocked(download).mockImplementation(({ name }) => void downloaded.push(name));
  Object.assign(navigator, {
    canShare: () => true,
    share: async ({ files }: ShareData) => shared.push(files![0]!.name),
  });
  rootStack.open('page', <TransactionReciept transaction={transaction} />);
  await sees('12.50');
  const share = async () => {
    await button('Share').click();
    return shared;
  };
  // The second tap of a double tap doesn't count, so this taps until two are through.
  await expect.poll(share).toEqual(['receipt7.png', 'receipt7.png']);
  expect(downloaded).toEqual(['receipt7.png']);
  await button('Download').click();
  await expect.poll(toldText).toContain('Already downloaded file');

  rootStack.open('page', <TransactionReciept transaction={{ ...transaction, order_id: '8' }} />);
  await button('Download').last().click();
  await expect.poll(toldText).toContain('Photo saved to this device');
  expect(downloaded).toEqual(['receipt7.png', 'receipt8.png']);
});

test('closing the gateway’s page is no payment, and neither is a success page', async () => {
  await open('group');
  const leaveGateway = playGateway();
  await button('PAY').click();
  leaveGateway('closed');
  await sees('Are you sure you want cancel this payment ?');
  await button('Continue').click();
  expect(sent()).toEqual([]);

  settle('declined');
  const leaveAgain = playGateway();
  await button('Open the payment page').click();
  leaveAgain('reached');
  await sees('Your payment is failed');
  expect(sent()).toEqual(['sendPaygPaymentResponseForGroup']);
});

test('who has paid and closed the gateway’s page finds out without opening it again', async () => {
  await open('group');
  const leaveGateway = playGateway();
  await button('PAY').click();
  settle('paid');
  leaveGateway('closed');
  await button('Continue').click();
  await button('Check Status').click();
  await sees('Payment Successful');
});

test('who leaves the gateway’s page can pay anew, unless the money has left all the same', async () => {
  await open('event');
  const leaveGateway = playGateway();
  await button('PAY').click();
  leaveGateway('left');
  await sees('Payment cancelled');
  rootStack.back();
  const { id } = newestOrder();
  openCheckout('event');
  await expect.element(button('PAY')).toBeVisible();
  expect(orders()).toBe(2);
  rootStack.back();
  backend().store.of(paymentsSeed).settle(id, 'paid', 'UPI');
  openCheckout('event');
  await sees('Payment Successful');
  expect(sent().at(-1)).toBe('joinEvent');
});

test('whoever pays anew while the cancelled payment has arrived sees that instead', async () => {
  await open('event');
  const leaveGateway = playGateway();
  await button('PAY').click();
  await expect.element(button('Open the payment page')).toBeVisible();
  leaveGateway('left');
  await sees('Payment cancelled');
  settle('paid');
  await button('Pay 250 ₹').click();
  await sees('Payment Successful');
  expect(orders()).toBe(1);
});

test('what a cancelled payment brings in later takes the place of the next one, and both are told if both arrive', async () => {
  await open('event');
  const leaveGateway = playGateway();
  await button('PAY').click();
  await expect.element(button('Open the payment page')).toBeVisible();
  leaveGateway('left');
  await sees('Payment cancelled');
  const { id: first } = newestOrder();
  const { settle: settleOne } = backend().store.of(paymentsSeed);
  // No money has arrived, so a new order can be made.
  await button('Pay 250 ₹').click();
  await expect.element(button('PAY')).toBeVisible();
  const leaveSecond = playGateway();
  await button('PAY').click();
  await expect.element(button('Open the payment page')).toBeVisible();
  settleOne(first, 'paid', 'UPI');
  leaveSecond('left');
  await sees('Payment Successful');
  expect(await extraPayments({ id: '2', amount: '250' })).toEqual([]);
  settle('paid');
  expect(await extraPayments({ id: '2', amount: '250' })).toMatchObject([{ order_id: String(newestOrder().id) }]);
});

test('what the reply’s own status says counts only where the payment’s is missing', async () => {
  await open('group');
  payInApp('success', 'later');
  const data = { order_id: '7', status: '0', transaction_amount: 'x' };
  backend().trouble('payg_payment_android_reponse', { body: { status: 1, message: 'Done', data } });
  await button('Sample Pay').click();
  await sees('Your payment is under processing');
  await expect.element(button('Share Payment Receipt')).not.toBeInTheDocument();
});

test('a refused order says why, and nothing is ordered anew before the member wants it', async () => {
  backend().trouble('payg_payment_android', { body: { status: 0, message: 'The gateway rests.' } });
  openCheckout('group');
  await sees('The gateway rests.');
  // This order comes without a link to pay with.
  backend().trouble('payg_payment_android', { body: { status: 1, message: 'Success', payment_status_up_link: 7 } });
  const before = doubtRefresh.value;
  await button('Retry').click();
  await expect.poll(() => doubtRefresh.value).toBeGreaterThan(before);
  await button('Retry').click();
  await expect.element(button('PAY')).toBeVisible();
  expect(orders()).toBe(1);
});
