import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { pressBack } from '@/app/pressBack';
import { Pref } from '@/core/Pref';
import { pauses } from '@/core/pauses';
import { SinglePostDetailsScreen } from '@/features/posts';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { holdReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { directorySeed } from '../../../../backend/data/directory';
import { categoryNames } from '../../../../backend/data/entities';
import { DiscoverList } from './DiscoverList';
import { SearchBusinessesScreen } from './SearchBusinessesScreen';
import { SearchListTab } from './SearchListTab';

const backend = startBackend();
const asked = () => backend().received.map(({ values }) => values.searchText);
const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const field = page.getByRole('textbox', { name: 'Search here' });
const row = (name: string | RegExp) => page.getByRole('button', { name });
const current = () => document.querySelector('[role=tab][aria-selected=true]')?.textContent;

async function open(screen: ReactNode): Promise<void> {
  rootStack.reset(screen);
  await showStack();
}

beforeEach(async () => {
  pauses.typing = 20;
  await signInAs(1);
  for (const key of [Pref.recentSearches2, Pref.recentVisited, Pref.verifiedBusinessData])
    await Pref.setString(key, '');
});

test('a search waits for a pause in the typing, and shows only matches of the text in the field', async () => {
  await open(<SearchBusinessesScreen />);
  await field.fill('mu');
  const short = page.getByText('Type at least three letters');
  await expect.element(short).toBeVisible();
  pauses.typing = 60_000;
  await field.fill('mus');
  await expect.element(short).not.toBeInTheDocument();
  pauses.typing = 20;
  const museum = holdReply('/searchAutocomplete');
  await field.fill('museum');
  await expect.poll(asked).toEqual(['museum']);

  await field.fill('<b>x');
  const business = row(/& Co/);
  await expect.element(business).toHaveTextContent('<b>x</b> & Co');
  expect(business.element().querySelector('b')?.textContent).toBe('<b>x');
  expect(asked()).toEqual(['museum', '<b>x']);
  await museum();
  await expect.element(business).toBeVisible();
  const next = holdReply('/searchAutocomplete');
  await field.fill('<b>x</b>');
  await expect.element(business).not.toBeInTheDocument();
  await next();

  await field.fill('nothing like it');
  await expect.element(page.getByText('Sorry, no results found')).toBeVisible();
  await userEvent.keyboard('{Enter}');
  await wait(100);
  expect(rootStack.present).toHaveLength(1);
});

test('the last ten searches are kept over a reload, newest first, until they are cleared', async () => {
  const entry = (name: string) => ({ name, business_id: '', type: 'business', url: '' });
  for (let number = 1; number <= 10; number++) await Pref.addToSearchBusiness(entry(`old ${number}`));
  await Pref.addToSearchBusiness(entry('old 5'));
  await open(<SearchBusinessesScreen />);
  await field.fill('coffee');
  await row('Coffee Shops').click();
  await Pref.saved();

  // A second copy of the module reads what is really stored, as after a restart.
  const again = new URL('../../../platform/preferences.ts?reloaded', import.meta.url).href;
  const { preferences } = (await import(/* @vite-ignore */ again)) as typeof import('@/platform/preferences');
  const kept = JSON.parse(String((await preferences()).get('recentSearches3'))).recent_data;
  expect(kept.map(({ name }: { name: string }) => name)).toEqual([
    'old 2',
    'old 3',
    'old 4',
    'old 6',
    'old 7',
    'old 8',
    'old 9',
    'old 10',
    'old 5',
    'Coffee shops',
  ]);

  rootStack.back();
  await row('Clear').click();
  await expect.element(row(/Old|Coffee/).first()).toHaveTextContent('Coffee shops');
  await row('Clear').click();
  await expect.element(page.getByText('Recent')).not.toBeInTheDocument();
  expect(await Pref.getRecentBusiness()).toEqual([]);
});

test.each([
  ['Coffee In Businesses', 'Business', 'coffee'],
  ['Coffee In Places', 'Place', 'coffee'],
  ['Coffee In Categories', 'Category', 'coffee'],
  ['View all', 'All', 'coffee'],
])('"%s" leads to the results in the tab %s', async (name, tab, query) => {
  await open(<SearchBusinessesScreen />);
  await field.fill('coffee');
  await row(name).click();
  await expect.poll(current).toBe(tab);
  await expect
    .poll(() => backend().received.at(-1)?.values)
    .toMatchObject({
      searchText: query,
      resultType: tab.toLowerCase(),
      page: '1',
    });
});

test.each([
  ['business', 'Coffee Shops In Business', 'Business', 'Coffee Shops'],
  ['place', 'Coffee Shops In Place', 'Place', 'Coffee Shops'],
  ['person', 'Coffee Shops In Person', 'Person', 'Coffee Shops'],
  ['category', 'Coffee Shops In Category', 'Category', 'coffee-shops'],
])('a recent search for a %s leads back to its tab, and its text into the field', async (type, name, tab, query) => {
  await Pref.addToSearchBusiness({ name: 'Coffee Shops', business_id: '', type, url: '' });
  await open(<SearchBusinessesScreen />);
  await row(name).click();
  await expect.poll(current).toBe(tab);
  await expect
    .poll(() => backend().received.find(({ path }) => path === 'searchBusinesses')?.values.searchText)
    .toBe(query);
  await row(`Search here: ${query}`).click();
  await expect.element(field).toHaveValue(query);
});

test('"done" shows all results after a pause, once, unless another page was opened meanwhile', async () => {
  await open(<SearchBusinessesScreen />);
  await field.fill('coffee');
  await expect.element(row('Coffee Shops')).toBeVisible();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  pauses.typing = 300;
  await userEvent.keyboard('{Enter}{Enter}');
  expect(rootStack.present).toHaveLength(1);
  vi.advanceTimersByTime(300);
  await expect.poll(current).toBe('All');
  vi.advanceTimersByTime(300);
  expect(rootStack.present).toHaveLength(2);
  rootStack.back();
  await field.click();
  await userEvent.keyboard('{Enter}');
  await row('Coffee Shops').click();
  vi.advanceTimersByTime(300);
  expect(rootStack.present).toHaveLength(2);
});

const chip = (name: string) => page.getByRole('tab', { name, exact: true });
const requests = () =>
  backend().received.map(({ values: { resultType, page, state } }) => [resultType, page, state].join(' ').trim());

test('results come page by page, stay while another tab is open, and start anew with a filter', async () => {
  const results = holdReply('/searchBusinesses');
  await open(<SearchListTab query="and" kind="business" />);
  await chip('Place').click({ force: true });
  expect(current()).toBe('Business');
  await results();

  const { businesses } = backend().store.of(directorySeed);
  const wanted = businesses.filter((one) => `${one.name} ${categoryNames(one, 'en')}`.includes('and')).length;
  const rows = () => [...document.querySelectorAll('[role=tabpanel]:not([inert]) li')];
  const scrollOn = () => {
    rows().at(-1)?.scrollIntoView();
    return rows().length;
  };
  expect(wanted).toBeGreaterThan(20);
  await expect.poll(scrollOn).toBe(wanted);
  const pages = Array.from({ length: Math.floor(wanted / 10) + 1 }, (_, index) => `business ${index + 1}`);
  await expect.poll(requests).toEqual(pages);

  await chip('Place').click();
  await expect.poll(requests).toEqual([...pages, 'place 1']);
  // The tabs wait for the results of the one before.
  await expect.poll(() => document.querySelector('[data-loading=true]')).toBeNull();
  await chip('Business').click();
  await expect.poll(() => rows().length).toBe(wanted);

  backend().trouble('stateList', { body: { status: 1, data: [{ state: 'Rajasthan' }] } });
  await page.getByRole('button', { name: 'Filter', exact: true }).click();
  await row(/^State/).click();
  await row('Rajasthan').click();
  await row('Submit').click();
  await expect.poll(current).toBe('All');
  await expect.poll(() => document.querySelector('[data-loading=true]')).toBeNull();
  await chip('Business').click();
  await expect.poll(() => requests().slice(-2)).toEqual(['all 1 Rajasthan', 'business 1 Rajasthan']);
});

test('Discover asks for the premium businesses once, again after a failure, and remembers visits', async () => {
  backend().trouble('getPremiumBusinesses', { status: 500 });
  await open(<DiscoverList />);
  await row('Retry').click();
  await row(/Patel Handlooms/).click();
  await expect.element(page.getByRole('tab', { name: 'About', exact: true })).toBeVisible();
  pressBack();
  await expect.element(page.getByText('Recently Visited')).toBeVisible();
  rootStack.reset(<DiscoverList />);
  await expect.element(row(/Patel Handlooms/).first()).toHaveTextContent('Patel HandloomsBusiness');
  expect(backend().received.filter(({ operation }) => operation === 'getPremiumBusinesses')).toHaveLength(1);
});

test('a post that is deleted elsewhere is no longer found', async () => {
  await open(<SearchListTab query="Fresh bread" kind="post" />);
  const found = () => document.querySelectorAll('article').length;
  await expect.poll(found).toBe(6);
  rootStack.open('page', <SinglePostDetailsScreen postId="995" siteId="" />);
  await expect.poll(found).toBe(7);
  await row('Options').last().click();
  await row('Delete post').click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect.poll(found).toBe(5);
});
