/*
 * Checks the JSON of the directory's replies and derives the types of the pages from those same
 * checks. Each exported reader is built from small ones: reply adds the fields around the data,
 * needed insists on a list, and businessPage holds the shape that two of the replies share.
 */
import {
  type Fields,
  integer,
  json,
  list,
  looseFields,
  type Read,
  type Reader,
  record,
  text,
  UnreadableReply,
} from '@/core/record';

/** A list without which the reply says nothing. */
const needed =
  <T>(item: Reader<T>): Reader<T[]> =>
  (value, at = '') => {
    // Checked before list runs, so that a missing list fails here with its place in the reply.
    if (!Array.isArray(value)) throw new UnreadableReply(at, 'a list');
    return list(item)(value, at);
  };

/**
 * Takes only true and false: a 1 or the text "true" makes the reply unreadable.
 */
const truth: Reader<boolean> = (value, at = '') => {
  if (typeof value !== 'boolean') throw new UnreadableReply(at, 'a truth value');
  return value;
};

/**
 * The given fields are spread last, so one of the same name would replace status or message.
 */
const reply = <F extends Fields>(fields: F) => record({ ...looseFields('status', 'message'), ...fields });

export const getMainCategoryResponse = reply({
  data: needed(
    record({
      ...looseFields('category_id', 'name', 'category_slug', 'image_url'),
      sub_category: list(record({ category_id: integer, name: text, category_slug: text, image_url: text })),
    }),
  ),
});
export type GetMainCategoryResponse = Read<typeof getMainCategoryResponse>;
export type MainCategoriesData = GetMainCategoryResponse['data'][number];

/**
 * Here data is one category with its children, not a list of categories as in
 * getMainCategoryResponse.
 */
export const getSubCategoriesResponse = reply({
  data: record({
    ...looseFields('category_id', 'name', 'category_slug', 'image_url', 'banner_image_url'),
    sub_category: needed(
      record({
        ...looseFields('category_id', 'name', 'category_slug', 'sub_category_count'),
        isBusiness: truth,
        ...looseFields('image_url', 'category_logo'),
      }),
    ),
  }),
});
export type GetSubCategoriesResponse = Read<typeof getSubCategoriesResponse>;
export type SubCategoryData = GetSubCategoriesResponse['data'];

const categoryFields = looseFields('category_id', 'category_name', 'category_slug', 'cat_logo', 'category_logo');

/**
 * The pages differ only in what a parent category holds, so that is the parameter.
 */
function businessPage<F extends Fields>(parentCategory: F) {
  const business = record({
    ...looseFields('id', 'name', 'business_slug', 'user_name', 'user_id'),
    owners: json,
    parent_categories: needed(record(parentCategory)),
    ...looseFields('categories_name_list', 'descriptions', 'phone', 'country_code', 'mobile', 'latitude', 'longitude'),
    ...looseFields('address', 'street_address', 'locality', 'country', 'state', 'city', 'taluka', 'district'),
    ...looseFields('pincode', 'email_id', 'website_url', 'membership_type', 'is_normal_view', 'entity_type'),
    ...looseFields('membership_type_icon', 'business_image', 'logo_thumbnail'),
  });
  return reply({ ...looseFields('businessesTotalCount'), data: needed(business) });
}

/** A page of the premium or nearby businesses. Written back as JSON it is the same page: the caches rely on it. */
export const getNearbyBusinessesRepsponse = businessPage({ ...categoryFields, ...looseFields('application_id') });
export type GetNearbyBusinessesRepsponse = Read<typeof getNearbyBusinessesRepsponse>;
export type BusinessListingData = GetNearbyBusinessesRepsponse['data'][number];

/**
 * The same page, but its parent categories have no application_id.
 */
export const getRecentlyJoinedBusinessRes = businessPage(categoryFields);
export type GetRecentlyJoinedBusinessRes = Read<typeof getRecentlyJoinedBusinessRes>;
