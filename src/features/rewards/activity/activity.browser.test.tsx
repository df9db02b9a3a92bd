import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { RedeemPointsEarningDetailsPage } from './RedeemPointsEarningDetailsPage';

const backend = startBackend();

beforeEach(async () => {
  await signInAs(1);
});

test('an activity is told of after a refusal, though its video leads nowhere', async () => {
  backend().trouble('rewardActivityDetails', { body: { status: 0, message: 'Not today.' } });
  rootStack.reset(<RedeemPointsEarningDetailsPage activityId={2} />);
  await showStack();
  await expect.element(page.getByRole('alert')).toHaveTextContent('Not today.');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect.element(page.getByRole('heading', { name: 'Invite a friend' })).toBeVisible();
  await expect.element(page.getByText('This video can’t be played')).toBeVisible();
  const { clientWidth, scrollWidth } = page.getByRole('main').element();
  expect(scrollWidth).toBe(clientWidth);
});
