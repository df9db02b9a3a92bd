import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getSite } from '@/api/groups';
import { paymentDetails } from '@/api/payments';
import { MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { chooseFile } from '@/platform/photos';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { button, toldText } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { groupsSeed } from '../../../backend/data/groups';
import { paymentsSeed } from '../../../backend/data/payments';
import { ViewGroup } from '../group-page';
import { AddGeneralDetails, PaymentCollectionScreen, RecurringPayScreen } from '.';

vi.mock('@/platform/photos', { spy: true });

const ASHA = 1;
const ROHAN = 2;

const backend = startBackend();
const field = (name: string) => page.getByRole('textbox', { name, exact: true });

const openSetup = (groupId: string, hasCollection = true) =>
  rootStack.open('page', <AddGeneralDetails groupId={groupId} hasCollection={hasCollection} />, {
    callback: (result) => results.push(result),
  });
const results: unknown[] = [];

beforeEach(async () => {
  MyApp.hideMessage();
  results.length = 0;
  await signInAs(ASHA);
  rootStack.reset(<p>The group</p>);
  await showStack();
});

test('both ways to pay share one request and keep their own amounts, which reach the checkout within the bounds', async () => {
  await signInAs(ROHAN);
  // An order under way would show in place of the ways to pay.
  const { orders, settle } = backend().store.of(paymentsSeed);
  settle(orders[0]!.id, 'paid', 'UPI');
  rootStack.open('page', <RecurringPayScreen groupId="32" groupName="Craft School Fund" />);
  await button('₹ 250').click();
  await page.getByRole('tab', { name: 'Pay Frequently' }).click();
  await expect.element(button('Pay ₹')).toBeVisible();
  await field('Custom amount').fill('49.99');
  await button('Pay 49.99 ₹').click();
  await expect.element(page.getByText('Please enter amount between 50.00 & 10000000.00')).toBeVisible();
  await page.getByRole('combobox', { name: 'Select Frequency' }).selectOptions('Half Quarterly');
  await page.getByRole('radio', { name: 'Enter number of half years' }).click();
  await field('Enter Number').fill('3');

  await page.getByRole('tab', { name: 'Pay Once' }).click();
  await button('Pay 250 ₹').click();
  await expect.poll(() => sent('payg_payment_android')).toHaveLength(1);
  expect(sent('payg_payment_android')[0]!.values).toMatchObject({ site_id: '32', amount: '250' });
  expect(sent('paymentDetails')).toHaveLength(1);
});

test('a payment counts as paid when the gateway says so, and not because it answered', async () => {
  rootStack.open(
    'page',
    <PaymentCollectionScreen isCreator groupId="32" shown={{ recentPay: false, topDonors: false }} />,
  );
  const newest = page.getByRole('article').first();
  await newest.getByRole('button', { name: 'Details' }).click();
  for (const [PaymentStatus, text] of [
    [0, 'Still waiting'],
    [1, 'All paid'],
  ]) {
    await expect.element(newest.getByRole('button', { name: 'View Receipt' })).not.toBeInTheDocument();
    const data = { PaymentStatus, OrderPaymentStatusText: text };
    backend().trouble('checkPaymentStatus', { body: { status: 1, message: '', data } });
    await button('Check status').click();
    await expect.element(page.getByRole('dialog').getByText(String(text)).first()).toBeVisible();
  }
  await expect.element(button('Check status')).not.toBeInTheDocument();
  rootStack.back();
  await newest.getByRole('button', { name: 'View Receipt' }).click();
  await expect.element(page.getByRole('article').last()).toHaveTextContent('NameRohan Mehta');
});

test('saving an untouched collection sends back all that it was, its documents too, as often as it takes', async () => {
  const saved = async () => (await ask(paymentDetails, { site_id: '32' })).data;
  const addresses = (data: Awaited<ReturnType<typeof saved>>) => [
    ...[data.aadhar_front_fullurl, data.aadhar_back_fullurl, data.pan_fullurl, data.organization_proof_fullurl],
  ];
  const contents = async (data: Awaited<ReturnType<typeof saved>>) =>
    Promise.all(addresses(data).map(async (address) => (await fetch(address)).text()));
  const switches = async () => {
    const { data } = await ask(getSite, { id: '32' });
    return [data.is_payment_enable, data.is_recent_payees_donors, data.is_top_payees_donors];
  };
  backend()
    .store.of(groupsSeed)
    .groups.find(({ id }) => id === 32)!.collection!.showsTop = false;
  const before = await saved();
  const papers = await contents(before);

  backend().trouble('paymentDetails', { status: 500 });
  openSetup('32');
  await button('Retry').click();
  await expect.element(field('Maximum Payment Amount')).toHaveValue('');
  await button('Next').click();
  await button('Next').click();
  await button('Review').click();
  loseReply('/saveGroupPaymentInfo');
  await button('Save Payment Details').click();
  await expect.poll(toldText).toContain('No connection');
  // The back end may have deleted the documents of the last save.
  const { fetch: reach } = globalThis;
  globalThis.fetch = async (input, init) =>
    addresses(before).includes(new Request(input).url) ? new Response('', { status: 404 }) : reach(input, init);
  await button('Save Payment Details').click();
  await expect.poll(() => results).toEqual(['update']);

  const after = await saved();
  expect(await switches()).toEqual([true, true, false]);
  expect(await contents(after)).toEqual(papers);
  const texts = ({ purpose, dateofbirth, upiid, default_payments }: typeof before) => [
    ...[purpose, dateofbirth, upiid, default_payments],
  ];
  expect(texts(after)).toEqual(texts(before));
  expect(after.account_type).toBe('Savings Account');
});

test('a collection that the group’s page knows of never begins anew, also when it is refused', async () => {
  rootStack.open('page', <ViewGroup groupId="32" />);
  await expect.element(button('Add/Edit payment collection details')).toBeVisible();
  backend().trouble('paymentDetails', { body: { status: 0, message: 'Too many requests.' } });
  await button('Add/Edit payment collection details').click();
  await expect.element(page.getByText('Too many requests.')).toBeVisible();
  await button('Retry').click();
  await expect.element(field('Payment Button Name *')).toHaveValue('Pay Your Fees');
});

test('a saved document that is gone is named, and another takes its place, however large it is', async () => {
  const { data } = await ask(paymentDetails, { site_id: '32' });
  backend().trouble('paymentDetails', {
    // The form asks when it opens, and when it saves.
    times: 2,
    body: {
      status: 1,
      message: '',
      data: {
        ...data,
        pan_fullurl: `${location.origin}/files/none.pdf`,
        default_payments: [{ amount: 100 }],
        upiid: '',
      },
    },
  });
  openSetup('32');
  await button('Next').click();
  await button('Next').click();
  await button('Review').click();
  await button('Save Payment Details').click();
  await expect.poll(toldText).toBe('PAN Card: The document could not be loaded');
  await expect.element(button('Click here to upload: PAN Card')).toBeVisible();
  expect(sent('saveGroupPaymentInfo')).toEqual([]);

  const scan = new File([new Uint8Array(5_120_001)], 'pan.pdf', { type: 'application/pdf' });
  vi.mocked(chooseFile).mockResolvedValueOnce(scan);
  await button('Click here to upload: PAN Card').click();
  await expect.element(page.getByText('pan.pdf')).toBeVisible();
  await button('Review').click();
  await button('Save Payment Details').click();
  await expect.poll(() => results).toEqual(['update']);
  const { pan_fullurl } = (await ask(paymentDetails, { site_id: '32' })).data;
  expect((await (await fetch(pan_fullurl)).blob()).size).toBe(scan.size);
});

test('a new collection is checked step by step, and going back keeps what was entered', async () => {
  openSetup('10', false);
  await button('Next').click();
  await expect.element(page.getByText('Purpose of collecting funds is required')).toBeVisible();
  await expect.element(page.getByText('At least one default amount is required')).toBeVisible();
  await field('Purpose of Collecting funds *').fill('A new roof');
  await field('Minimum Payment Amount').fill('100');
  await field('Maximum Payment Amount').fill('100');
  await button('Next').click();
  await expect.element(page.getByText('Maximum amount cannot be less then minimum amount')).toBeVisible();
  await field('Maximum Payment Amount').fill('900');
  const amount = field('Default Payment Amount *');
  await amount.fill('150');
  await button('Add').click();
  await amount.fill('250');
  await button('Next').click();
  await expect.element(page.getByText('Add this amount with +, or empty the field')).toBeVisible();
  await button('Clear: 150').click();
  for (const typed of ['200', '300', '400', '500']) {
    await amount.fill(typed);
    await userEvent.keyboard('{Enter}');
  }
  await expect.element(amount).not.toBeInTheDocument();
  // The field for a further amount is gone, and no message asks to add one.
  expect(toldText()).toBe('');
  await field('Payment Button Name *').fill('Donate');
  await button('Next').click();

  await field('Bank Name *').fill('Bank of the Old Town');
  await button('Next').click();
  await expect.poll(toldText).toBe('First name is required');
  rootStack.back();
  await expect.element(field('Purpose of Collecting funds *')).toHaveValue('A new roof');
  // The message of the other step has gone with it.
  expect(toldText()).toBe('');
  await button('Next').click();
  await expect.element(field('Bank Name *')).toHaveValue('Bank of the Old Town');
  await button('Previous').click();
  rootStack.back();
  await expect.element(page.getByText('Your changes aren’t saved yet. Leave without them?')).toBeVisible();
});
