/*
 * Runs `HomeCubit` against the test back end and checks three things: which requests go out, what
 * is stored in the preferences, and which states listeners see. Whether a stored page was used
 * shows in the number of received operations, so the order of calls within a test matters. The
 * tests about stored pages first empty the preference concerned, as a page left there would change
 * the count.
 */
import { expect, test } from 'vitest';
import { Pref } from '@/core/Pref';
import { signInAs, startBackend } from '@/testing/backend';
import { HomeCubit } from './HomeCubit';

const backend = startBackend();
/**
 * Reads the received requests anew on each call, so a later count includes those sent in between.
 */
const operations = () => backend().received.map(({ operation }) => operation);

function start() {
  const cubit = new HomeCubit();
  const states: HomeCubit['state'][] = [];
  cubit.listen((state) => states.push(state));
  return { cubit, states };
}

const around = { latitude: '23.03', longitude: '72.58', groupId: '', city: '', state: '' };
/**
 * Page 1 without group, city, state or filter: the one kind of question that a stored page may
 * answer. Tests override single fields to leave that case.
 */
const plain = { ...around, page: 1, isFromGroup: false, isFromFilter: false };

test('only page 1 of the plain nearby list is kept, and only asked for again if the member wants that', async () => {
  await Pref.setString(Pref.nearByBusinessData, '');
  const { cubit } = start();
  const ids = async (question: Partial<typeof plain>) => {
    const outcome = await cubit.getNearByBusinesses({ ...plain, ...question });
    // Narrows the outcome to the success state, and lets an error state fail the test under its
    // own name.
    if (outcome.name !== 'GetNearbyBusinessesState') throw new Error(outcome.name);
    return outcome.model.data.map(({ id }) => id);
  };
  // The filtered and the group list are loaded before the plain one. Had either been stored, the
  // plain request would get it back and the comparisons below would fail.
  const elsewhere = await ids({ state: 'Rajasthan', isFromFilter: true });
  const group = await ids({ groupId: '5', isFromGroup: true });
  const first = await ids({});
  const second = await ids({ page: 2 });
  expect(first).toHaveLength(20);
  // Two pages of 20 without a shared id make 40.
  expect(new Set([...first, ...second]).size).toBe(40);
  expect(first).not.toEqual(elsewhere);
  expect(first).not.toEqual(group);
  expect(operations()).toHaveLength(4);
  // The same question again is answered from the store, so the count stays at 4.
  expect(await ids({})).toEqual(first);
  expect(operations()).toHaveLength(4);
  // `isFromFilter` skips the stored page, which makes this the fifth request.
  await ids({ isFromFilter: true });
  expect(operations()).toHaveLength(5);
});

test('the premium page is kept for Discover; a state filter, also an empty one, always asks', async () => {
  await Pref.setString(Pref.verifiedBusinessData, '');
  const { cubit } = start();
  await cubit.getVerifiedBusinesses(1, 'Gujarat');
  expect(backend().received[0]!.values).toMatchObject({ filterbystate: 'Gujarat', state: 'Gujarat' });
  expect(await Pref.getString(Pref.verifiedBusinessData)).toBe('');
  // The empty filter asks and stores the page; the next call, without a filter argument, is
  // answered from it. With the Gujarat request that makes two operations, not three.
  await cubit.getVerifiedBusinesses(1, '');
  await cubit.getVerifiedBusinesses(1);
  expect(operations()).toHaveLength(2);
  expect(cubit.state).toMatchObject({ model: JSON.parse(await Pref.getString(Pref.verifiedBusinessData)) });
});

test('a refusal shows its message, a reply without its list the general one, and a damaged row hides no other', async () => {
  const { cubit, states } = start();
  await cubit.getSubCategory('no-such-category');
  expect(states.map(({ name }) => name)).toEqual(['LoadingState', 'ErrorState']);
  expect(cubit.state).toMatchObject({ errorMsg: 'This category is no longer there.' });

  const nearby = { ...plain, isFromFilter: true };
  backend().trouble('getNearByBusinesses', { body: { status: 1, message: 'no list of businesses' } });
  await cubit.getNearByBusinesses(nearby);
  expect(cubit.state).toMatchObject({ errorMsg: 'Something went wrong. Please try again.' });
  // The null row is dropped, and the numeric id 7 of the other comes out as the string '7'.
  backend().trouble('getNearByBusinesses', { body: { status: 1, data: [null, { id: 7, name: 'Shop' }] } });
  await cubit.getNearByBusinesses(nearby);
  expect(cubit.state).toMatchObject({ model: { data: [{ id: '7', name: 'Shop' }] } });
});

test('every list of the directory can be read', async () => {
  await signInAs(1);
  const { cubit, states } = start();
  await cubit.getMainCategory(true);
  await cubit.getSubCategory('food-and-groceries');
  await cubit.getRecentlyJoinedBusinesses('1');
  await cubit.getBusinessListing('101', '1', 'AtoZ', '1');
  // With the loading states left out, one success state remains for each call, in the order in
  // which the calls were awaited.
  expect(states.map(({ name }) => name).filter((name) => name !== 'LoadingState')).toEqual([
    'GetMainCategoriesSuccessState',
    'GetSubCategoriesSuccessState',
    'GetRecentlyJoinedBusinessesState',
    'GetSearchBusinessesState',
  ]);
});
