import { fixed, keys, number, oneOf } from './keys';
import { get, mobile, olderPost, post } from './operation';

// Categories
export const getMainCategory = get('getMainCategory', keys('isSubCategory'), { token: false });
export const getSubCategory = post('getSubCategory', keys('category_slug'), { token: false });
/** The types that a survey or a document template can have. */
export const getCategory = post('getCategory', keys({ key: oneOf('surveyCategory', 'document_category') }));

// Lists of businesses
export const getBusinessListing = post(
  'getBusinessListing',
  keys(
    'category_id page',
    { sortBy: oneOf('relevance', 'popular', 'nearMe', 'AtoZ', 'ZtoA'), latitude: fixed(''), longitude: fixed('') },
    'all',
  ),
  { headers: mobile },
);
export const getRecentlyAddedBusinessListing = post('getRecentlyAddedBusinessListing', keys('page'), {
  token: false,
  headers: mobile,
});
export const getPremiumBusinesses = get('getPremiumBusinesses', keys('page filterbystate city state'), {
  token: false,
  headers: mobile,
});
/** The premium businesses of every place. */
export const getAllPremiumBusinesses = get('getPremiumBusinesses', keys('page', { filterbystate: fixed('') }), {
  token: false,
  headers: mobile,
});
export const getNearByBusinesses = post(
  'getNearByBusinesses',
  keys({ page: number, sortBy: fixed('nearMe') }, 'latitude longitude', { radius: fixed('25') }, 'groupId city state'),
  { token: false, headers: mobile },
);

// Search
export const searchAutocomplete = olderPost('/api/searchAutocomplete', keys('searchText'));
export const searchBusinesses = olderPost(
  '/api/searchBusinesses',
  keys('searchText', { limit: fixed('10'), sortBy: fixed('nearMe') }, 'resultType page city state'),
);
