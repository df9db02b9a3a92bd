/*
 * Opens the directory's screens in a real browser and follows them as a member would: scrolling,
 * filtering, sorting and allowing the location. The test back end supplies the replies and can be
 * told to fail or to hold one back, while the location service is replaced by spies. Most checks
 * poll, because rows arrive some time after the action that asks for them. Each test starts from
 * emptied preferences and a granted position, and overrides what it needs otherwise.
 */
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Pref } from '@/core/Pref';
import { pauses } from '@/core/pauses';
import { rootStack } from '@/navigation/PageStack';
import { locationService, type Position } from '@/platform/location';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { holdReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { directorySeed } from '../../../backend/data/directory';
import { BusinessListingScreen } from './BusinessListingScreen';
import { CommonBusinessListingScreen } from './CommonBusinessListingScreen';
import { SubcategoriesScreen } from './SubcategoriesScreen';

const backend = startBackend();
// Shortens the pause after typing, so that the city search answers soon.
pauses.typing = 20;
const rows = () => [...document.querySelectorAll('main li')];
/**
 * Matches a part of the class name, as CSS modules may add to the name written in the stylesheet.
 */
const names = () => rows().map((row) => row.querySelector('[class*=name]')?.textContent);
/**
 * Gives one string for each received request, with '' for a value that wasn't sent: page 1 with
 * the state Rajasthan reads '1 Rajasthan'.
 */
const values = (...keys: string[]) =>
  backend().received.map(({ values }) => keys.map((key) => values[key] ?? '').join(' '));
/**
 * Returns the count as well, so that it can be polled: each try scrolls to the current last row
 * until enough rows have come.
 */
const scrollOn = () => {
  rows().at(-1)?.scrollIntoView();
  return rows().length;
};

async function open(screen: ReactNode): Promise<void> {
  rootStack.reset(screen);
  await showStack();
}

beforeEach(async () => {
  await signInAs(1);
  // A page stored by an earlier test would answer the first request and upset the expected
  // requests and rows.
  for (const key of [Pref.nearByBusinessData, Pref.verifiedBusinessData, Pref.businessName])
    await Pref.setString(key, '');
  vi.spyOn(locationService, 'permission').mockResolvedValue('granted');
  // In a browser, positions inherit their values, so that copying one loses them.
  const position: Position = Object.create({ latitude: 23.0225, longitude: 72.5714 });
  vi.spyOn(locationService, 'position').mockResolvedValue(position);
});
afterEach(() => vi.restoreAllMocks());

const nearby = <CommonBusinessListingScreen screenType="nearBy" isFromGroup={false} groupId="" />;

test('each of 45 nearby businesses comes once, though a page failed; of the first ten the map shows those with a place', async () => {
  // Builds a reply with the ids from `from` up to but not including `to`. Its first shop has
  // latitude '0' and its second no longitude, so neither has a place on the map.
  const answer = (from: number, to: number) => ({
    times: 1,
    body: {
      status: 1,
      businessesTotalCount: 45,
      data: Array.from({ length: to - from }, (_, index) => ({
        id: from + index,
        name: `Shop ${from + index}`,
        parent_categories: [],
        latitude: index === 0 ? '0' : '23.03',
        longitude: index === 1 ? null : '72.58',
      })),
    },
  });
  backend().trouble('getNearByBusinesses', answer(0, 20));
  await open(nearby);
  await expect.poll(() => rows().length).toBe(20);
  // Of the first ten shops, 0 and 1 have no place, which leaves 8 pins.
  await expect.poll(() => document.querySelectorAll('.leaflet-marker-icon[title^=Shop]').length).toBe(8);

  backend().trouble('getNearByBusinesses', { status: 500 });
  scrollOn();
  await expect.element(button('Retry')).toBeVisible();
  // Set up before Retry is pressed, so that the second attempt receives shops 20 to 39.
  backend().trouble('getNearByBusinesses', answer(20, 40));
  await button('Retry').click();
  await expect.poll(() => rows().length).toBe(40);
  // Businesses have moved on from the second page, so the third one repeats them.
  backend().trouble('getNearByBusinesses', answer(38, 45));
  // The reply holds shops 38 to 44. Two of the seven are already listed, so 40 rows grow to 45,
  // not 47.
  await expect.poll(scrollOn).toBe(45);
  expect(new Set(names()).size).toBe(45);
  // No further page was asked for.
  expect(backend().received).toEqual([]);
});

test('without a position the list says how to allow it, and comes after that', async () => {
  vi.mocked(locationService.permission).mockResolvedValue('deniedForever');
  // Rejects just once; later calls get the position set up in `beforeEach`.
  vi.mocked(locationService.position).mockRejectedValueOnce(new Error('denied'));
  const openSettings = vi.spyOn(locationService, 'openSettings').mockResolvedValueOnce(true);
  await open(nearby);
  const enable = button(/Enable location/);
  await enable.click();
  expect(openSettings).toHaveBeenCalledOnce();
  await expect.element(enable).toBeVisible();

  vi.mocked(locationService.permission).mockResolvedValue('granted');
  // Stands for the member's return from the settings, which makes the screen look for the position
  // again.
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.poll(() => rows().length).toBe(20);
  // A single request shows that nothing was asked for while the position was unknown.
  expect(backend().received).toHaveLength(1);
});

test('while the question for the location is unanswered, a city leads to its businesses', async () => {
  vi.mocked(locationService.permission).mockResolvedValue('denied');
  // The promise below runs its executor at once, so `allow` is already the real resolver when the
  // screen opens. Until it is called, the question stays unanswered.
  let allow = (_: 'granted') => {};
  vi.spyOn(locationService, 'requestPermission').mockReturnValue(new Promise((resolve) => (allow = resolve)));
  await open(nearby);
  await button('Search by city').click();
  await page.getByRole('textbox').fill('Udai');
  await button('Udaipur').click();
  await expect.poll(() => names()[0]).toBeDefined();
  expect(rows().every((row) => row.textContent.includes('Udaipur'))).toBe(true);

  const pin = page.getByTitle(names()[0]!);
  await expect.element(pin).toBeInViewport();
  // The position arrives while the city filter is on; it must add the member to the map without
  // moving it.
  allow('granted');
  await expect.element(button('My location')).toBeVisible();
  // The map stays where the pins are.
  await expect.element(pin).toBeInViewport();
  await button('Clear: Udaipur').click();
  await expect.poll(() => rows().length).toBe(20);
  // Clearing the city sends a second request, now without a city, instead of using a stored page.
  expect(values('city').slice(-2)).toEqual(['Udaipur', '']);
});

test('where no business is near, the map shows the member', async () => {
  // An empty reply with a known position: the note about no data and the map have to appear
  // together.
  backend().trouble('getNearByBusinesses', { body: { status: 1, businessesTotalCount: 0, data: [] } });
  await open(nearby);
  await expect.element(page.getByText('No data found')).toBeVisible();
  await expect.element(button('My location')).toBeVisible();
});

test('a filter by state starts the list anew, says so, and is gone when the page is opened again', async () => {
  await open(nearby);
  await expect.poll(() => rows().length).toBe(20);
  const all = names();
  // Without this scroll, the later check that the list is back at its top would prove nothing.
  scrollOn();
  await button('Filter').click();
  // The list of states fails at first, so the way to Rajasthan also covers Retry.
  backend().trouble('stateList', { status: 500 });
  await button(/^State/).click();
  await button('Retry').click();
  await button('Rajasthan').click();
  await button('Submit').click();
  await expect.poll(() => values('page', 'state').at(-1)).toBe('1 Rajasthan');
  // The request is recorded before its rows are drawn, so this waits until the first name differs
  // from the old list's.
  await expect.poll(() => rows().length > 0 && names()[0] !== all[0]).toBe(true);
  expect(document.querySelector('main')!.scrollTop).toBe(0);
  await expect.element(button('Clear: Rajasthan')).toBeVisible();

  // Opening the page anew creates new filter state, so the unfiltered names return.
  rootStack.reset(nearby);
  await expect.poll(names).toEqual(all);
});

test('another order starts again at page 1, and no row of the old one arrives late', async () => {
  await open(<BusinessListingScreen categoryId="bench" all="1" categoryName="Shops" />);
  const size = 20;
  // Loads three pages, 20, 40 and then 60 rows, so there is a long old list to replace.
  for (const count of [size, 2 * size, 3 * size]) await expect.poll(scrollOn).toBe(count);
  // Holds back the reply to the fourth page of the old order; calling `late` lets it through.
  const late = holdReply('/getBusinessListing');
  scrollOn();
  // Makes sure that the held request is out before the order changes.
  await expect.poll(() => backend().received.length).toBe(4);
  await button(/SORT BY/).click();
  await button('A-Z').click();
  await expect.poll(() => values('page', 'sortBy').at(-1)).toBe('1 AtoZ');
  await expect.poll(() => rows().length).toBe(size);
  // The old page arrives after the new list is drawn. If it were added, there would be more than
  // 20 rows and the names would no longer be sorted.
  await late();
  expect(rows()).toHaveLength(size);
  expect(names()).toEqual(names().toSorted((a, b) => a!.localeCompare(b!)));
});

test('a category leads to all of its businesses, each kind below it to its own', async () => {
  // Takes the categories from the back end's own data, so that the expected ids aren't written out
  // here.
  const food = backend().store.of(directorySeed).findCategory('food-and-groceries')!;
  const bakeries = food.children.find(({ name }) => name === 'Bakeries')!;
  await open(<SubcategoriesScreen categorySlug={food.slug} />);
  for (const [row, category, all] of [
    ['All', food, '1'],
    [bakeries.name, bakeries, ''],
  ] as const) {
    await button(row).click();
    // For Bakeries `all` is '', so the expected string ends in a space after the id.
    await expect.poll(() => values('category_id', 'all').at(-1)).toBe(`${category.id} ${all}`);
    // Returns to the categories, where the next row can be pressed.
    rootStack.back();
  }
});
