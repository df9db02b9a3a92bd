/*
 * Runs the points history through the browser, from the list over the details to a shared post.
 * The tests check what is visible and also which requests the backend has received, since the page
 * asks the same operation for the balance and for the rows. The sharing tests take the link out of
 * the uploaded post and resolve it to its long form to check the parameters.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { longLink } from '@/core/dynamicLinks';
import { MyApp, messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { RewardsPointsHistoryPage } from './RewardsPointsHistoryPage';

const backend = startBackend();
/**
 * A string has to match the whole name, while a pattern may match a part of it, which suits rows
 * whose name also holds a time and a balance.
 */
const button = (name: string | RegExp) => page.getByRole('button', { name, exact: typeof name === 'string' });
const received = (wanted: string) =>
  backend()
    .received.filter(({ operation }) => operation === wanted)
    .map(({ values }) => values);

const open = () => rootStack.open('page', <RewardsPointsHistoryPage />);

beforeEach(async () => {
  forgetMember();
  // A message left from an earlier test would spoil the comparison with the full list of messages
  // below.
  MyApp.hideMessage();
  await signInAs(1);
  rootStack.reset(<p>Home</p>);
  await showStack();
});

test('the history goes on page by page from 0, and a filter leaves the balance as it is', async () => {
  open();
  await expect.element(page.getByText('320', { exact: true })).toBeVisible();
  const rows = page.getByRole('listitem');
  await expect.element(rows.first()).toHaveTextContent('- 80Farm tour');
  await expect.element(rows.first()).toHaveTextContent('Closing Balance: 320');
  // Scrolling to the last row brings the next page. The second page makes 20 rows and the third
  // adds the last 3.
  for (const count of [20, 23]) {
    rows.last().element().scrollIntoView();
    await expect.poll(() => rows.all().length).toBe(count);
  }
  await expect.element(rows.last()).toHaveTextContent('+ 40Complete your profile');

  await button('Only Credited').click();
  await expect.element(button('Only Credited')).toHaveAttribute('aria-pressed', 'true');
  await expect.element(rows.first()).toHaveTextContent('+ 60');
  await expect.element(page.getByText('320', { exact: true })).toBeVisible();
  // The first request is the one for the balance, with page 1, and is skipped. The next four are
  // pages 0, 1 and 2 of the full list and page 0 of the credits.
  const lists = received('rewardHistory').slice(1, 5);
  expect(lists.map((values) => [values.page, values.filter_type])).toEqual([
    ...[0, 1, 2].map((index) => [index, 'debit/credit']),
    [0, 'credit'],
  ]);
});

test('a failed history shows no figure, and Retry brings it with the rows', async () => {
  // Two failures are needed, one for the balance and one for the first rows, because either reply
  // alone would bring the figure.
  backend().trouble('rewardHistory', { status: 500, times: 2 });
  open();
  await button('Retry').click();
  await expect.element(page.getByText('320', { exact: true })).toBeVisible();
  await expect.element(button(/Farm tour/)).toBeVisible();
});

test('the balance comes with the rows where its own request fails', async () => {
  // A single failure hits the request for the balance, which is sent first, so the rows arrive and
  // bring the figure with them.
  backend().trouble('rewardHistory', { status: 500 });
  open();
  await expect.element(button(/Farm tour/)).toBeVisible();
  await expect.element(page.getByText('320', { exact: true })).toBeVisible();
});

test('a redeemed offer is told of in the chosen groups', async () => {
  open();
  await button(/Farm tour/).click();
  await button('Share').click();
  await button('Share in group').click();
  // No group is ticked yet, so this shows a message and the picker stays open for the clicks
  // below.
  await button('Continue to share').click();
  await expect
    .poll(() => messages.value.map(({ text }) => text))
    .toEqual(['Please select at least one group to share in group']);

  const boxes = page.getByRole('checkbox');
  await boxes.nth(0).click();
  await boxes.nth(1).click();
  // The second click on the first group unticks it. One group is left, so exactly one post is
  // expected.
  await boxes.nth(0).click();
  await button('Continue to share').click();
  await button('Post').click();
  await expect.poll(() => received('API.uploadNewGroupPost')).toMatchObject([{ status: 'active' }]);
  // The text and the link are joined by a line break, so splitting there gives the two parts.
  const [text, link] = String(received('API.uploadNewGroupPost')[0]!.content).split('\n');
  expect(text).toContain('I have got Farm tour.');
  const { searchParams } = new URL(await longLink(link!));
  // The parameters are decoded once here, so reopenUrl is a whole address with its own query, and
  // the quotation mark in type belongs to the value.
  expect(Object.fromEntries(searchParams)).toEqual({
    reopenUrl: expect.stringMatching(/\/rewards\/details\/\d+\?redeemOfferId=4&userId=1$/),
    redeemOfferId: '4',
    userId: '1',
    type: '"reward',
    rewardPointType: 'redeem',
  });
  // Composer and picker are closed.
  await expect.element(page.getByRole('heading', { name: 'Debited for Farm tour' })).toBeVisible();
});

test('the link behind earned points names no offer, and opens all the same', async () => {
  open();
  await button('Only Credited').click();
  // Several rows may begin with this amount, so the first one is taken.
  await button(/^\+ 60/)
    .first()
    .click();
  await button('Share').click();
  await button('Share in group').click();
  await page.getByRole('checkbox').first().click();
  await button('Continue to share').click();
  await button('Post').click();
  await expect.poll(() => received('API.uploadNewGroupPost').length).toBe(1);
  const [, link] = String(received('API.uploadNewGroupPost')[0]!.content).split('\n');
  const { searchParams } = new URL(await longLink(link!));
  // This is the word "null". A missing parameter would give the value null and fail the test.
  expect(searchParams.get('redeemOfferId')).toBe('null');
});

test('points for an offer that is gone have nothing to share', async () => {
  open();
  // The amount and the title stand in separate elements, so the pattern allows for space between
  // them or none.
  await button(/- 40\s*Debited/).click();
  await expect.element(page.getByRole('heading', { name: 'Debited' })).toBeVisible();
  await expect.element(button('Share')).not.toBeInTheDocument();
});
