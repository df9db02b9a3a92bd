import {
  isOn,
  numberOf,
  type Read,
  type Reader,
  record,
  recordOrEmpty,
  rows,
  textOf,
  texts,
  UnreadableReply,
} from '@/core/record';
import { byNewId } from './again';
import { ask } from './ask';
import { isSameText } from './isSameText';
import type { Scalar } from './keys';
import { fixed, jpegs, type Kind, keys, nested } from './keys';
import { commonResponse, olderGet, olderPost, olderRead, olderUpload, replyWith } from './operation';

/** The marketplace speaks the older layer throughout. */
export const getMainCategory = olderGet('/api/getMainCategory', keys({ isSubCategory: fixed('false') }), {
  reply: replyWith(rows(record(texts('category_id', 'name')))),
});

/** The addresses that a list of objects holds under one key. */
const addressesAt = (key: string): Reader<string[]> => {
  const objects = rows(record(texts(key)));
  return (value, at) => objects(value, at).flatMap((object) => object[key] || []);
};

const adFields = {
  ...texts('id', 'name', 'descriptions', 'address', 'city_name', 'state_name', 'country_name', 'created_at'),
  ...texts('ads_type_text', 'user_id'),
  advertisement_images: addressesAt('original_url'),
};
export const advertisement = record(adFields);
/** An ad as every list has it. */
export type Advertisement = Read<typeof advertisement>;

/** Only the owner is told how an ad stands. */
const ownFields = { ...adFields, approved: isOn, is_closed: isOn };
const ownAdvertisement = record(ownFields);
export type OwnAdvertisement = Read<typeof ownAdvertisement>;

const adDetails = record({
  ...ownFields,
  /** `ads_type` is the code of its kind; `city` is what an edit sends back. */
  ...texts('ads_type', 'price', 'city', 'parent_category_ids'),
  advertisement_videos: addressesAt('url'),
  is_interest: isOn,
  interest_count: (count: unknown) => numberOf(count),
  /** Where the member talks with the owner about it. */
  thread_id: textOf,
  ...texts('owner_name', 'owner_contact_number', 'owner_profile_image', 'business_id', 'business_name'),
  is_normal_view: textOf,
});
export type AdDetails = Read<typeof adDetails>;

// Lists of ads
const all = keys({ limit: fixed('200') });
const listOf = <Ad>(ad: Reader<Ad>) => ({
  // Not every reply has a count, which is no count of 0.
  reply: replyWith(recordOrEmpty({ ads: rows(ad) }), { totalCount: (count: unknown) => numberOf(count, Number.NaN) }),
});
const ads = listOf(advertisement);
export const getAllAdvertisement = olderRead('/api/getAllAdvertisement', keys('user_id', all), ads);
export const getAllAdvertisementSort = olderRead('/api/getAllAdvertisement', keys('sortBy user_id', all), ads);
export const getAllAdvertisementFilter = olderRead(
  '/api/getAllAdvertisement',
  keys({ user_id: fixed('') }, 'searchText', { city: fixed('') }, 'category_id ads_type', all),
  ads,
);
export const getMyAdvertisement = olderRead('/api/getMyAdvertisement', all, listOf(ownAdvertisement));
export const getAllInterestedAdvertisement = olderRead('/api/getAllInterestedAdvertisement', {}, ads);

// One ad
export const getAdsDetailById = olderRead('/api/getAdsDetailById', keys('advertisement_id'), {
  reply: replyWith(adDetails),
});
export const sendAdvertisementEnquiry = olderPost(
  '/api/sendAdvertisementEnquiry',
  keys('advertisement_id title message'),
  {
    about: ['advertisement_id'],
    // Nothing tells a second time from the one before.
    again: async (ad) => ((await isInterested(ad)) ? 'unclear' : { isDone: isInterested }),
    reply: commonResponse,
  },
);
const isInterested = async ({ advertisement_id }: { advertisement_id: Scalar }) =>
  (await ask(getAdsDetailById, { advertisement_id })).data.is_interest;
const ownAds = async () => (await ask(getMyAdvertisement)).data.ads;
export const removeAdvertisement = olderPost('/api/removeAdvertisement', keys('advertisement_id'), {
  again: {
    isDone: async ({ advertisement_id }) =>
      (await ownAds()).every(({ id, is_closed }) => is_closed || id !== textOf(advertisement_id)),
  },
  reply: commonResponse,
});

/** An ad without a category goes out with an empty one. */
const onlyOne: Kind<Scalar> = { write: (id: Scalar) => [textOf(id)] };
const ad = keys('name ads_type descriptions', { parent_category_id: onlyOne }, 'city price address', {
  video_link: nested,
});
/** Its pictures follow under the id, so a reply without one is no success. */
const savedId: Reader<string> = (id, at = '') => {
  if (textOf(id) === '') throw new UnreadableReply(at, 'an id');
  return textOf(id);
};
const saved = { reply: replyWith(record({ id: savedId })) };
export const addOrUpdateAds = olderPost('/api/addOrUpdateAds', ad, {
  about: [],
  again: ({ name }) =>
    byNewId(
      async () => (await ownAds()).flatMap((own) => (isSameText(own.name, name) ? own.id : [])),
      (id) => ({ data: { id } }),
    ),
  ...saved,
});
export const editExtstingAd = olderPost('/api/addOrUpdateAds', keys(ad, 'id'), { again: 'harmless', ...saved });
/** They take the place of all that the ad had. */
export const uploadAdImages = olderUpload('/api/uploadAdsImage', keys('advertisement_id', { image_name: jpegs }), {
  again: 'harmless',
  reply: commonResponse,
});
