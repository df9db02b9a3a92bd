/*
 * Declares the requests about businesses and places: details, ratings, enquiries, reports, and a
 * member's work on their own business with its images, products, services and owners. The helpers
 * turn one line into a `Call` and read its key text as soon as the module loads, so a text that
 * doesn't fit the notation throws then and not at the first request. The index gathers this
 * `protocol` with those of the other areas.
 */
import { form, mobile, older, open, post } from './notation';

/**
 * Shared by products and services, with and without pictures, so a change here alters four calls.
 * `metatags=` accepts nothing but an empty text. `id` has no "?", so it must be sent for a new
 * offer too; in JSON it may be null.
 */
const OFFER = 'name description metatags= cost business_id id';
/**
 * Goes into the forms that add and edit an owner. The line breaks do no harm, because `readKeys`
 * splits at any blank space. A key with "~" must be a text that starts with "[" or "{", such as
 * `[]` for no children.
 */
const OWNER = `business_id full_name email_id country_code mobile dob designation gender father_name native_village
  maternal_home kul_gotra children~ social_activities~ social_profiles~`;

/**
 * Some operations share a path and differ in their keys or form: `saveProduct` comes as a
 * multipart form with pictures, or as JSON without them. `entity_know_more_id=0` means the text
 * "0", since a number would need a "#" at the end. The `older` calls get "API." before their
 * operation name, and those that aren't forms also get the place and `application_id` as keys.
 */
export const protocol = [
  // Looking at a business
  post('getBusinessDetails', 'getBusinessDetail', 'business_id'),
  post('getBusinessDetailsFromSlug', 'getBusinessDetail', 'business_slug reference_by'),
  post('getBusinessRatings', 'getBusinessRatings', 'business_id', mobile),
  post('getBusinessRatingsForExtendedView', 'getBusinessRatings', 'business_id page=', mobile),
  post('addBusinessRating', 'addBusinessRating', 'user_id business_id rating comment'),
  post('sendEnquiry', 'sendEnquiry', 'title=New+Enquiry message business_id'),
  form('claimEntity', 'claimEntity', 'entity_id @document'),
  older.post('generateQrCode', 'generateQrCode', 'business_id'),

  // The extended view of a business or a place
  post('getEntityNearBy', 'getEntityNearBy', 'entity_id', open),
  post('getEntityKnowMore', 'getEntityKnowMore', 'entity_id language', open),
  post('getEntityCustomDetails', 'getEntityCustomDetails', 'entity_id language', open),
  post('getEntityInOtherLang', 'getEntityInOtherLang', 'entity_id language', open),
  post('getEntityVideo', 'getEntityVideo', 'entity_id', open),
  post('getVideoById', 'getVideoById', 'id', open),
  post('getSubAssetTypeFields', 'getSubAssetTypeFields', 'category_id asset_type_id', open),
  post('suggestDescription', 'suggestDescription', 'entity_id entity_know_more_id=0 description', mobile),

  // Reports
  post('getReasonsByEntityType', 'getReasonsByEntityType', 'asset_type_id', open),
  post('getReasonsByEntityTypeGroup', 'getReasonsByEntityType', 'type=user|Post|group', open),
  post('reportEntityGroup', 'reportEntity', 'type=news|group comment entity_id reason_id[] asset_type_id'),
  post('reportPostGroup', 'reportPost', 'type=site|user comment entity_id reason_id[] asset_type_id'),

  // The member's own business
  post(
    'addBusiness',
    'addBusiness',
    'name address country_code mobile email_id description pincode country state district city location_id',
  ),
  post(
    'saveBusiness',
    'saveBusiness',
    `id user_id parent_category name description phone mobile metatags address latitude longitude street_address
     locality country state city location_id taluka district pincode email_id establishment_year website_url
     facebook_url twitter_url linkedin_url instagram_url business_activities[] working_hours{}`,
  ),
  older.get('getCategoryPageData', 'getMainCategory', 'isSubCategory=true'),
  older.post('saveBusinessCategories', 'saveBusinessCategories', 'business_id sub_category_ids~'),
  form('saveBusinessLogo', 'saveBusinessImages', 'business_id @business_logo'),
  form('saveBusinessImages', 'saveBusinessImages', 'business_id @business_images[]'),
  post('deleteBusinessImages', 'deleteBusinessImage', 'id business_id'),
  post('getOnlineStores', 'getOnlineStores'),
  post('saveBusinessOnlineStores', 'saveBusinessOnlineStores', 'business_id online_stores~'),
  form('saveProduct', 'saveProduct', `${OFFER} @product_images[]`),
  post('saveProductWithoutImage', 'saveProduct', OFFER),
  post('getProductDetails', 'getProductDetails', 'product_id'),
  post('removeProduct', 'removeProduct', 'product_id'),
  form('saveService', 'saveService', `${OFFER} @logo`),
  post('addServiceWithoutImage', 'saveService', OFFER),
  post('getServiceDetails', 'getServiceDetails', 'service_id'),
  post('removeService', 'removeService', 'service_id'),
  post('getOwnerInfo', 'getOwnerInfo', 'owner_id', open),
  older.form('addOwnerInfo', 'addOwner', `@photo ${OWNER}`),
  older.form('editOwnerInfo', 'editOwner', `@photo? id ${OWNER}`),
  post('deleteOwner', 'deleteOwner', 'owner_id'),
];
