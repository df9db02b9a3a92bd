/*
 * Declares the requests that concern a member's own place.
 */
import { mobile, post } from './notation';

/**
 * Shares its path with the directory's list of new businesses, but needs a token and the number 1
 * as `isMyVillage`.
 */
export const protocol = [
  post('updateUserLocation', 'updateUserLocation', 'userId locationId'),
  post(
    'getRecentlyAddedBusinessListingMyVillage',
    'getRecentlyAddedBusinessListing',
    'page# entity_type=place|person|business isMyVillage=1#',
    mobile,
  ),
  post('bloodDonor', 'getBloodDonorsList', 'page# limit=10 latitude longitude blood_groups city groupId'),
];
