import {
  json,
  type Loose,
  list,
  looseFields,
  optional,
  type Read,
  record,
  recordOrEmpty,
  rows,
  textOf,
} from '@/core/record';
import { byNewId } from './again';
import { ask, isGone } from './ask';
import { type BusinessDataList, businessDetails, getBusinessDetails, onlineStores } from './businesses';
import { isSameText } from './isSameText';
import { type Arguments, file, files, fixed, idsOnView, jsonText, type Kind, keys, nested, type Scalar } from './keys';
import { commonResponse, olderGet, olderPost, olderUpload, post, read, replyWith, upload } from './operation';
import { getProfile } from './profile';

const stored = async (business_id: Scalar) => (await ask(getBusinessDetails, { business_id })).data;
/** Returns the ids of the business's owners, products or services with this name. */
async function idsOf(business_id: Scalar, list: 'owners' | 'products' | 'services', name: Scalar): Promise<Loose[]> {
  const rows: readonly Record<'id' | 'name', Loose>[] = (await stored(business_id))[list];
  return rows.filter((row) => isSameText(textOf(row.name), name)).map(({ id }) => id);
}

const contact = keys('name address country_code mobile email_id description pincode');
const addedBusiness = replyWith(optional(record(looseFields('business_id', 'business_name', 'business_slag'))));
/** The new business; its slug comes as `business_slag`. */
export type AddBusiness = Read<typeof addedBusiness>;
export const addBusiness = post('addBusiness', keys(contact, 'country state district city location_id'), {
  about: [],
  // The name is compared, since another device may have registered another business meanwhile.
  again: ({ name }) =>
    byNewId(
      async () => {
        const { business_id, business_name } = await ownBusiness();
        return isSameText(textOf(business_name), name) ? [business_id] : [];
      },
      async () => ({ data: await ownBusiness() }),
    ),
  reply: addedBusiness,
});
/** The member's business as their profile has it; its id is empty without one. */
async function ownBusiness() {
  const { business_id, business_name, business_slug } = (await ask(getProfile)).data;
  return { business_id, business_name, business_slag: business_slug };
}

/** A new activity has the id 0; one to remove is sent with "delete". */
export type BusinessActivityReq = { id: Loose; activity_title: string; operation: '' | 'delete' };
const savedBusiness = replyWith(optional(record(looseFields('id', 'business_slug'))));
export type SaveBusinessRes = Read<typeof savedBusiness>;
export const saveBusiness = post(
  'saveBusiness',
  keys(
    'id user_id parent_category name description phone mobile metatags address latitude longitude street_address',
    'locality country state city location_id taluka district pincode email_id establishment_year website_url',
    'facebook_url twitter_url linkedin_url instagram_url',
    {
      business_activities: nested as Kind<BusinessActivityReq[]>,
      /** The opening hours of each day, from `mon_open_close` to `sun_end_time_am_pm`, and the `timezone`. */
      working_hours: nested as Kind<Record<string, string>>,
    },
  ),
  // Sending the same again could only double new activities. The editor looks itself which of them have arrived.
  { again: 'harmless', reply: savedBusiness },
);
export type SaveBusinessReq = Arguments<typeof saveBusiness.keys>;

const category = looseFields('category_id', 'name', 'category_slug', 'image_url');
const editCategoryData = record({ ...category, sub_category: rows(record(category)) });
export type EditCategoryData = Read<typeof editCategoryData>;
/** The categories with their sub-categories, of which a business picks some. */
export const getCategoryPageData = olderGet('/api/getMainCategory', keys({ isSubCategory: fixed('true') }), {
  reply: replyWith(rows(editCategoryData)),
});
export const saveBusinessCategories = olderPost(
  '/api/saveBusinessCategories',
  keys('business_id', { sub_category_ids: jsonText }),
  { again: 'harmless', reply: commonResponse },
);

// Pictures
export const saveBusinessLogo = upload('saveBusinessImages', keys('business_id', { business_logo: file }), {
  again: 'harmless',
  reply: businessDetails,
});
/** The pictures on view, which tell new ones from the others: pictures have no names. */
const onView: Kind<BusinessDataList['business_images']> = { isUnsent: true };
export const saveBusinessImages = upload(
  'saveBusinessImages',
  keys('business_id', { business_images: files, before: onView }),
  {
    again: {
      async isDone({ business_id, before }) {
        const data = await stored(business_id);
        return data.business_images.some(({ id }) => !holds(before, id)) && { data };
      },
    },
    reply: businessDetails,
  },
);
export const deleteBusinessImages = post('deleteBusinessImage', keys('id business_id'), {
  again: { isDone: async ({ id, business_id }) => !holds((await stored(business_id)).business_images, id) },
  reply: commonResponse,
});
const holds = (pictures: BusinessDataList['business_images'], id: Scalar): boolean =>
  pictures.some((picture) => textOf(picture.id) === textOf(id));

// Links to online stores
const storeKinds = replyWith(rows(record(looseFields('id', 'name'))));
export type GetOnlineStores = Read<typeof storeKinds>;
export const getOnlineStores = read('getOnlineStores', {}, { reply: storeKinds });
/** The id of the store's kind, and the business's address there. */
export type OnlineStoreReq = { id: string; url: string };
const savedStores = replyWith(onlineStores);
export type SaveOnlineStore = Read<typeof savedStores>;
export const saveBusinessOnlineStores = post(
  'saveBusinessOnlineStores',
  keys('business_id', { online_stores: jsonText as Kind<OnlineStoreReq[]> }),
  {
    again: {
      async isDone({ business_id, online_stores }) {
        const data = (await stored(business_id)).online_stores;
        const isThere = (sent: OnlineStoreReq) =>
          data.some(({ id, url }) => textOf(id) === sent.id && url === sent.url);
        return data.length === online_stores.length && online_stores.every(isThere) && { data };
      },
    },
    reply: savedStores,
  },
);

// Products and services
/** `before` are the products, or the services, that the business had. */
const offer = keys('name description', { metatags: fixed('') }, 'cost business_id id', { before: idsOnView });
const offerFields = looseFields('id', 'business_id', 'business_name', 'name', 'descriptions', 'metatags', 'cost');
const product = record({
  ...offerFields,
  ...looseFields('logo_thumbnail', 'logo_original', 'default_image'),
  product_images: rows(record(looseFields('id', 'image_thumbnail', 'image_original'))),
});
export type ProductData = Read<typeof product>;
const service = record({
  ...offerFields,
  ...looseFields('default_image', 'thumb_logo', 'original_logo'),
  service_images: json,
});
export type ServiceData = Read<typeof service>;
const productDetails = replyWith(product);
export type GetProductResponse = Read<typeof productDetails>;
const serviceDetails = replyWith(service);
export type GetServiceResponse = Read<typeof serviceDetails>;
/** The saved product. Null if the reply has none, which is a success, too. */
const savedProduct = replyWith(optional(product));
export type SaveProduct = Read<typeof savedProduct>;
const savedService = replyWith(optional(service));
export type SaveService = Read<typeof savedService>;

export const getProductDetails = read('getProductDetails', keys('product_id'), { reply: productDetails });
const productOf = async (product_id: Loose) => (await ask(getProductDetails, { product_id })).data;
type Offered = Record<'id' | 'business_id' | 'name', Scalar> & { before: readonly Loose[] };
const newProduct = ({ business_id, name, before }: Offered) =>
  byNewId(
    () => idsOf(business_id, 'products', name),
    async (id) => ({ data: await productOf(id) }),
    before,
  );
export const saveProduct = upload('saveProduct', keys(offer, { product_images: files }), {
  about: ['business_id', 'id'],
  again(sent) {
    const { id } = sent;
    if (textOf(id) === '') return newProduct(sent);
    // New pictures are added to those that the product has, so sending them again would double them.
    return byNewId(
      async () => (await productOf(textOf(id))).product_images.map((picture) => picture.id),
      async () => ({ data: await productOf(textOf(id)) }),
    );
  },
  reply: savedProduct,
});
export const saveProductWithoutImage = post('saveProduct', offer, {
  about: ['business_id', 'id'],
  again: (sent) => (textOf(sent.id) === '' ? newProduct(sent) : 'harmless'),
  reply: savedProduct,
});
export const removeProduct = post('removeProduct', keys('product_id'), {
  again: { isDone: (product) => isGone(ask(getProductDetails, product)) },
  reply: commonResponse,
});

export const getServiceDetails = read('getServiceDetails', keys('service_id'), { reply: serviceDetails });
const newService = ({ id, business_id, name, before }: Offered) =>
  textOf(id) === ''
    ? byNewId(
        () => idsOf(business_id, 'services', name),
        async (service_id) => ({ data: (await ask(getServiceDetails, { service_id })).data }),
        before,
      )
    : 'harmless';
export const saveService = upload('saveService', keys(offer, { logo: file }), {
  about: ['business_id', 'id'],
  again: newService,
  reply: savedService,
});
export const addServiceWithoutImage = post('saveService', offer, {
  about: ['business_id', 'id'],
  again: newService,
  reply: savedService,
});
export const removeService = post('removeService', keys('service_id'), {
  again: { isDone: (service) => isGone(ask(getServiceDetails, service)) },
  reply: commonResponse,
});

// Owners
const ownerData = record({
  ...looseFields('id', 'full_name', 'email_id', 'country_code', 'mobile', 'designation', 'dob', 'age'),
  ...looseFields('photo_thumbnail', 'photo_original', 'gender', 'father_name', 'native_village', 'maternal_home'),
  ...looseFields('kul_gotra'),
  children: list(record(looseFields('id', 'children_name'))),
  social_activities: list(record(looseFields('id', 'activity_title'))),
  social_profiles: recordOrEmpty(looseFields('facebook_url', 'twitter_url', 'linkedin_url', 'instagram_url')),
});
/** The profile of an owner. */
export type OwnerData = Read<typeof ownerData>;
const ownerInfo = replyWith(ownerData);
export type GetOwnerInfoModel = Read<typeof ownerInfo>;
const savedOwner = replyWith(optional(ownerData));
export type AddOwnerInfoModel = Read<typeof savedOwner>;

/**
 * All children that the owner has after the save: new ones with the id 0 and "add", others with their own id and
 * "update".
 */
export type ChildrenReq = { id: Loose; children_name: string; operation: 'add' | 'update' };
export type SocialActivityReq = { id: Loose; activity_title: string; operation: 'add' | 'update' };

/** The owner's new photo. Without one the form lacks the key, and the stored photo stays. */
const photo: Kind<File | null> = {
  write: (picked: File | null) => picked && new File([picked], 'photo', { type: 'application/octet-stream' }),
};
const owner = keys(
  'business_id full_name email_id country_code mobile dob designation gender father_name native_village',
  'maternal_home kul_gotra',
  {
    children: jsonText as Kind<ChildrenReq[]>,
    social_activities: jsonText as Kind<SocialActivityReq[]>,
    social_profiles: jsonText,
  },
);
/** Anybody may ask: the back end wants no token here. */
export const getOwnerInfo = read('getOwnerInfo', keys('owner_id'), { token: false, reply: ownerInfo });
/** `before` are the owners that the business had. */
export const addOwnerInfo = olderUpload('addOwner', keys({ photo }, owner, { before: idsOnView }), {
  about: ['business_id'],
  again: ({ business_id, full_name, before }) =>
    byNewId(
      () => idsOf(business_id, 'owners', full_name),
      async (owner_id) => ({ data: (await ask(getOwnerInfo, { owner_id })).data }),
      before,
    ),
  reply: savedOwner,
});
export const editOwnerInfo = olderUpload('editOwner', keys({ photo }, 'id', owner), {
  again: 'harmless',
  reply: savedOwner,
});
export const deleteOwner = post('deleteOwner', keys('owner_id'), {
  again: { isDone: (owner) => isGone(ask(getOwnerInfo, owner)) },
  reply: commonResponse,
});
