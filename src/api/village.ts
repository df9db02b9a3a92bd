import { fixed, keys, number, oneOf } from './keys';
import { mobile, olderPost, post } from './operation';

export const updateUserLocation = post('updateUserLocation', keys('userId locationId'));
export const getRecentlyAddedBusinessListingMyVillage = post(
  'getRecentlyAddedBusinessListing',
  keys({ page: number, entity_type: oneOf('place', 'person', 'business'), isMyVillage: fixed(1) }),
  { headers: mobile },
);
export const getVillageAllAdvertisement = olderPost(
  '/api/getAllAdvertisement',
  keys({ user_id: fixed(''), limit: fixed('10'), page: number, isMyVillage: fixed(1) }),
);
