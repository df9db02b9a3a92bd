/*
 * Drives the banner page in a browser with a test backend, on a stack whose root is a bare
 * "Dashboard" paragraph. It checks that the Visit button needs a business or a magazine behind the
 * banner, and that visiting replaces the banner, so that one step back lands on the dashboard.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { showStack } from '@/testing/showStack';
import { BrandingBanner } from '.';

startBackend();

beforeEach(async () => {
  await signInAs(1);
  rootStack.reset(<p>Dashboard</p>);
  await showStack();
});

test('only what is behind a banner can be visited, and takes its place', async () => {
  const show = (data: Record<string, unknown>) => rootStack.open('page', <BrandingBanner data={data} />);
  // A zero as number or text and a null all have to count as no business.
  for (const business_id of [0, '0', null]) {
    show({ type: 'text', name: 'Spring fair', business_id });
    await expect.element(page.getByText('Spring fair')).toBeVisible();
    expect(button('Visit').elements()).toEqual([]);
    await button('Close').click();
    await expect.element(page.getByText('Spring fair')).not.toBeInTheDocument();
  }

  show({ type: 'text', name: 'Fresh produce', business_id: '4' });
  await button('Visit').click();
  await expect.element(page.getByRole('heading', { name: 'Shaikh Fresh Produce' })).toBeVisible();
  rootStack.back();
  await expect.element(page.getByText('Dashboard')).toBeVisible();

  // A magazine gets its Visit button from its type alone, so the zero business_id doesn't hide it.
  show({ type: 'magazine', name: `${location.origin}/files/document/2/news.pdf`, thumbnail: '', business_id: 0 });
  await expect.element(button('Visit')).toBeVisible();
  expect(button('Share').elements()).toEqual([]);
  await button('Visit').click();
  await expect.element(button('Page 2 of 2')).toBeInTheDocument();
});
