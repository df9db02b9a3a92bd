import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { MyApp, messages } from '@/core/MyApp';
import { PageStack, rootStack } from '@/navigation/PageStack';
import { locationService } from '@/platform/location';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { holdReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { MarketPlacePage, MarketPlaceUserAds } from '..';

const backend = startBackend();
const asked = () =>
  backend()
    .received.filter(({ operation }) => operation.startsWith('API.getAllAdvertisement'))
    .map(({ values }) => values);
const firstAd = () => page.getByRole('listitem').first();

beforeEach(async () => {
  await signInAs(1);
  MyApp.hideMessage();
  rootStack.reset(null);
  await showStack();
});

test('a new order keeps the ads at hand until its own have come, and without a position there is none by distance', async () => {
  rootStack.reset(<MarketPlacePage />);
  await expect.element(firstAd()).toHaveTextContent('Teak dining table');
  const choose = async (order: string) => {
    await button('Sort by').click();
    await button(order).click();
  };
  const answer = holdReply('/getAllAdvertisement');
  await choose('A-Z');
  await expect.element(firstAd()).toHaveTextContent('Teak dining table');
  expect(messages.value).toMatchObject([{ text: 'Sort by : A-Z', loading: true }]);
  await answer();
  await expect.element(firstAd()).toHaveTextContent('<b>Desk</b> & chair');
  expect(messages.value).toEqual([]);

  vi.spyOn(locationService, 'serviceEnabled').mockResolvedValue(false);
  const before = asked().length;
  await choose('Near me');
  await expect
    .poll(() => messages.value.map(({ text }) => text))
    .toContain('Please turn on your location to see the ads near you');
  expect(asked()).toHaveLength(before);
  await button('Sort by').click();
  await expect.element(button('A-Z')).toHaveAttribute('aria-pressed', 'true');
  vi.restoreAllMocks();
});

test('ads, filter and help open above the dashboard, not below its tabs', async () => {
  const tab = new PageStack();
  tab.reset(<MarketPlacePage />);
  await showStack(tab);
  for (const name of [/^Teak dining table/, 'Filter', 'Search', 'Help']) {
    await button(name).click();
    await expect.poll(() => rootStack.present.length).toBe(2);
    expect(tab.present).toHaveLength(1);
    rootStack.back();
  }
});

test('the filter sends codes, and nothing for what is left empty', async () => {
  rootStack.reset(<MarketPlacePage />);
  await button('Filter').click();
  await page.getByRole('textbox', { name: 'Search here' }).click();
  await userEvent.keyboard('{Enter}');
  await button('Apply').click();
  await expect.element(page.getByText('Search Results')).toBeVisible();
  await expect.poll(() => asked().at(-1)).toMatchObject({ searchText: '', city: '', category_id: '', ads_type: '' });
  rootStack.back();

  await page.getByRole('textbox', { name: 'Search here' }).fill('repair at your door');
  await page.getByRole('combobox').selectOptions('Service');
  await button(/^Category/).click();
  await button('Home and garden').click();
  await button('Apply').click();
  await expect.poll(() => asked().at(-1)).toMatchObject({ searchText: 'repair at yo', ads_type: '2' });
  expect(asked().at(-1)!.category_id).not.toBe('');
});

test('a member without an id has no ads, and nobody is asked for everybody’s', async () => {
  rootStack.reset(<MarketPlaceUserAds userId="" />);
  await expect.element(page.getByText('No Ads Available')).toBeVisible();
  expect(asked()).toEqual([]);
  rootStack.reset(<MarketPlaceUserAds userId="5" />);
  await expect.element(button(/Garden swing/)).toBeVisible();
  await expect.element(button('Sort by')).not.toBeInTheDocument();
});
