import {
  type Loose,
  list,
  loose,
  looseFields,
  numberOf,
  type Read,
  type Reader,
  record,
  recordOrEmpty,
  rows,
  text,
  textOf,
  texts,
} from '@/core/record';
import { ask } from './ask';
import { isSameText } from './isSameText';
import { file, fixed, keys } from './keys';
import { commonResponse, mobile, olderRead, post, read, replyWith, upload } from './operation';

/** A field as it came; an empty text if it's missing. */
const given: Reader<Loose> = (value) => loose(value) ?? '';

const subCategory = record(looseFields('id', 'name'));
const categoryHierarchy = record({ ...looseFields('id', 'name'), sub_category: list(subCategory) });
/** A main category, with those of its sub-categories that the business has chosen. */
export type Category_hierarchy = Read<typeof categoryHierarchy>;

const businessImages = record(looseFields('id', 'image_name'));

/** Links to online stores, each with the id of the store's kind. The reply to a save of them has the same form. */
export const onlineStores = list(record(looseFields('id', 'name', 'logo', 'url')));

const hoursOperation = record(looseFields('name', 'start_time', 'end_time', 'open_close'));
/** A weekday, open only if `open_close` is "Open". */
export type HoursOperation = Read<typeof hoursOperation>;

const owners = record(looseFields('id', 'name', 'email', 'country_code', 'phone', 'image_url'));
export type Owners = Read<typeof owners>;

const offer = record(looseFields('id', 'name', 'image_url'));
export type Products = Read<typeof offer>;
export type Services = Products;

const businessActivities = record(looseFields('id', 'business_id', 'activity_title'));

const reviews = record(looseFields('id', 'rating', 'name', 'timestamp', 'review', 'image_url', 'user_business_id'));
export type Reviews = Read<typeof reviews>;

const rating = recordOrEmpty({
  ...looseFields('avg_rating', 'user_rating', 'start_5_rating', 'start_4_rating', 'start_3_rating'),
  ...looseFields('start_2_rating', 'start_1_rating', 'total'),
  reviews: rows(reviews),
});
/** `start_5_rating` to `start_1_rating` are the shares of all ratings that have so many stars, from 0 to 1. */
export type Rating = Read<typeof rating>;

const businessDataList = record({
  user_id: given,
  user_name: given,
  suggested_categories: given,
  ...looseFields('created_by_agent'),
  category_hierarchy: list(categoryHierarchy),
  parent_categories: rows(
    record(looseFields('category_id', 'category_name', 'category_slug', 'cat_logo', 'category_logo')),
  ),
  ...looseFields('parent_category_name', 'categories_name_list', 'id', 'name', 'business_slug', 'entity_type'),
  ...looseFields('asset_type_id', 'website_color_theme', 'website_url_slug', 'business_logo'),
  ...looseFields('business_logo_original', 'default_image'),
  business_images: rows(businessImages),
  ...looseFields('full_address', 'address', 'street_address', 'locality', 'country', 'state', 'city', 'taluka'),
  ...looseFields('district', 'pincode', 'phone', 'country_code', 'mobile', 'email', 'latitude', 'longitude'),
  ...looseFields('website', 'membership_type', 'membership_type_icon', 'basic_membership_message'),
  ...looseFields('year_of_establishment', 'descriptions', 'short_description', 'approved', 'verified'),
  online_stores: onlineStores,
  languages: rows(text),
  ...looseFields('current_open_status', 'timings'),
  hoursOperation: list(hoursOperation),
  ...looseFields('timezone', 'metatags', 'seo_meta_tags', 'seo_meta_description', 'visits'),
  owners: rows(owners),
  social_profiles: recordOrEmpty(
    looseFields('facebook_url', 'twitter_url', 'linkedin_url', 'instagram_url', 'online_store_url'),
  ),
  products: rows(offer),
  document: rows(offer),
  services: rows(offer),
  business_activities: list(businessActivities),
  rating,
});
/** The whole record of a business, a place or a person. Lists and parts that the reply lacks are empty. */
export type BusinessDataList = Read<typeof businessDataList>;

/** Reads a business, from a reply or from the copy stored on the device. */
export const businessDetails = replyWith(businessDataList);
export type GetBusinessDetails = Read<typeof businessDetails>;

export const getBusinessDetails = read('getBusinessDetail', keys('business_id'), { reply: businessDetails });
/** The business that a shared link names. */
export const getBusinessDetailsFromSlug = read('getBusinessDetail', keys('business_slug reference_by'), {
  reply: businessDetails,
});
export const sendEnquiry = post('sendEnquiry', keys({ title: fixed('New Enquiry') }, 'message business_id'), {
  again: 'unclear',
  reply: commonResponse,
});
export const claimEntity = upload('claimEntity', keys('entity_id', { document: file }), {
  again: 'unclear',
  reply: commonResponse,
});
/** Makes a QR code: `url` is the address of its picture, `business_url` the one that the code holds. */
export const generateQrCode = olderRead('/api/generateQrCode', keys('business_id'), {
  reply: replyWith(recordOrEmpty(texts('url', 'business_url'))),
});

// Ratings, with all reviews at once
const getBusinessRatingModel = replyWith(rating);
export const getBusinessRatings = read('getBusinessRatings', keys('business_id'), {
  headers: mobile,
  reply: getBusinessRatingModel,
});
export const getBusinessRatingsForExtendedView = read('getBusinessRatings', keys('business_id', { page: fixed('') }), {
  headers: mobile,
  reply: getBusinessRatingModel,
});
export const addBusinessRating = post('addBusinessRating', keys('user_id business_id rating comment'), {
  again: {
    // The reply marks the member's stars, but not their text, which is looked for among all reviews.
    async isDone({ business_id, rating, comment }) {
      const { user_rating, reviews } = (await ask(getBusinessRatings, { business_id })).data;
      return numberOf(user_rating) === rating && reviews.some(({ review }) => isSameText(textOf(review), comment));
    },
  },
  reply: commonResponse,
});
