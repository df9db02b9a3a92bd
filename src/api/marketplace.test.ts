/*
 * Checks how ad operations take incomplete replies from a local back end, whose answer a test can
 * replace through `trouble`.
 */
import { beforeEach, expect, test } from 'vitest';
import { signInAs, startBackend } from '@/testing/backend';
import { ask } from './ask';
import { addOrUpdateAds, getAdsDetailById } from './marketplace';

const backend = startBackend();
beforeEach(() => signInAs(1));

const details = async (advertisement_id: string) => (await ask(getAdsDetailById, { advertisement_id })).data;
const told = {
  name: 'Spindle',
  ads_type: '1',
  descriptions: 'Of walnut',
  parent_category_id: null,
  city: 'Surat',
  price: '',
  address: '',
  video_link: [],
};

test('an ad that lacks what others have can be read', async () => {
  expect(await details('8')).toMatchObject({ ads_type_text: '', city_name: '', user_id: '', advertisement_images: [] });
  // The text "null" is read as no thread, and both pictures vanish: one has no address, the other
  // is no object.
  backend().trouble('getAdsDetailById', {
    body: { status: 1, data: { id: 3, thread_id: 'null', advertisement_images: [{ original_url: null }, null] } },
  });
  expect(await details('3')).toMatchObject({ id: '3', thread_id: '', is_interest: false, advertisement_images: [] });
});

test('a saved ad without an id is no success, since its pictures couldn’t follow', async () => {
  // A `status` of 1 alone would pass as a success; it is the reader of `id` that throws.
  backend().trouble('addOrUpdateAds', { body: { status: 1, message: 'Saved', data: {} } });
  await expect(ask(addOrUpdateAds, told)).rejects.toThrow();
});
