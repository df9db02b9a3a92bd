/*
 * Runs the tabs of the village page in a browser against a test back end, which records the
 * requests it answers and can be told to answer one differently. Each test signs a member in,
 * opens the page on the shared stack, and then checks both what is shown and what was asked for. A
 * request answered by trouble isn't among the recorded ones, which some of the expected page
 * numbers rely on.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getProfile } from '@/api/profile';
import { MyApp, messages } from '@/core/MyApp';
import { keepProfile } from '@/core/member';
import { forgetMember } from '@/core/memberValue';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { MyVillageDashboard } from '..';

/**
 * Asha's village has rows in the lists that are scrolled here. Vikram's has no jobs, and a pinned
 * post stands first among its posts.
 */
const ASHA = 1;
const VIKRAM = 6;

const backend = startBackend();
const button = (name: string | RegExp) => page.getByRole('button', { name });
/** Opens a tab, and returns its content. */
async function openTab(name: string) {
  await page.getByRole('tab', { name, exact: true }).click();
  return page.getByRole('tabpanel', { name });
}
/**
 * Returns the values of the matching requests so far, oldest first. It reads them afresh on each
 * call, so it can be polled.
 */
const sent = (wanted: string) =>
  backend()
    .received.filter(({ path }) => path.endsWith(wanted))
    .map(({ values }) => values);

/**
 * Clears what an earlier test may have left before signing in. The profile is fetched and kept
 * before the page opens, so that the tabs find the member's village when they first load.
 */
async function openVillage(member: number): Promise<void> {
  forgetMember();
  MyApp.hideMessage();
  await signInAs(member);
  await keepProfile((await ask(getProfile)).data);
  rootStack.open('page', <MyVillageDashboard />);
  await showStack();
}

// The stack outlives a single test, so each one starts again from a single page.
beforeEach(() => rootStack.reset(<p>Home</p>));

test('a list goes on until a page brings no rows; addresses say only what is known, once', async () => {
  await openVillage(ASHA);
  const places = (await openTab('Places')).getByRole('listitem');
  // The pattern is anchored at both ends: a place without a street must show its name and nothing
  // else, not even a stray comma.
  await expect.element(places.nth(1)).toHaveTextContent(/^Textile Museum$/);
  places.nth(9).element().scrollIntoView();
  // Pages 1 and 2 bring the twelve rows. Page 3 is empty and ends the list, so a request for a
  // fourth page would fail this.
  await expect.poll(() => sent('getRecentlyAddedBusinessListing').map((values) => values.page)).toEqual([1, 2, 3]);
  expect(places.elements()).toHaveLength(12);

  await openTab('Businesses');
  // The street is part of this address already, so it must appear once and not be put in front
  // again.
  await expect.element(button(/^Vaghela Family Health Centre\s*12, Temple Lane, Chandkheda, Ahmedabad$/)).toBeVisible();
});

test('each list is the village’s own and goes on below; an entry opens, and a deleted job is gone', async () => {
  await openVillage(ASHA);
  const entities = 'getRecentlyAddedBusinessListing';
  for (const [tab, path, question] of [
    ['Marketplace', 'getAllAdvertisement', { isMyVillage: 1 }],
    ['News', 'newsList', { isMyVillage: '1' }],
    ['Businesses', entities, { entity_type: 'business' }],
    ['Persons', entities, { entity_type: 'person' }],
    ['Jobs', 'jobList', { isMyVillage: 1 }],
  ] as const) {
    const rows = (await openTab(tab)).getByRole('listitem');
    // Scrolls on every poll, because the last row changes as pages arrive. Before the first rows
    // are there, nothing is scrolled and the poll goes on.
    const askedBelow = () => {
      rows.elements().at(-1)?.scrollIntoView();
      return sent(path);
    };
    // The flag is a number in some requests and a string in others, and the comparison is strict
    // about that. The marketplace tab passes only the page, so this also checks that its request
    // gains the flag.
    await expect.poll(askedBelow).toContainEqual(expect.objectContaining({ page: 2, ...question }));
  }
  // Jobs was the last tab of the loop, so its list is still open here.
  await button('Delete: Block printer').click();
  // Without exact, the name would also match buttons such as "Delete: Block printer".
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect.element(button('Delete: Block printer')).not.toBeInTheDocument();

  for (const [tab, name] of [
    ['Persons', 'Ritu Mali'],
    ['Businesses', 'Vaghela Family Health Centre'],
  ] as const) {
    await openTab(tab);
    await button(new RegExp(`^${name}`)).click();
    await expect.element(page.getByRole('heading', { name }).first()).toBeVisible();
    // Takes the opened page off again, so that the next tab can be reached.
    rootStack.back();
  }
});

test('a refusal with an empty list is the end of it, any other is told with a way on', async () => {
  await openVillage(VIKRAM);
  await expect.element(button('Create post')).toBeVisible();
  // The status is a refusal, but the data holds an empty list: that counts as a list without rows,
  // not as an error.
  backend().trouble('getAllAdvertisement', { body: { status: 0, message: 'Nothing here', data: { ads: [] } } });
  const ads = await openTab('Marketplace');
  await expect.element(ads.getByText('No data found')).toBeVisible();

  // The same status without data is an error, so its message is shown with a button to try again.
  backend().trouble('jobList', { body: { status: 0, message: 'Jobs rest today' } });
  const jobs = await openTab('Jobs');
  await expect.element(jobs.getByText('Jobs rest today')).toBeVisible();
  // The trouble holds for one request only: the second gets the ordinary answer, which has no jobs
  // for this member.
  await jobs.getByRole('button', { name: 'Retry' }).click();
  await expect.element(jobs.getByText('No data found')).toBeVisible();
});

test('events that follow a page without any for the village are shown', async () => {
  await openVillage(ASHA);
  // The first page has nothing under forYou but announces more, so the tab must go on by itself
  // instead of showing an empty list.
  backend().trouble('eventList', {
    body: { status: 1, loadMore: 1, data: { forYou: [], online: [{ id: '900', title: 'Elsewhere' }] } },
  });
  const events = await openTab('Events');
  await expect.element(events.getByRole('article').first()).toBeVisible();
  expect(events.getByText('Elsewhere').elements()).toEqual([]);
  // The first recorded request is for page 2, since page 1 was answered by the trouble above.
  expect(sent('eventList')[0]).toMatchObject({ site_id: '', page: 2, limit: '5', isMyVillage: 1 });
});

test('a deleted post goes alone, and a pinned one stays', async () => {
  await openVillage(VIKRAM);
  const posts = page.getByRole('article');
  await expect.element(posts.first()).toBeVisible();
  expect(sent('getAllPosts')[0]).toMatchObject({ user_id: '', limit: '10', page: 1, isMyVillage: '1' });
  const remove = async (place: number) => {
    await posts.nth(place).getByRole('button', { name: 'Options' }).click();
    await button('Delete post').click();
    await page.getByRole('button', { name: 'Delete', exact: true }).click();
  };
  // Posts are told apart by their heads, since their texts are translated meanwhile.
  const heads = () => posts.elements().map((post) => post.querySelector('header')!.textContent);
  // Keeps the heads at places 0, 3 and 4. Once the post at 3 is gone, the one from 4 must have
  // moved up to its place.
  const [pinned, , , other, next] = heads();
  await remove(0);
  // The refusal leaves the list as it was, so place 3 still holds the same post in the next step.
  await expect.poll(() => messages.value.map(({ text }) => text)).toEqual(["A pinned post can't be deleted."]);
  await remove(3);
  await expect.poll(() => heads()[3]).toBe(next);
  expect(heads()).toContain(pinned);
  expect(heads()).not.toContain(other);
});

test('a new post stands among the others at once', async () => {
  await openVillage(VIKRAM);
  await button('Create post').click();
  await page.getByRole('textbox').last().fill('The well is clean again');
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect.element(page.getByRole('article').filter({ hasText: 'The well is clean again' })).toBeVisible();
});

test('posts of members without a business can be commented on, too', async () => {
  await openVillage(ASHA);
  const post = page.getByRole('article').filter({ hasText: 'Rohan Mehta' }).first();
  await expect.element(post.getByRole('heading')).toBeVisible();
  expect(post.getByRole('heading').element().nextElementSibling!.tagName).toBe('P');
  await expect.element(post.getByRole('button', { name: 'Comment', exact: true })).toBeVisible();
});
