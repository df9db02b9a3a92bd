/*
 * Drives the rewards page in a browser against a test back end, and checks both what the member
 * sees and which requests went out. Before each test, member 1 is signed in anew and the page is
 * put on a fresh stack. Several tests spoil a reply (lost, held back, failed or without a code)
 * and then claim an offer. The balances they expect start at 320 and fall by the points of each
 * claim that the back end has carried out.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ask } from '@/api/ask';
import { claimOffer } from '@/api/rewards';
import { MyApp, messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { rootStack } from '@/navigation/PageStack';
import { DOUBLE_TAP } from '@/platform/openOnce';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { RewardsPage } from '.';

const backend = startBackend();
const tab = (name: string) => page.getByRole('tab', { name, exact: true });
/**
 * Matches whole texts, so that "220" finds the balance on the page but not "Closing Balance: 220".
 */
const text = (words: string) => page.getByText(words, { exact: true });

// What the test before left behind goes first: spies, the remembered values of the member and a
// message still on display. The page has to be on the stack before the stack is shown.
beforeEach(async () => {
  vi.restoreAllMocks();
  forgetMember();
  MyApp.hideMessage();
  await signInAs(1);
  rootStack.reset(<RewardsPage />);
  await showStack();
});

/**
 * Returns only when an offer can be seen, so that a test may tap it straight away.
 */
async function openOffers() {
  await tab('Redeem Points Offers').click();
  await expect.element(button('Avail for 50 points')).toBeVisible();
}

test('an offer is claimed once the member agrees, and all pages tell what is left', async () => {
  // Stands in for the real clipboard, which a browser may refuse to write to, and records the
  // copied text.
  const copy = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  await expect.element(text('320')).toBeVisible();
  await openOffers();
  await button('Avail for 50 points').click();
  await expect.element(page.getByText(/Sweets.* – 50 Points will be debited./i)).toBeVisible();
  await button('Cancel').click();
  // Neither a key that is held down nor one that is pressed twice answers the question that it opens.
  for (const keys of ['{Enter>50/}', '{Enter}{Enter}', '  ']) {
    // Right after the tap on "Cancel", a key would count as the second one of a double tap.
    await new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP));
    // Keys go to the element in focus, so closing the question must have given the focus back to
    // the offer's button.
    await expect.element(button('Avail for 50 points')).toHaveFocus();
    await userEvent.keyboard(keys);
    // This click also proves that the question is still open: a key that had answered it would
    // have closed it.
    await button('Cancel').click();
  }
  expect(sent('claimOffer')).toEqual([]);

  // Meanwhile another phone claims the offer.
  await ask(claimOffer, { redeem_offer_id: '1', point: 50, before: [] });
  await button('Avail for 50 points').click();
  await button('Confirm').click();
  // The other claim went past the page, which has shown 320 so far. 320 - 50 - 50 = 220, whereas a
  // page that just took its own 50 off would say 270.
  await expect.element(text('Closing Balance: 220')).toBeVisible();
  await button('Tap to copy this coupon code').click();
  expect(copy).toHaveBeenCalledWith('SWEET50');
  await button('Go to home').click();
  await expect.element(text('220')).toBeVisible();
  await expect.element(tab('Redeem Points Offers')).toHaveAttribute('aria-selected', 'true');
});

test('an offer can be claimed again from among the claimed ones, and leads back to the rewards page', async () => {
  await openOffers();
  await button('Avail for 10 points').click();
  await button('Confirm').click();
  await button('Go to home').click();
  await button('See Claimed Offers').click();
  await expect.element(button(/^Farm tour/)).toBeVisible();
  // A jump far beyond the end brings the list to its bottom, where it asks for the next page.
  page.getByRole('main').last().element().scrollTop = 10_000;
  await expect.element(button(/^Kite/)).toBeVisible();
  // The first page goes out as 0 and the second as 1, in line with `useRewardRows`, which takes
  // one off the list's own number. The exact match also rules out that a page is asked for twice.
  expect(sent('rewardClaimedOffer').map(({ values }) => values.page)).toEqual([0, 1]);

  await button(/^Farm tour/).click();
  await expect.element(text('FARM80')).toBeVisible();
  await button('Avail this offer for 80 points').click();
  await button('Confirm').click();
  await expect.poll(() => messages.value[0]?.text).toBe('This offer has ended.');
  await button('Back').click();
  await button(/^Tea/).click();
  await button('Avail this offer for 10 points').click();
  await button('Confirm').click();
  await button('Go to home').click();
  // Two claims of 10 points were carried out, so 320 - 10 - 10 = 300. The ended offer was refused
  // and cost nothing of its 80.
  await expect.element(text('300')).toBeVisible();
  await expect.element(tab('Redeem Points Offers')).toHaveAttribute('aria-selected', 'true');
});

test('a claim whose reply gets lost is made once, and its code is shown', async () => {
  await openOffers();
  // Counts the claims that were sent, which can be fewer than the times the member confirmed.
  const spent = () => sent('claimOffer').length;
  const claim = async () => {
    await button('Avail for 50 points').click();
    await button('Confirm').click();
  };
  loseReply('/claimOffer');
  await claim();
  await expect.element(text('SWEET50')).toBeVisible();
  const asked = backend().received.map(({ path }) => path);
  // `indexOf` finds the first request of each kind, so the history wasn't read before the claim
  // went out. Had it not been read at all, its index would be -1 and the check would fail.
  expect(asked.indexOf('claimOffer')).toBeLessThan(asked.indexOf('rewardHistory'));
  await button('Go to home').click();
  // An earlier claim of the same offer isn't taken for this one.
  loseReply('/claimOffer');
  await claim();
  await expect.element(text('SWEET50')).toBeVisible();
  await expect.element(text('Closing Balance: 220')).toBeVisible();
  // Two agreed claims make two requests and cost 100 points: a lost reply doesn't lead to the same
  // claim being sent again.
  expect(spent()).toBe(2);
  await button('Go to home').click();

  // This time the connection stays down after the lost reply, until `bringBack` is called, so the
  // app can't find out at once what became of the claim.
  const bringBack = loseReply('/claimOffer', { goesDown: true });
  await claim();
  await expect.poll(() => messages.value.at(-1)?.text).toContain('No connection');
  bringBack();
  // The app doesn't remember the claim, as after a restart.
  forgetMember();
  await claim();
  await expect.element(text('SWEET50')).toBeVisible();
  await expect.element(text('Closing Balance: 170')).toBeVisible();
  // The member has confirmed four times, but three claims were sent. The one before the outage had
  // been carried out, so the fourth confirmation spends nothing more: 320 - 3 × 50 = 170.
  expect(spent()).toBe(3);
});

test('who has spent points gets the code, though the reply came without it', async () => {
  await openOffers();
  // Just the reply is replaced. The back end still carries out the claim, which is why 50 points
  // are gone below.
  loseReply('/claimOffer', { instead: Response.json({ status: 1, message: 'Success', data: null }) });
  await button('Avail for 50 points').click();
  await button('Confirm').click();
  await expect.element(text('SWEET50')).toBeVisible();
  await expect.element(text('Closing Balance: 270')).toBeVisible();
});

test('two claims in a row are taken from one balance', async () => {
  await openOffers();
  await button('Hand-woven and dyed with plants').click();
  await expect.element(text('Offer claimed')).not.toBeInTheDocument();
  await button('Avail this offer for 120 points').click();
  await button('Confirm').click();
  await expect.element(text('Closing Balance: 200')).toBeVisible();

  await button('Click here to scratch card').click();
  await expect.element(button('Show the code')).toHaveFocus();
  // Looked up within the dialog, as the page beneath can show the same code.
  const code = page.getByRole('dialog').getByText('LOOM120');
  // The code must be absent from the document, not merely covered, until it is asked for.
  await expect.element(code).not.toBeInTheDocument();
  await new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP));
  await userEvent.keyboard('{Enter}');
  await expect.element(code).toBeVisible();
  await button('Close').click();

  await button('Back').click();
  // The details page was open beneath all the while, so this shows that the claim has changed the
  // offer it had already loaded.
  await expect.element(text('Offer claimed')).toBeVisible();
  await expect.element(text('LOOM120')).toBeVisible();
  await button('Avail this offer for 120 points').click();
  await button('Confirm').click();
  await expect.element(text('You have redeemed the reward for')).toBeVisible();
  // The second claim starts from the 200 that the first one left: 200 - 120 = 80. Starting from
  // the 320 of before would give 200 again.
  await expect.element(text('Closing Balance: 80')).toBeVisible();
  await button(/^Earn Points/).click();
  // The offers tab was open before, so the tab must come from the button by which the member left.
  await expect.element(tab('Earn Points')).toHaveAttribute('aria-selected', 'true');
  await expect.element(text('80')).toBeVisible();
});

test('a code is scratched free, and stays so', async () => {
  await openOffers();
  await button('Avail for 120 points').click();
  await button('Confirm').click();
  await button('Click here to scratch card').click();
  const layer = page.getByRole('status').element().querySelector('canvas')!;
  const { left, top, width, height } = layer.getBoundingClientRect();
  // Takes places relative to the layer's top left corner. `buttons: 1` marks the pointer as
  // pressed, as it is during a real stroke.
  const touch = (type: string, x: number, y: number) =>
    layer.dispatchEvent(new PointerEvent(type, { bubbles: true, buttons: 1, clientX: left + x, clientY: top + y }));
  touch('pointerdown', 0, 20);
  touch('pointermove', width, 20);
  // A single stroke along the top isn't enough. The next two moves lead back to the left and along
  // the bottom, so that the whole path has the shape of a Z.
  await expect.element(text('LOOM120')).not.toBeInTheDocument();
  touch('pointermove', 0, height - 20);
  touch('pointermove', width, height - 20);
  await expect.element(text('LOOM120')).toBeVisible();
  await button('Close').click();
  await button('Click here to scratch card').click();
  // The card was closed and opened again, and no stroke was made this time.
  await expect.element(text('LOOM120')).toBeVisible();
});

test('after a claim that is refused, without an answer or without a code, the points are asked for anew', async () => {
  await openOffers();
  const claim = async (trouble: object) => {
    // Spoils one reply only, so each claim has to set its own trouble.
    backend().trouble('claimOffer', trouble);
    await button('Avail for 50 points').click();
    await button('Confirm').click();
  };
  await claim({ status: 500 });
  // Opening the page made the first request for the points. Each of the three spoilt claims adds
  // one, hence 2, 3 and 4.
  await expect.poll(() => sent('rewardActivityList')).toHaveLength(2);
  await claim({ body: { status: 1, message: 'Your sweets are on their way.' } });
  await expect.poll(() => messages.value.map((message) => message.text)).toContain('Your sweets are on their way.');
  await expect.poll(() => sent('rewardActivityList')).toHaveLength(3);

  await claim({ body: { status: 0, message: 'You need more points for this offer.' } });
  await expect.poll(() => messages.value.at(-1)?.text).toBe('You need more points for this offer.');
  await expect.poll(() => sent('rewardActivityList')).toHaveLength(4);
  // The spoilt replies took the place of real claims, so no points were spent.
  await expect.element(text('320')).toBeVisible();
});

test('a balance that was asked for before a claim doesn’t take the place of what is left', async () => {
  await openOffers();
  // What the held reply will bring: the balance from before the claim, no offers, and no field for
  // activities.
  const body = { status: 1, currentBalance: '320', redeem_point_offers: [] };
  backend().trouble('claimOffer', { status: 500 });
  backend().trouble('rewardActivityList', { body });
  // Keeps the reply back until `older` is called, so that it can arrive after a newer balance.
  const older = holdReply('/rewardActivityList');
  // The first claim's reply gets lost, so the points are asked for anew.
  for (const left of ['320', 'Closing Balance: 270']) {
    await button('Avail for 50 points').click();
    await button('Confirm').click();
    await expect.element(text(left)).toBeVisible();
  }
  // The late reply says 320, but the second claim has left 320 - 50 = 270, and that has to stand.
  await older();
  await button('Go to home').click();
  await expect.element(text('270')).toBeVisible();
  // The reply had no activities, so the known ones stay.
  await tab('Earn Points').click();
  await expect.element(button(/^Invite a friend/)).toBeVisible();
});

test('a filter is for the offers only, and stays in force when its reply fails', async () => {
  await openOffers();
  await button('Filter').click();
  await button('Time').click();
  await page.getByRole('checkbox', { name: 'Latest Offers' }).click();
  // The first request with the filter fails, so "Retry" must send the filter again. The last
  // request, checked at the end, shows that it did.
  backend().trouble('rewardActivityList', { status: 500 });
  await button('Apply').click();
  await expect.element(button('Retry')).toBeVisible();
  await tab('Earn Points').click();
  // The failure belongs to the filtered offers, so the other tab keeps its activities.
  await expect.element(button(/^Invite a friend/)).toBeVisible();
  await tab('Redeem Points Offers').click();
  await button('Retry').click();
  await expect.element(button('Avail for 50 points')).toBeVisible();
  await expect.element(button('Filter (on)')).toBeVisible();
  expect(sent('rewardActivityList').at(-1)!.values).toMatchObject({ category_id: '', time_sort: 'latest_offer' });
});
