import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { homeScreenPageData, loadHomePage } from '../shared';
import { DashboardBottomDrawer } from './DashboardBottomDrawer';
import { SlidingPanel } from './SlidingPanel';

const backend = startBackend();
const handle = page.getByRole('button', { expanded: false });
const openHandle = page.getByRole('button', { expanded: true });
const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  homeScreenPageData.set(null);
  rootStack.reset(
    <SlidingPanel>
      <DashboardBottomDrawer />
    </SlidingPanel>,
  );
  await showStack();
});
afterEach(() => {
  vi.useRealTimers();
});

test('the panel closes a second after the start, and then opens and closes by handle, keyboard and back press', async () => {
  await handle.click();
  await expect.element(openHandle).toBeVisible();
  await wait(1000);
  await expect.element(handle).toBeVisible();

  await handle.click();
  await wait(5000);
  await expect.element(openHandle).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(handle).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  await expect.element(openHandle).toBeVisible();
  rootStack.back();
  await expect.element(handle).toBeVisible();
});

test('home data that failed to load is asked for again when the panel opens, and a damaged strip spoils no other', async () => {
  backend().trouble('homepage', { status: 500 });
  await loadHomePage();
  const business = { id: 7, name: '<b>x</b> & Co', description: '<p></p>', business_logo_url: null, avg_rating: null };
  const category = { id: 1, name: 'Health', category_slug: 'health', category_logo: null };
  const data = { breakingNews: [], category: [category], getRecommandedBusiness: [business], marketPlaceAds: 'none' };
  backend().trouble('homepage', { body: { status: 1, data } });
  await wait(1000);
  await handle.click();
  await expect.element(page.getByRole('button', { name: 'Health' })).toBeVisible();
  await expect.element(page.getByRole('button', { name: /& Co/ })).toHaveTextContent(/^<b>x<\/b> & Co0.0 ratings/);
});
