import { file, files, fixed, jsonText, type Kind, keys, nested } from './keys';
import { olderGet, olderPost, olderUpload, post, upload } from './operation';

const contact = keys('name address country_code mobile email_id description pincode');
export const addBusiness = post('addBusiness', keys(contact, 'country state district city location_id'));
export const saveBusiness = post(
  'saveBusiness',
  keys(
    'id user_id parent_category name description phone mobile metatags address latitude longitude street_address',
    'locality country state city location_id taluka district pincode email_id establishment_year website_url',
    'facebook_url twitter_url linkedin_url instagram_url',
    { business_activities: nested, working_hours: nested },
  ),
);
/** The categories with their sub-categories, of which a business picks some. */
export const getCategoryPageData = olderGet('/api/getMainCategory', keys({ isSubCategory: fixed('true') }));
export const saveBusinessCategories = olderPost(
  '/api/saveBusinessCategories',
  keys('business_id', { sub_category_ids: jsonText }),
);

// Pictures
export const saveBusinessLogo = upload('saveBusinessImages', keys('business_id', { business_logo: file }));
export const saveBusinessImages = upload('saveBusinessImages', keys('business_id', { business_images: files }));
export const deleteBusinessImages = post('deleteBusinessImage', keys('id business_id'));

// Links to online stores
export const getOnlineStores = post('getOnlineStores');
export const saveBusinessOnlineStores = post(
  'saveBusinessOnlineStores',
  keys('business_id', { online_stores: jsonText }),
);

// Products and services
const offer = keys('name description', { metatags: fixed('') }, 'cost business_id id');
export const saveProduct = upload('saveProduct', keys(offer, { product_images: files }));
export const saveProductWithoutImage = post('saveProduct', offer);
export const getProductDetails = post('getProductDetails', keys('product_id'));
export const removeProduct = post('removeProduct', keys('product_id'));
export const saveService = upload('saveService', keys(offer, { logo: file }));
export const addServiceWithoutImage = post('saveService', offer);
export const getServiceDetails = post('getServiceDetails', keys('service_id'));
export const removeService = post('removeService', keys('service_id'));

// Owners
/** Without a new photo the form has none, and the stored one stays. */
const photo: Kind<File | null> = {
  write: (picked: File | null) => picked && new File([picked], 'photo', { type: 'application/octet-stream' }),
};
const owner = keys(
  'business_id full_name email_id country_code mobile dob designation gender father_name native_village',
  'maternal_home kul_gotra',
  { children: jsonText, social_activities: jsonText, social_profiles: jsonText },
);
export const getOwnerInfo = post('getOwnerInfo', keys('owner_id'), { token: false });
export const addOwnerInfo = olderUpload('addOwner', keys({ photo }, owner));
export const editOwnerInfo = olderUpload('editOwner', keys({ photo }, 'id', owner));
export const deleteOwner = post('deleteOwner', keys('owner_id'));
