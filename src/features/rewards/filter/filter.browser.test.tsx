/*
 * Drives the filter page for reward offers through a browser against the test backend. Both tests
 * open the page on the root stack with a set of applied criteria and read the outcome from the spy
 * passed as the stack's callback, so they check what the opener of the page would receive. The
 * first one feeds that outcome back into a second opening, which shows that the criteria are
 * enough to restore the ticks.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { forgetMember } from '@/core/memberValue';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { directorySeed } from '../../../../backend/data/directory';
import { FilterRedeemPointsPage, noFilter, type RewardsFilterCriteria } from './FilterRedeemPointsPage';

const backend = startBackend();
const box = (name: string) => page.getByRole('checkbox', { name, exact: true });
const onClose = vi.fn<(criteria?: RewardsFilterCriteria) => void>();
const open = (applied: RewardsFilterCriteria) =>
  rootStack.open('page', <FilterRedeemPointsPage applied={applied} />, { callback: onClose });

// The spy and the root stack are shared by both tests, so the calls are cleared and the stack is
// reset before either test counts or reads them.
beforeEach(async () => {
  forgetMember();
  onClose.mockClear();
  await signInAs(1);
  rootStack.reset(<p>Home</p>);
  await showStack();
});

test('one category, one time and one order of points are applied, and ticked the next time', async () => {
  open(noFilter);
  await page.getByText('Food and groceries', { exact: true }).click();
  await box('Bakeries').click();
  await page.getByText('Clothing and textiles', { exact: true }).click();
  await box('Handlooms').click();
  // Bakeries was ticked under another category, so this shows that a tick in one category takes
  // back the tick in the other.
  await expect.element(box('Bakeries')).not.toBeChecked();
  await button('Time').click();
  await box('Latest Offers').click();
  await box('Expiring Soon').click();
  await button('Points').click();
  await box('Less Points').click();
  // The second click takes the tick away again, which is why point_sort is expected to be empty
  // below.
  await box('Less Points').click();
  await button('Apply').click();
  await expect.poll(() => onClose.mock.calls.length).toBe(1);
  const applied = onClose.mock.calls[0]![0]!;
  const handlooms = backend().store.of(directorySeed).findCategory('handlooms')!;
  expect(applied).toEqual({
    category_id: String(handlooms.parent!.id),
    sub_category_id: String(handlooms.id),
    time_sort: 'expire_soon',
    point_sort: '',
  });

  open(applied);
  await expect.element(box('Handlooms')).toBeChecked();
  await box('Handlooms').click();
  await button('Apply').click();
  // Unticking the subcategory clears its category as well, while the order by time from the first
  // round stays.
  await expect.poll(() => onClose.mock.calls[1]?.[0]).toEqual({ ...noFilter, time_sort: 'expire_soon' });
  // The page was opened twice but the categories were requested once, so the second opening must
  // do without a new request.
  expect(backend().received.filter(({ operation }) => operation === 'getMainCategory')).toHaveLength(1);
});

test('without categories the other filters still serve', async () => {
  backend().trouble('getMainCategory', { status: 500 });
  open(noFilter);
  await expect.element(button('Retry')).toBeVisible();
  await button('Time').click();
  await box('Latest Offers').click();
  await button('Apply').click();
  await expect.poll(() => onClose.mock.calls[0]?.[0]).toEqual({ ...noFilter, time_sort: 'latest_offer' });
});
