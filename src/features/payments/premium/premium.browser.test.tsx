import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { globals } from '@/core/globals';
import { messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { payByUpi } from '@/platform/upi';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { signInNext } from '@/testing/nextMember';
import { button } from '@/testing/openPage';
import { holdReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { paymentsSeed } from '../../../../backend/data/payments';
import { PremiumMember } from '..';

vi.mock('@/platform/upi', { spy: true });

const backend = startBackend();

async function openPlans(business_name: string): Promise<void> {
  await Pref.setString(Pref.businessName, business_name);
  await Pref.setString(Pref.businessApproved, '1');
  await Pref.setString(Pref.userData, JSON.stringify({ id: 1, membership_type: 'Gold', business_name }));
  rootStack.open('page', <PremiumMember />);
  await button('SHOW PREMIUM PLANS').click();
  await expect.element(page.getByText('₹ 1000')).toBeVisible();
}

beforeEach(async () => {
  forgetMember();
  await Pref.setString(Pref.unsettledPayments, '');
  await signInAs(1);
  messages.set([]);
  globals.isEnableUpi = true;
  rootStack.reset(<p>Home</p>);
  await showStack();
});

test('a plan is paid once, at its price, even if the first report is lost', async () => {
  await openPlans('Patel Handlooms');
  vi.mocked(payByUpi).mockImplementationOnce(async () => {
    const { settle, orders } = backend().store.of(paymentsSeed);
    settle(orders[0]!.id, 'submitted', 'UPI');
    return 'noResponse';
  });
  await button('Choose this plan').nth(1).click();
  await button('Pay using UPI').click();
  await expect.element(button('Sample Pay')).toBeVisible();
  backend().trouble('payg_payment_android_reponse', { status: 500 });
  await button('Sample Pay').click();
  expect(vi.mocked(payByUpi).mock.lastCall![1]).toMatchObject({ payee: 'club@sample', amount: '1000' });

  await button('Check again').click();
  await expect.element(page.getByText('Thank you for supporting the club')).toBeVisible();
  expect(sent('payg_payment_android')).toHaveLength(1);
  const reports = sent('payg_payment_android_reponse').map(({ values }) => values);
  expect(reports.filter(({ plan_id }) => plan_id === '2')).toEqual([{ user_id: 1, plan_id: '2' }]);

  rootStack.back();
  await expect.element(page.getByText('Gold membership - ₹ 1000')).toBeVisible();
  await expect.element(button('SHOW PREMIUM PLANS')).not.toBeInTheDocument();
});

test('nothing is on offer while a plan may have been paid, and who hasn’t paid can go on though nobody tells', async () => {
  await openPlans('Patel Handlooms');
  vi.mocked(payByUpi).mockResolvedValueOnce('noResponse');
  await button('Choose this plan').first().click();
  await button('Pay using UPI').click();
  await button('Sample Pay').click();
  await expect.element(page.getByText('Your payment has not arrived yet.')).toBeVisible();
  expect(button('Choose this plan').query()).toBeNull();
  rootStack.back();
  backend().trouble('payg_payment_android_reponse', { status: 500 });
  await button('SHOW PREMIUM PLANS').click();
  await expect.element(button('Check again')).toBeVisible();
  backend().trouble('payg_payment_android_reponse', { status: 500 });
  await button('I haven’t paid yet').click();
  await expect.element(button('Choose this plan').first()).toBeVisible();
});

test('whoever has cancelled a payment that gets under way all the same is asked before they pay for another plan', async () => {
  await openPlans('Patel Handlooms');
  vi.mocked(payByUpi).mockResolvedValueOnce('noResponse');
  await button('Choose this plan').nth(1).click();
  await button('Pay using UPI').click();
  await button('Sample Pay').click();
  await button('I haven’t paid yet').click();
  await expect.element(button('Choose this plan').first()).toBeVisible();
  const { settle, orders } = backend().store.of(paymentsSeed);
  settle(orders[0]!.id, 'submitted', 'UPI');
  // The payment stays pending for several checks.
  orders[0]!.checks = -5;
  await button('Choose this plan').first().click();
  await button('Pay using UPI').click();
  await expect.element(page.getByText('Another payment, of ₹ 1000.00, may be under way.')).toBeVisible();
  expect(sent('payg_payment_android')).toHaveLength(1);
  await button('Pay now').click();
  await expect.element(button('Sample Pay')).toBeVisible();
});

test('the next member isn’t told what came of the last one’s payment', async () => {
  await openPlans('Patel Handlooms');
  vi.mocked(payByUpi).mockResolvedValueOnce('noResponse');
  await button('Choose this plan').first().click();
  await button('Pay using UPI').click();
  await expect.element(button('Sample Pay')).toBeVisible();
  const before = sent('payg_payment_android_reponse').length;
  const report = holdReply('/payg_payment_android_reponse');
  await button('Sample Pay').click();
  await expect.poll(() => sent('payg_payment_android_reponse')).toHaveLength(before + 1);
  await signInNext(2);
  const asked = backend().received.length;
  await report();
  expect([messages.value, backend().received.length]).toEqual([[], asked]);
});

test('the gateway’s window opens in the tap, before its address is known, and goes again with a refusal', async () => {
  await openPlans('Patel Handlooms');
  const windows: Window[] = [];
  const open = window.open.bind(window);
  vi.spyOn(window, 'open').mockImplementation((...details) => {
    windows.push(open(...details)!);
    return windows.at(-1)!;
  });
  const payByOther = async (count: number) => {
    const reply = holdReply('/payg_payment_android');
    await button('Choose this plan').first().click();
    await button('Pay using other').click();
    await expect.poll(() => windows.length).toBe(count);
    const shown = windows[count - 1]!;
    expect([shown.opener, shown.location.href, shown.document.title]).toEqual([null, 'about:blank', 'Loading']);
    await reply();
    return shown;
  };
  backend().trouble('payg_payment_android', { body: { status: 0, message: 'The gateway rests.' } });
  const refused = await payByOther(1);
  await expect.poll(() => messages.value.map(({ text }) => text)).toEqual(['The gateway rests.']);
  expect(refused.closed).toBe(true);

  const opened = await payByOther(2);
  await expect.element(page.getByText('Please pay in the window that has opened.')).toBeVisible();
  // The gateway's page belongs to another site, so its address can't be read. That shows that it is open.
  const isLed = () => {
    try {
      return !opened.location.href;
    } catch {
      return !opened.closed;
    }
  };
  await expect.poll(isLed).toBe(true);
  expect(windows).toHaveLength(2);
  opened.close();
});

test('a payment for another plan that is under way on another phone is told first, and two that arrive are told after', async () => {
  await openPlans('Patel Handlooms');
  const { order, settle, orders } = backend().store.of(paymentsSeed);
  const { id } = order({ kind: 'plan', item: 2, member: 1, amount: '1000' });
  settle(id, 'submitted', 'UPI');
  orders[0]!.checks = -5;
  rootStack.back();
  await button('SHOW PREMIUM PLANS').click();
  await expect.element(button('Already applied').nth(1)).toBeVisible();
  vi.mocked(payByUpi).mockResolvedValueOnce('noResponse');
  await button('Choose this plan').first().click();
  await button('Pay using UPI').click();
  await expect.element(page.getByText('Another payment, of ₹ 1000.00, may be under way.')).toBeVisible();
  await button('Pay now').click();
  await button('Sample Pay').click();
  settle(orders[0]!.id, 'paid', 'UPI');
  const later = order({ kind: 'plan', item: 2, member: 1, amount: '1000' });
  settle(later.id, 'paid', 'UPI');
  rootStack.reset(<PremiumMember />);
  await expect.element(page.getByText('You may have paid for another plan, too.')).toBeVisible();
});

test('a plan that was paid on another device isn’t paid again, and takes the place of those on offer', async () => {
  await openPlans('Patel Handlooms');
  const { order, settle } = backend().store.of(paymentsSeed);
  settle(order({ kind: 'plan', item: 2, member: 1, amount: '1000' }).id, 'paid', 'UPI');
  await button('Choose this plan').first().click();
  await button('Pay using UPI').click();
  await expect.element(page.getByText('Thank you for supporting the club')).toBeVisible();
});

test('members without a business are asked to register one first', async () => {
  await openPlans('');
  await button('Choose this plan').first().click();
  await expect.element(button('Register')).toBeVisible();
  expect(sent('payg_payment_android')).toEqual([]);
});
