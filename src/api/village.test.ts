import { beforeEach, expect, test } from 'vitest';
import { signInAs, startBackend } from '@/testing/backend';
import { ask } from './ask';
import { bloodDonor } from './bloodDonors';
import { eventList } from './events';
import { jobList } from './jobs';
import { newsList } from './news';
import { getCityListBySearch } from './places';
import { getAllPosts } from './posts';
import { getProfile } from './profile';
import {
  getRecentlyAddedBusinessListingMyVillage as entities,
  getVillageAllAdvertisement,
  inVillage,
  updateUserLocation,
} from './village';

const backend = startBackend();
beforeEach(() => signInAs(1));

const refusal = (data?: unknown) => ({ body: { status: 0, message: 'Nothing there', data } });

/** How many rows the first page of each of the village's lists has. */
async function firstPages(): Promise<Record<string, number>> {
  const page = 1;
  const isMyVillage = 1;
  const entitiesOf = async (entity_type: 'place' | 'person' | 'business') =>
    (await ask(inVillage(entities), { page, entity_type })).data.length;
  return {
    posts: (await ask(inVillage(getAllPosts), { user_id: '', limit: '10', page, isMyVillage: '1' })).data.length,
    ads: (await ask(inVillage(getVillageAllAdvertisement), { page })).data.ads.length,
    news: (await ask(inVillage(newsList), { category_id: '', searchText: '', limit: '10', page, isMyVillage: '1' }))
      .data.forYou.length,
    jobs: (await ask(inVillage(jobList), { title: '', site_id: '', page, isMyVillage })).data.length,
    events: (await ask(inVillage(eventList), { site_id: '', page, isMyVillage })).data.forYou.length,
    places: await entitiesOf('place'),
    persons: await entitiesOf('person'),
    businesses: await entitiesOf('business'),
  };
}

test('a village’s lists follow the home that the member chooses', async () => {
  const whole = { posts: 10, ads: 10, news: 10, jobs: 10, events: 5, places: 10, persons: 10, businesses: 10 };
  expect(await firstPages()).toEqual(whole);
  expect((await ask(entities, { page: 2, entity_type: 'place' })).data.length).toBeGreaterThan(0);

  const [abu] = (await ask(getCityListBySearch, { searchText: 'mount' })).data;
  await ask(updateUserLocation, { userId: '1', locationId: abu!.id });
  const { city, location_id, country_code } = (await ask(getProfile)).data;
  expect({ city, location_id, country_code }).toEqual({
    city: 'Mount Abu',
    location_id: abu!.id,
    country_code: '+91',
  });
  const none = { news: 0, jobs: 0, events: 0, places: 0, persons: 0, businesses: 0 };
  expect(await firstPages()).toMatchObject({ ...none, posts: 10, ads: 1 });
  await expect(ask(updateUserLocation, { userId: '1', locationId: 9999 })).rejects.toThrow('This place is unknown.');
});

test('a refusal with an empty list is a list without rows, any other a failure', async () => {
  const ads = () => ask(inVillage(getVillageAllAdvertisement), { page: 1 });
  for (const nothing of [[], { ads: [] }]) {
    backend().trouble('getAllAdvertisement', refusal(nothing));
    expect((await ads()).data.ads).toEqual([]);
  }
  for (const missing of [undefined, null, {}]) {
    backend().trouble('getAllAdvertisement', refusal(missing));
    await expect(ads()).rejects.toThrow('Nothing there');
  }
});

test('odd rows hide no others, and a reply without a list has failed', async () => {
  const question = { page: 1, latitude: '23.02', longitude: '72.57', blood_groups: [], city: '', groupId: '' };
  const body = (data: unknown) => ({ body: { status: 1, data } });
  backend().trouble('getBloodDonorsList', body([{ id: 42, phone: null, latitude: 23.5 }, 'x', {}]));
  const donors = (await ask(bloodDonor, question)).data;
  expect(donors.map(({ id, phone, latitude }) => [id, phone, latitude])).toEqual([
    ['42', '', '23.5'],
    ['', '', ''],
  ]);
  backend().trouble('getBloodDonorsList', body(undefined));
  await expect(ask(bloodDonor, question)).rejects.toThrow();
  backend().trouble('getRecentlyAddedBusinessListing', body([{ id: 1, parent_categories: 'none', address: 'null' }]));
  const [place] = (await ask(entities, { page: 1, entity_type: 'place' })).data;
  expect(place).toMatchObject({ id: '1', name: '', address: '' });
});

test('donors come nearest first, by blood group, city and group', async () => {
  const find = (more: object) =>
    ask(bloodDonor, {
      ...{ page: 1, latitude: '26.9196', longitude: '75.7878', blood_groups: [], city: '', groupId: '' },
      ...more,
    });
  const everybody = await find({});
  expect([everybody.total, everybody.loadMore, everybody.data[0]!.name]).toEqual([26, 1, expect.any(String)]);
  expect((await find({ blood_groups: ['B+'] })).total).toBe(12);
  expect((await find({ blood_groups: ['AB-'] })).data).toEqual([]);
  const inJaipur = (await find({ city: 'Jaipur', blood_groups: ['O+'] })).data;
  expect(inJaipur.map(({ id }) => id)).toEqual(everybody.data.slice(0, inJaipur.length).map(({ id }) => id));
  expect((await find({ city: 'Hawa Mahal' })).total).toBe(26);
  expect(Number((await find({ groupId: '6' })).total)).toBeLessThan(26);
});
