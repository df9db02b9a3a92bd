import { fixed, keys } from './keys';
import { mobile, post } from './operation';

/** An entity is a business or a place in the extended view. `language` is its name in lower case, no code. */
export const getEntityNearBy = post('getEntityNearBy', keys('entity_id'), { token: false });
export const getEntityKnowMore = post('getEntityKnowMore', keys('entity_id language'), { token: false });
export const getEntityCustomDetails = post('getEntityCustomDetails', keys('entity_id language'), { token: false });
export const getEntityInOtherLang = post('getEntityInOtherLang', keys('entity_id language'), { token: false });
export const getEntityVideo = post('getEntityVideo', keys('entity_id'), { token: false });
export const getVideoById = post('getVideoById', keys('id'), { token: false });
/** Which sections the view of such an entity has. */
export const getSubAssetTypeFields = post('getSubAssetTypeFields', keys('category_id asset_type_id'), {
  token: false,
});
export const suggestDescription = post(
  'suggestDescription',
  keys('entity_id', { entity_know_more_id: fixed('0') }, 'description'),
  { headers: mobile },
);
