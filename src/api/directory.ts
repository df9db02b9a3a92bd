import { json, looseFields, type Read, type Reader, record, rows, text, texts, UnreadableReply } from '@/core/record';
import { fixed, keys, number, oneOf } from './keys';
import { get, mobile, olderRead, read, replyWith } from './operation';
import { postRecord } from './posts';

/** As `rows`, but fails if the reply has no list: that doesn't mean an empty one. */
export const requiredRows =
  <T>(row: Reader<T>): Reader<T[]> =>
  (value, at = '') => {
    if (!Array.isArray(value)) throw new UnreadableReply(at, 'a list');
    return rows(row)(value);
  };

// Categories
const category = texts('category_id', 'name', 'category_slug', 'image_url');
const getMainCategoryResponse = replyWith(requiredRows(record({ ...category, sub_category: rows(record(category)) })));
export type GetMainCategoryResponse = Read<typeof getMainCategoryResponse>;
export type MainCategoriesData = GetMainCategoryResponse['data'][number];

const subCategory = record({ ...category, ...texts('sub_category_count', 'isBusiness', 'category_logo') });
const getSubCategoriesResponse = replyWith(
  record({ ...category, ...texts('banner_image_url'), sub_category: requiredRows(subCategory) }),
);
export type GetSubCategoriesResponse = Read<typeof getSubCategoriesResponse>;
export type SubCategoryData = GetSubCategoriesResponse['data'];

/** The reply has sub-categories only if `isSubCategory` asks for them. */
export const getMainCategory = get('getMainCategory', keys('isSubCategory'), {
  token: false,
  reply: getMainCategoryResponse,
});
export const getSubCategory = read('getSubCategory', keys('category_slug'), {
  token: false,
  reply: getSubCategoriesResponse,
});
/** The types that a survey or a document template can have. */
export const getCategory = read('getCategory', keys({ key: oneOf('surveyCategory', 'document_category') }), {
  reply: replyWith(rows(text)),
});

// Lists of businesses
const onCard = {
  ...texts('id', 'name', 'user_name', 'address', 'categories_name_list'),
  ...texts('logo_thumbnail', 'membership_type_icon', 'is_normal_view'),
};
const listedBusiness = record(onCard);
/** The fields of a business that every list has. */
export type ListedBusiness = Read<typeof listedBusiness>;

const business = record({
  ...onCard,
  ...texts('business_slug', 'user_id', 'descriptions', 'phone', 'country_code', 'mobile', 'latitude', 'longitude'),
  ...texts('street_address', 'locality', 'country', 'state', 'city', 'taluka', 'district', 'pincode', 'email_id'),
  ...texts('website_url', 'membership_type', 'entity_type', 'business_image'),
  owners: json,
  parent_categories: rows(
    record(texts('category_id', 'application_id', 'category_name', 'category_slug', 'cat_logo', 'category_logo')),
  ),
});
/** A page of businesses, with how many there are in all. Also reads the copy stored on the device. */
export const getNearbyBusinessesRepsponse = replyWith(requiredRows(business), looseFields('businessesTotalCount'));
export type GetNearbyBusinessesRepsponse = Read<typeof getNearbyBusinessesRepsponse>;
export type BusinessListingData = GetNearbyBusinessesRepsponse['data'][number];

const businessListing = replyWith(record({ ...texts('category_name'), businesses: requiredRows(listedBusiness) }));
export type BusinessListing = Read<typeof businessListing>;

export const getBusinessListing = read(
  'getBusinessListing',
  keys(
    'category_id page',
    { sortBy: oneOf('relevance', 'popular', 'nearMe', 'AtoZ', 'ZtoA'), latitude: fixed(''), longitude: fixed('') },
    'all',
  ),
  { headers: mobile, reply: businessListing },
);
export const getRecentlyAddedBusinessListing = read('getRecentlyAddedBusinessListing', keys('page'), {
  token: false,
  headers: mobile,
  reply: getNearbyBusinessesRepsponse,
});
export const getPremiumBusinesses = get('getPremiumBusinesses', keys('page filterbystate city state'), {
  token: false,
  headers: mobile,
  reply: getNearbyBusinessesRepsponse,
});
/** The premium businesses of every place. */
export const getAllPremiumBusinesses = get('getPremiumBusinesses', keys('page', { filterbystate: fixed('') }), {
  token: false,
  headers: mobile,
  reply: getNearbyBusinessesRepsponse,
});
export const getNearByBusinesses = read(
  'getNearByBusinesses',
  keys({ page: number, sortBy: fixed('nearMe') }, 'latitude longitude', { radius: fixed('25') }, 'groupId city state'),
  { token: false, headers: mobile, reply: getNearbyBusinessesRepsponse },
);

// Search
const foundEntry = record({
  ...texts('id', 'name', 'business_logo_url', 'address', 'categories', 'category_slug', 'category_logo'),
  owners: rows(record(texts('full_name'))),
});
/** A business, place, person or category. Categories alone have a slug and a logo of their own. */
export type FoundEntry = Read<typeof foundEntry>;
const entries = rows(foundEntry);

const suggestions = record({
  businessList: entries,
  placeList: entries,
  personList: entries,
  categoryList: entries,
});
export type Suggestions = Read<typeof suggestions>;

export const searchAutocomplete = olderRead('/api/searchAutocomplete', keys('searchText'), {
  reply: replyWith(suggestions),
});
/** The form of the reply depends on the `resultType`: `searchReplies` has the readers. */
export const searchBusinesses = olderRead(
  '/api/searchBusinesses',
  keys('searchText', { limit: fixed('10'), sortBy: fixed('nearMe') }, 'resultType page city state'),
);
export const searchReplies = {
  all: replyWith(
    record({
      businessList: entries,
      placeList: entries,
      categoryList: entries,
      person: entries,
      posts: rows(postRecord),
    }),
  ),
  entries: replyWith(entries),
  posts: replyWith(rows(postRecord)),
};
