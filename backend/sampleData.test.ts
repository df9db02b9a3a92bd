/*
 * Checks the sample data through the back end, partly by reading its store and partly by asking as
 * a certain member. The first argument of `ask` is that member's id, so the same question can be
 * put by two members and the answers compared. The tests cover links between the data, private
 * fields, the list of groups, groups that wait for approval, and opening hours.
 */
import { expect, test, vi } from 'vitest';
import { createBackend } from '.';
import { directorySeed } from './data/directory';
import { groupsSeed } from './data/groups';
import { membersSeed } from './data/members';
import { postsSeed } from './data/posts';
import { startAsking } from './testing';

test('everybody who is spoken of has one profile, with a number of their own', () => {
  const { store } = createBackend();
  const { members, byId } = store.of(membersSeed);
  expect(new Set(members.map(({ phone }) => phone)).size).toBe(members.length);

  const { posts, groupPosts } = store.of(postsSeed);
  // Gathers the ids from posts, businesses and groups in one flat list. A missing author or user
  // becomes an empty list and so drops out.
  const spokenOf = [
    ...[...posts, ...groupPosts].flatMap(({ author, likers, tagged }) => [author ?? [], likers, tagged].flat()),
    ...store.of(directorySeed).businesses.flatMap(({ user }) => user?.id ?? []),
    ...store
      .of(groupsSeed)
      .groups.flatMap(({ members, requests }) => [...members, ...requests].map(({ member }) => member)),
  ];
  // Null ids name nobody and are passed over; any other id without a profile would show up in the
  // failure.
  expect(spokenOf.filter((id) => id !== null && !byId(id))).toEqual([]);
});

test('a profile tells others nothing about the sign-in', async () => {
  const ask = startAsking();
  expect((await ask(7, 'getprofile')).data).toMatchObject({ google_id: 'kavita', google_token: 'sample-kavita' });
  const { data } = await ask(1, 'getprofile?user_id=7');
  expect(data).toMatchObject({ id: 7, name: 'Kavita Desai', is_blocked: false });
  // Looks at the names of the keys, so a new field with one of these words in its name is caught
  // as well.
  expect(Object.keys(data).filter((key) => /token|password|google|otp/.test(key))).toEqual([]);
  expect((await ask(1, 'getprofile?user_id=99')).status).toBe(0);
});

test('the directory lists every approved group once, as the asking member sees it', async () => {
  const ask = startAsking();
  const list = async (sortBy: string, searchText = '') => {
    const groups = [];
    // Starts with `more` set so that the first page is fetched, then follows `loadMore` until it
    // is falsy. At ten a page, 27 groups take three rounds.
    for (let page = 1, more = 1; more; page += 1) {
      const { data, loadMore } = await ask(1, 'sites', { sortBy, page, limit: '10', searchText });
      groups.push(...data);
      more = loadMore;
    }
    return groups;
  };
  const groups = await list('AtoZ');
  expect(new Set(groups.map(({ id }) => id)).size).toBe(27);
  expect(groups[0].name).toBe('Archery Beginners');
  // The ids are in the order of the groups' names, not of their numbers.
  expect(groups.filter((group) => group.is_joined_user).map(({ id }) => id)).toEqual([32, 7, 6, 5]);
  expect(groups.filter((group) => group.is_joined_request).map(({ name }) => name)).toEqual(['Photo Friends']);
  expect((await list('popular'))[0].name).toBe('Full House');
  // The blank and the capitals show that the search ignores both.
  expect((await list('relevance', ' WALK')).map(({ name }) => name)).toEqual(['Sunday Walkers']);
});

test('a waiting group is seen by its creator only, and so is a security code', async () => {
  const ask = startAsking();
  const made = async (id: number) => {
    // `user_id` stays "1" while the asking member changes, so this is what each of them sees of
    // member 1's groups.
    const { data } = await ask(id, 'myGroupLists', { page: 1, limit: '10', user_id: '1' });
    return data.yourGroup.map(({ name }: { name: string }) => name);
  };
  expect(await made(1)).toEqual(['Weavers Circle', 'Old Town Traders', 'Craft School Fund']);
  expect(await made(2)).toEqual(['Weavers Circle', 'Craft School Fund']);
  expect((await ask(2, 'getSite', { id: '10' })).status).toBe(0);
  expect((await ask(1, 'getSite', { id: '10' })).data).toMatchObject({ is_approved: 'Pending' });

  expect((await ask(5, 'getSite', { id: '7' })).data).toMatchObject({ security_code: '4711', is_security_code: 1 });
  // Member 1 has joined this group and has a role in it, yet gets null where member 5 gets the
  // code.
  expect((await ask(1, 'getSite', { id: '7' })).data).toMatchObject({
    security_code: null,
    is_joined_user: 1,
    designation_name: 'Teacher',
  });
});

test('a shop is open only within its hours, by its own clock', async () => {
  // Replaces the date alone, so real timers keep running for whatever the back end awaits.
  vi.useFakeTimers({ toFake: ['Date'] });
  const backend = createBackend();
  const ask = startAsking(backend);
  const shop = backend.store.of(directorySeed).businesses.find(({ id }) => id === 1)!;
  const stateAt = async (time: string) => {
    // The offset is part of the time, so the result doesn't depend on the time zone of the
    // machine.
    vi.setSystemTime(`2027-01-${time}:00+05:30`);
    const { data } = await ask(1, 'getBusinessDetail', { business_id: '1' });
    return `${data.current_open_status} ${data.timings}`;
  };
  // The 2nd is a Saturday.
  expect(await stateAt('02T08:59')).toBe('Closed 9:00 AM - 6:30 PM');
  expect(await stateAt('02T09:00')).toBe('Open 9:00 AM - 6:30 PM');
  // The opening minute counts as open and the closing minute as closed.
  expect(await stateAt('02T18:30')).toBe('Closed 9:00 AM - 6:30 PM');
  expect(await stateAt('03T12:00')).toBe('Closed null');
  // Changes the object in the store that `ask` reads from. The new hours run past midnight, from
  // half past twelve at noon to one at night.
  for (const day of shop.hours) Object.assign(day, { open_close: 'Open', start_time: '12:30 PM', end_time: '1:00 AM' });
  expect(await stateAt('03T00:59')).toBe('Open 12:30 PM - 1:00 AM');
  expect(await stateAt('03T12:29')).toBe('Closed 12:30 PM - 1:00 AM');
  shop.hours.find(({ name }) => name === 'Sunday')!.open_close = 'Closed';
  // Early on Sunday the shop is still open from Saturday, though Sunday itself has no hours to
  // show.
  expect(await stateAt('03T00:59')).toBe('Open null');
  // Nothing runs on from the closed Sunday, so early Monday is closed and shows Monday's own
  // hours.
  expect(await stateAt('04T00:59')).toBe('Closed 12:30 PM - 1:00 AM');
  vi.useRealTimers();
});
