import {
  isOn,
  looseFields,
  numberOf,
  type Read,
  type Reader,
  record,
  recordOrEmpty,
  rows,
  textOf,
  texts,
} from '@/core/record';
import { byNewId } from './again';
import { allRows } from './allRows';
import { ask } from './ask';
import type { Scalar } from './keys';
import { file, files, fixed, jsonText, type Kind, keys, number, oneOf } from './keys';
import { commonResponse, post, read, replyWith, upload } from './operation';

const count = (value: unknown) => numberOf(value);
/** A switch that is on unless the reply says otherwise. */
const unlessOff: Reader<boolean> = (value) => textOf(value) === '' || isOn(value);

/**
 * The fields of a group in lists and on its page; the back end calls a group a site. `is_joined_user` and
 * `is_joined_request` are about the member who asks.
 */
const groupFields = {
  /** The `visibility` is "Public" or "Private". */
  ...texts('id', 'name', 'description', 'logo', 'created_at', 'visibility', 'asset_type_id', 'dynamic_field_label'),
  is_enable_request: unlessOff,
  is_security_code: isOn,
  is_user_document_required: isOn,
  is_joined_user: isOn,
  is_joined_request: isOn,
};

/**
 * A group in lists. `created_by` has no id once the creator has left the club. The device may store this: it holds no
 * security code.
 */
const groupingListData = record({
  ...groupFields,
  created_by: recordOrEmpty(texts('id', 'name', 'profile_url')),
  totalMembers: count,
  asset_type: recordOrEmpty(texts('id', 'application_id', 'parent', 'name', 'created_at', 'updated_at')),
});
export type GroupingListData = Read<typeof groupingListData>;

export const getAllSitesModel = replyWith(rows(groupingListData));
export const sites = read(
  'sites',
  keys({ sortBy: oneOf('relevance', 'popular', 'AtoZ', 'ZtoA'), page: number, limit: fixed('10') }, 'searchText'),
  { reply: getAllSitesModel },
);

const myGroupModel = replyWith(
  recordOrEmpty({ yourGroup: rows(groupingListData), joinedGroups: rows(groupingListData) }),
);
export const myGroupLists2 = read('myGroupLists', keys({ page: number, limit: fixed('10') }), { reply: myGroupModel });
export const myGroupListsFromVisitors = read('myGroupLists', keys({ page: number, limit: fixed('10') }, 'user_id'), {
  reply: myGroupModel,
});

/**
 * Whether somebody belongs to a group. Searches the person's groups: the group itself may have thousands of members.
 */
export async function isMemberOf(site_id: Scalar, user_id: Scalar): Promise<boolean> {
  const groups = await allRows(async (page) => {
    const { data, loadMore } = await ask(myGroupListsFromVisitors, { page, user_id });
    return { data: [...data.yourGroup, ...data.joinedGroups], loadMore };
  });
  return groups.some(({ id }) => id === textOf(site_id));
}

const singlebusiness = recordOrEmpty(
  texts('id', 'name', 'user_id', 'business_slug', 'categories', 'business_logo_url'),
);
const images = record(texts('id', 'site_id', 'url'));
export type Images = Read<typeof images>;
const site = record({
  ...groupFields,
  ...texts('application_id', 'link', 'approved_by', 'is_approved', 'status', 'approved_at', 'updated_at', 'is_agree'),
  ...texts('is_delete_request', 'delete_reason', 'member_since', 'created_date', 'custom_greeting_message'),
  ...texts('designation_name', 'class_name', 'default_image'),
  /** Only the creator gets the security code. It's a secret, so remove it before the group is stored on the device. */
  security_code: textOf,
  created_by: recordOrEmpty({ ...texts('id', 'name', 'profile_pic', 'profile_url'), singlebusiness }),
  is_post_moderate: isOn,
  is_idcard_enable: isOn,
  is_recent_payees_donors: isOn,
  is_top_payees_donors: isOn,
  /** Whether members can pay into the group's collection now. */
  is_payment_enable: unlessOff,
  members_count: count,
  socials: recordOrEmpty(texts('facebook', 'twitter', 'linkedin', 'instagram')),
  contact: recordOrEmpty({
    ...texts('id', 'site_id', 'name', 'mobile_no', 'address', 'location_id', 'created_at', 'updated_at'),
    ...texts('country', 'state', 'city', 'pincode'),
  }),
  asset_type: recordOrEmpty(texts('id', 'name')),
  /** The group's cover pictures. */
  images: rows(images),
});
/** The whole record of a group, with all that lists have but `totalMembers`. */
export type Site = Read<typeof site>;
/** Reads a group, from a reply or from the copy stored on the device. */
export const getSiteModel = replyWith(site);
export const getSite = read('getSite', keys('id'), { reply: getSiteModel });

const subAsset = record(texts('id', 'parent', 'name', 'created_at', 'updated_at'));
/** The kinds of group that there are. */
export const getSubAssetByAsset = read('getSubAssetByAsset', keys({ assetId: fixed(''), assetName: fixed('Group') }), {
  reply: replyWith(rows(subAsset)),
});

// Creating and editing
const createOrUpdateSiteModel = replyWith(recordOrEmpty(texts('id')));
export const createSite = upload(
  'createOrUpdateSite',
  keys(
    'name asset_type_id description visibility is_enable_request is_post_moderate is_security_code',
    'dynamic_field_label is_user_document_required is_idcard_enable',
    { logo: file, images: files },
  ),
  {
    about: [],
    again: ({ name }) =>
      byNewId(
        async () => (await ownGroups()).filter((one) => one.name === textOf(name).trim()).map(idOf),
        (id) => ({ data: { id } }),
      ),
    reply: createOrUpdateSiteModel,
  },
);
const idOf = ({ id }: { id: string }) => id;
const ownGroups = () =>
  allRows(async (page) => {
    const { data, loadMore } = await ask(myGroupLists2, { page });
    return { data: data.yourGroup, loadMore };
  });
/** Written as "[3, 8]". */
const bracketed: Kind<readonly Scalar[]> = { write: (ids: readonly Scalar[]) => `[${ids.join(', ')}]` };
/** Saves a group's settings. The logo must be sent even if it hasn't changed. */
export const createOrUpdateSite = upload(
  'createOrUpdateSite',
  keys(
    'id name asset_type_id description link visibility is_enable_request contact_name mobile_no address pincode',
    'location_id',
    { socials: jsonText },
    'is_post_moderate is_security_code is_user_document_required dynamic_field_label',
    { delete_image_ids: bracketed, deleted_images: fixed('0') },
    'is_idcard_enable',
    { logo: file, images: files },
  ),
  {
    about: ['id'],
    // The settings form looks itself which new covers have arrived, and sends only the others.
    again: 'harmless',
    reply: createOrUpdateSiteModel,
  },
);
/** Asks the club to delete a group. */
export const removeGroupRequest = post('removeGroupRequest', keys('id reason'), {
  again: { isDone: async ({ id }) => isOn((await ask(getSite, { id })).data.is_delete_request) },
  reply: commonResponse,
});

// Joining and leaving
type Step = 'join' | 'cancel' | 'exit';
async function hasTaken(step: Step, id: Scalar): Promise<boolean> {
  const { is_joined_user, is_joined_request } = (await ask(getSite, { id })).data;
  const belongs = is_joined_user || is_joined_request;
  return step === 'join' ? belongs : !belongs;
}
const hasJoined = { isDone: ({ site_id }: { site_id: Scalar }) => hasTaken('join', site_id) };

const joining = keys('site_id', { type: fixed('join') }, 'security_code dynamic_field_value');
export const joinOrLeaveSite = post(
  'joinOrLeaveSite',
  keys('site_id', { type: oneOf('join', 'cancel', 'exit'), reference_by: fixed('') }),
  { again: { isDone: ({ type, site_id }) => hasTaken(type, site_id) }, reply: commonResponse },
);
export const joinOrLeaveSiteWithCode = post('joinOrLeaveSite', joining, { again: hasJoined, reply: commonResponse });
export const joinOrLeaveSiteWithCodeDocument = upload('joinOrLeaveSite', keys(joining, { user_document: file }), {
  again: hasJoined,
  reply: commonResponse,
});
/** The reply has the new code beside its `message`, not in `data`. */
export const generateInvitationCode = post('generateInvitationCode', keys('id'), {
  again: ({ id }) =>
    byNewId(
      async () => [(await ask(getSite, { id })).data.security_code],
      (code) => ({ code }),
    ),
  reply: record({ ...looseFields('status', 'message'), code: textOf }),
});
