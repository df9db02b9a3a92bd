import { beforeEach, expect, test } from 'vitest';
import { signInAs, startBackend } from '@/testing/backend';
import { ask } from './ask';
import { bloodDonor } from './bloodDonors';
import { getRecentlyAddedBusinessListingMyVillage as entities, getVillageAllAdvertisement, inVillage } from './village';

const backend = startBackend();
beforeEach(() => signInAs(1));

const refusal = (data?: unknown) => ({ body: { status: 0, message: 'Nothing there', data } });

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
