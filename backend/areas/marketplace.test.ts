/*
 * Plays through the marketplace by way of the client's functions: who sees which ads, how an
 * enquiry starts a thread, and how an ad is made, changed and closed. Member 1 is signed in at the
 * start of each test. The last test needs its order, as it uses the id of the ad that it has saved
 * first.
 */
import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { homepage } from '@/api/home';
import {
  addOrUpdateAds,
  editExtstingAd,
  getAdsDetailById,
  getAllAdvertisement,
  getAllAdvertisementFilter,
  getAllAdvertisementSort,
  getAllInterestedAdvertisement,
  getMainCategory,
  getMyAdvertisement,
  removeAdvertisement,
  sendAdvertisementEnquiry,
  uploadAdImages,
} from '@/api/marketplace';
import { signInAs, startBackend } from '@/testing/backend';

startBackend();
beforeEach(() => signInAs(1));

const details = async (advertisement_id: string) => (await ask(getAdsDetailById, { advertisement_id })).data;
const names = ({ data }: { data: { ads: { name: string }[] } }) => data.ads.map(({ name }) => name);
/**
 * The form of a new ad, with the name of its city; the tests spread it and change single fields.
 */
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
const picture = (name: string) => new File([name], name);

test('everybody sees the open ads, the home page the first of them, and owners all of their own', async () => {
  const everybodys = await ask(getAllAdvertisement, { user_id: '' });
  // The list isn't split into pages, so the count is that of all open ads.
  expect(everybodys.totalCount).toBe(24);
  expect((await ask(homepage)).data.marketPlaceAds.map(({ name }) => name)).toEqual(names(everybodys).slice(0, 4));
  expect(names(await ask(getAllAdvertisement, { user_id: '1' }))).toEqual(['Hand loom, hardly used']);
  const own = (await ask(getMyAdvertisement)).data.ads;
  // Owners also see what others don't: an ad that is waiting for approval and one that is closed.
  expect(own.map(({ approved, is_closed }) => [approved, is_closed])).toEqual([
    [true, false],
    [false, false],
    [true, true],
  ]);
  expect(names(await ask(getAllInterestedAdvertisement))).toEqual(['Garden swing']);

  // Popular means most enquiries, so the ad with the most comes first.
  expect(names(await ask(getAllAdvertisementSort, { user_id: '', sortBy: 'popular' }))[0]).toBe('Teak dining table');
  const { category_id } = (await ask(getMainCategory)).data.find(({ name }) => name === 'Education')!;
  // ' MATHS' needs trimming and lower case to match. The kind '0' is a text and so counts as a
  // filter; the next check, with '1', shows that the kind really is compared.
  const filter = { searchText: ' MATHS', category_id, ads_type: '0' };
  expect(names(await ask(getAllAdvertisementFilter, filter))).toEqual(['Tutor for class 9 maths']);
  expect((await ask(getAllAdvertisementFilter, { ...filter, ads_type: '1' })).totalCount).toBe(0);
});

test('an enquiry opens a thread with the owner, once they take it', async () => {
  const send = (advertisement_id: string) =>
    ask(sendAdvertisementEnquiry, { advertisement_id, title: '', message: 'Is it still there?' });
  // Two different refusals: ad 4 is closed to enquiries, ad 5 belongs to the member who asks.
  await expect(send('4')).rejects.toThrow('The owner takes no more enquiries.');
  await expect(send('5')).rejects.toThrow('your own');
  // Before and after the enquiry, the count goes from 4 to 5, and only then is there a thread to
  // open.
  expect(await details('1')).toMatchObject({ is_interest: false, interest_count: 4, thread_id: '' });
  await send('1');
  expect(await details('1')).toMatchObject({ is_interest: true, interest_count: 5, thread_id: '505' });
});

test('a new ad waits for the club, with its pictures in their order, and an edit keeps its id', async () => {
  const { id } = (await ask(addOrUpdateAds, told)).data;
  // The same form again, still without an id, would be a second ad of the same name by the same
  // owner.
  await expect(ask(addOrUpdateAds, told)).rejects.toThrow('You already have an advertisement with this name.');
  // 'b' comes before 'a' so that sorting the pictures by name would be noticed.
  await ask(uploadAdImages, { advertisement_id: id, image_name: [picture('b.jpg'), picture('a.jpg')] });
  const made = await details(id);
  expect(made).toMatchObject({ city_name: 'Surat', approved: false, parent_category_ids: '', user_id: '1' });
  expect(made.advertisement_images.map((url) => url.split('/').at(-1))).toEqual(['b.jpg', 'a.jpg']);

  // A saved ad has the id of its city, whereas `told` has the name. The edit below sends that id,
  // and the city must still be found.
  const { city } = made;
  expect((await ask(editExtstingAd, { ...told, id, city, name: 'Old spindle' })).data.id).toBe(id);
  expect(await details(id)).toMatchObject({ name: 'Old spindle', city_name: 'Surat' });
  await ask(removeAdvertisement, { advertisement_id: id });
  // Closing doesn't delete: the owner still has the ad in their list.
  expect((await ask(getMyAdvertisement)).data.ads[0]).toMatchObject({ id, is_closed: true });

  await signInAs(2);
  // This ad was never approved, so to another member it looks as if it didn't exist. Ad 5 can be
  // seen, and is refused for its owner instead.
  await expect(details(id)).rejects.toThrow('This advertisement is no longer there.');
  await expect(ask(removeAdvertisement, { advertisement_id: '5' })).rejects.toThrow('isn’t yours');
  await expect(ask(editExtstingAd, { ...told, id: '5' })).rejects.toThrow('isn’t yours');
});
