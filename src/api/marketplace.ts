import type { Scalar } from './keys';
import { fixed, jpegs, type Kind, keys, nested } from './keys';
import { olderGet, olderPost, olderUpload } from './operation';

/** The marketplace speaks the older layer throughout. */
export const getMainCategory = olderGet('/api/getMainCategory', keys({ isSubCategory: fixed('false') }));

// Lists of ads
const all = keys({ limit: fixed('200') });
export const getAllAdvertisement = olderPost('/api/getAllAdvertisement', keys('user_id', all));
export const getAllAdvertisementSort = olderPost('/api/getAllAdvertisement', keys('sortBy user_id', all));
export const getAllAdvertisementFilter = olderPost(
  '/api/getAllAdvertisement',
  keys({ user_id: fixed('') }, 'searchText', { city: fixed('') }, 'category_id ads_type', all),
);
export const getMyAdvertisement = olderPost('/api/getMyAdvertisement', all);
export const getAllInterestedAdvertisement = olderPost('/api/getAllInterestedAdvertisement');

// One ad
export const getAdsDetailById = olderPost('/api/getAdsDetailById', keys('advertisement_id'));
export const sendAdvertisementEnquiry = olderPost(
  '/api/sendAdvertisementEnquiry',
  keys('advertisement_id title message'),
);
export const removeAdvertisement = olderPost('/api/removeAdvertisement', keys('advertisement_id'));

const onlyOne: Kind<Scalar> = { write: (id: Scalar) => [id] };
const ad = keys('name ads_type descriptions', { parent_category_id: onlyOne }, 'city price address', {
  video_link: nested,
});
export const addOrUpdateAds = olderPost('/api/addOrUpdateAds', ad);
export const editExtstingAd = olderPost('/api/addOrUpdateAds', keys(ad, 'id'));
export const uploadAdImages = olderUpload('/api/uploadAdsImage', keys('advertisement_id', { image_name: jpegs }));
