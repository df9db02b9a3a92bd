/*
 * Checks that the village's lists and the list of blood donors depend on where somebody is. The
 * first test counts the rows of each list, moves member 1 to another town and counts again. The
 * second varies one filter at a time against a fixed position and compares the totals and the
 * order.
 */
import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { bloodDonor } from '@/api/bloodDonors';
import { eventList } from '@/api/events';
import { jobList } from '@/api/jobs';
import { newsList } from '@/api/news';
import { getCityListBySearch } from '@/api/places';
import { getAllPosts } from '@/api/posts';
import { getProfile } from '@/api/profile';
import {
  getRecentlyAddedBusinessListingMyVillage as entities,
  getVillageAllAdvertisement,
  inVillage,
  updateUserLocation,
} from '@/api/village';
import { signInAs, startBackend } from '@/testing/backend';

startBackend();
beforeEach(() => signInAs(1));

/** Returns the number of rows on the first page of each of the village's lists. */
async function firstPages(): Promise<Record<string, number>> {
  const page = 1;
  const isMyVillage = 1;
  // Places, persons and businesses come from one request and differ only in the entity type.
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
  // A 10 means a full page and says nothing about how many rows follow. The request for page 2 of
  // the places shows that there are more.
  const whole = { posts: 10, ads: 10, news: 10, jobs: 10, events: 5, places: 10, persons: 10, businesses: 10 };
  expect(await firstPages()).toEqual(whole);
  expect((await ask(entities, { page: 2, entity_type: 'place' })).data.length).toBeGreaterThan(0);

  const [abu] = (await ask(getCityListBySearch, { searchText: 'mount' })).data;
  // The id comes from the search result, so the test doesn't depend on how places are numbered.
  await ask(updateUserLocation, { userId: '1', locationId: abu!.id });
  const { city, location_id, country_code } = (await ask(getProfile)).data;
  expect({ city, location_id, country_code }).toEqual({
    city: 'Mount Abu',
    location_id: abu!.id,
    country_code: '+91',
  });
  // Posts and ads are missing here because they don't drop to 0. The one ad left is for the mango
  // saplings, which the sample data puts in Mount Abu.
  const none = { news: 0, jobs: 0, events: 0, places: 0, persons: 0, businesses: 0 };
  expect(await firstPages()).toMatchObject({ ...none, posts: 10, ads: 1 });
  await expect(ask(updateUserLocation, { userId: '1', locationId: 9999 })).rejects.toThrow('This place is unknown.');
});

test('donors come nearest first, by blood group, city and group', async () => {
  // Values given in "more" replace the defaults, whose empty texts and lists filter nothing.
  const find = (more: object) =>
    ask(bloodDonor, {
      page: 1,
      latitude: '26.9196',
      longitude: '75.7878',
      blood_groups: [],
      city: '',
      groupId: '',
      ...more,
    });
  const everybody = await find({});
  expect([everybody.total, everybody.loadMore, everybody.data[0]!.name]).toEqual([26, 1, expect.any(String)]);
  expect((await find({ blood_groups: ['B+'] })).total).toBe(12);
  expect((await find({ blood_groups: ['AB-'] })).data).toEqual([]);
  // These donors must be the first ones of the unfiltered list, in the same order, which shows
  // that the nearest come first.
  const inJaipur = (await find({ city: 'Jaipur', blood_groups: ['O+'] })).data;
  expect(inJaipur.map(({ id }) => id)).toEqual(everybody.data.slice(0, inJaipur.length).map(({ id }) => id));
  // This name doesn't narrow the result: all 26 donors still come.
  expect((await find({ city: 'Hawa Mahal' })).total).toBe(26);
  expect(Number((await find({ groupId: '6' })).total)).toBeLessThan(26);
});
