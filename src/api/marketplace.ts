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

/** All requests of the marketplace use the older layer. */
export const getMainCategory = olderGet('/api/getMainCategory', keys({ isSubCategory: fixed('false') }), {
  reply: replyWith(rows(record(texts('category_id', 'name')))),
});

/** Reads a list of objects as a list of the addresses that they have under this key. */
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

/** Only the owner is told whether an ad is approved or closed. */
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
  /** The chat in which the member writes with the owner about the ad. */
  thread_id: textOf,
  ...texts('owner_name', 'owner_contact_number', 'owner_profile_image', 'business_id', 'business_name'),
  is_normal_view: textOf,
});
export type AdDetails = Read<typeof adDetails>;

// Lists of ads
const all = keys({ limit: fixed('200') });
const listOf = <Ad>(ad: Reader<Ad>) => ({
  // NaN if the reply has no count: that doesn't mean 0.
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
    // A second enquiry changes nothing about the ad, so nothing tells whether it has arrived.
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

/** A single category, sent as a list. Without one, the list has an empty text. */
const onlyOne: Kind<Scalar> = { write: (id: Scalar) => [textOf(id)] };
const ad = keys('name ads_type descriptions', { parent_category_id: onlyOne }, 'city price address', {
  video_link: nested,
});
/** Reads the id of a saved ad. Fails without one, since the pictures are uploaded next, for this id. */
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
/** Uploads pictures in place of all that the ad had. */
export const uploadAdImages = olderUpload('/api/uploadAdsImage', keys('advertisement_id', { image_name: jpegs }), {
  again: 'harmless',
  reply: commonResponse,
});
