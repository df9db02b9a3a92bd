/*
 * Declares the requests for advertisements, which go through the older layer throughout.
 */
import { older } from './notation';

/**
 * Both lists are true JSON lists and must be sent even when empty. An edit sends the same keys and
 * `id`.
 */
const AD = 'name ads_type descriptions parent_category_id[] city price address video_link[]';

/**
 * Four operations share the path `getAllAdvertisement` and differ in their keys, such as `sortBy`
 * or `isMyVillage`. Even a call without keys of its own expects the place and `application_id`;
 * the upload form doesn't. Its images come as `image_name[0]`, `image_name[1]` and so on.
 */
export const protocol = [
  older.get('getMainCategory', 'getMainCategory', 'isSubCategory=false'),
  older.post('getAllAdvertisement', 'getAllAdvertisement', 'user_id limit=200'),
  older.post('getAllAdvertisementSort', 'getAllAdvertisement', 'sortBy user_id limit=200'),
  older.post(
    'getAllAdvertisementFilter',
    'getAllAdvertisement',
    'user_id= searchText city= category_id ads_type limit=200',
  ),
  older.post('getVillageAllAdvertisement', 'getAllAdvertisement', 'user_id= limit=10 page# isMyVillage=1#'),
  older.post('getMyAdvertisement', 'getMyAdvertisement', 'limit=200'),
  older.post('getAllInterestedAdvertisement', 'getAllInterestedAdvertisement'),
  older.post('getAdsDetailById', 'getAdsDetailById', 'advertisement_id'),
  older.post('sendAdvertisementEnquiry', 'sendAdvertisementEnquiry', 'advertisement_id title message'),
  older.post('removeAdvertisement', 'removeAdvertisement', 'advertisement_id'),
  older.post('addOrUpdateAds', 'addOrUpdateAds', AD),
  older.post('editExtstingAd', 'addOrUpdateAds', `${AD} id`),
  older.form('uploadAdImages', 'uploadAdsImage', 'advertisement_id @image_name{}:image/jpeg'),
];
