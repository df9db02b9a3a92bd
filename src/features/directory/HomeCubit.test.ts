import { expect, test } from 'vitest';
import { Pref } from '@/core/Pref';
import { startBackend } from '@/testing/backend';
import { HomeCubit, type HomeState } from './HomeCubit';

const backend = startBackend();
const names = (states: HomeState[]) => states.map(({ name }) => name);
const operations = () => backend().received.map(({ operation }) => operation);

function start() {
  const cubit = new HomeCubit();
  const states: HomeState[] = [];
  cubit.listen((state) => states.push(state));
  return { cubit, states };
}

const around = { latitude: '23.03', longitude: '72.58', groupId: '', city: '', state: '' };
const plain = { ...around, page: 1, isFromGroup: false, isFromFilter: false };

test('only page 1 of the plain nearby list is kept, and only asked for once', async () => {
  await Pref.setString(Pref.nearByBusinessData, '');
  const { cubit } = start();
  const ids = async (question: Partial<typeof plain>) => {
    const outcome = await cubit.getNearByBusinesses({ ...plain, ...question });
    if (outcome.name !== 'GetNearbyBusinessesState') throw new Error(outcome.name);
    return outcome.model.data.map(({ id }) => id);
  };
  const elsewhere = await ids({ state: 'Rajasthan', isFromFilter: true });
  const group = await ids({ groupId: '5', isFromGroup: true });
  const first = await ids({});
  const second = await ids({ page: 2 });
  expect(first).toHaveLength(20);
  expect(new Set([...first, ...second]).size).toBe(40);
  expect(first).not.toEqual(elsewhere);
  expect(first).not.toEqual(group);
  expect(operations()).toHaveLength(4);
  expect(await ids({})).toEqual(first);
  expect(operations()).toHaveLength(4);
});

test('the premium page is kept for Discover; a state filter, also an empty one, always asks', async () => {
  await Pref.setString(Pref.verifiedBusinessData, '');
  const { cubit } = start();
  await cubit.getVerifiedBusinesses(1, 'Gujarat');
  expect(await Pref.getString(Pref.verifiedBusinessData)).toBe('');
  await cubit.getVerifiedBusinesses(1, '');
  await cubit.getVerifiedBusinesses(1);
  expect(operations()).toHaveLength(2);
  expect(cubit.state).toMatchObject({ model: JSON.parse(await Pref.getString(Pref.verifiedBusinessData)) });
});

test('a refusal shows its message, a failure what the member can do', async () => {
  const { cubit, states } = start();
  await cubit.getSubCategory('no-such-category');
  expect(states.at(-1)).toMatchObject({ name: 'ErrorState', errorMsg: 'This category is no longer there.' });

  backend().trouble('getBusinessListing', { body: { status: 0 } });
  await cubit.getBusinessListing('101', '1', 'relevance', '1');
  backend().trouble('getNearByBusinesses', { body: { status: 1, message: 'no list of businesses' } });
  await cubit.getNearByBusinesses({ ...plain, isFromFilter: true });
  expect(names(states)).toEqual([
    'LoadingState',
    'ErrorState',
    'LoadingState',
    'ErrorState',
    'LoadingState',
    'ErrorState',
  ]);
  expect(states.slice(2).every((state) => state.name !== 'ErrorState' || state.errorMsg !== '')).toBe(true);
});

test('every list of the directory can be read', async () => {
  await Pref.setString(Pref.loginToken, '1.sample');
  const { cubit, states } = start();
  await cubit.getMainCategory(true);
  await cubit.getSubCategory('food-and-groceries');
  await cubit.getRecentlyJoinedBusinesses('1');
  await cubit.getBusinessListing('101', '1', 'AtoZ', '1');
  expect(names(states).filter((name) => name !== 'LoadingState')).toEqual([
    'GetMainCategoriesSuccessState',
    'GetSubCategoriesSuccessState',
    'GetRecentlyJoinedBusinessesState',
    'GetSearchBusinessesState',
  ]);
  expect(backend().mistakes).toEqual([]);
});
