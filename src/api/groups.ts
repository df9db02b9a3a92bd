import type { Scalar } from './keys';
import { file, files, fixed, jsonText, type Kind, keys, number, oneOf } from './keys';
import { post, upload } from './operation';

/** The back end calls a group a site. */
export const sites = post(
  'sites',
  keys({ sortBy: oneOf('relevance', 'popular', 'AtoZ', 'ZtoA'), page: number, limit: fixed('10') }, 'searchText'),
);
export const myGroupLists2 = post('myGroupLists', keys({ page: number, limit: fixed('10') }));
export const myGroupListsFromVisitors = post('myGroupLists', keys({ page: number, limit: fixed('10') }, 'user_id'));
export const getSite = post('getSite', keys('id'));
/** The kinds of group that there are. */
export const getSubAssetByAsset = post('getSubAssetByAsset', keys({ assetId: fixed(''), assetName: fixed('Group') }));

// Creating and editing
export const createSite = upload(
  'createOrUpdateSite',
  keys(
    'name asset_type_id description visibility is_enable_request is_post_moderate is_security_code',
    'dynamic_field_label is_user_document_required is_idcard_enable',
    { logo: file, images: files },
  ),
);
/** Written as "[3, 8]". */
const bracketed: Kind<readonly Scalar[]> = { write: (ids: readonly Scalar[]) => `[${ids.join(', ')}]` };
/** The logo goes along even if it didn't change. */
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
);
export const removeGroupRequest = post('removeGroupRequest', keys('id reason'));

// Joining and leaving
const joining = keys('site_id', { type: fixed('join') }, 'security_code dynamic_field_value');
export const joinOrLeaveSite = post(
  'joinOrLeaveSite',
  keys('site_id', { type: oneOf('join', 'cancel', 'exit'), reference_by: fixed('') }),
);
export const joinOrLeaveSiteWithCode = post('joinOrLeaveSite', joining);
export const joinOrLeaveSiteWithCodeDocument = upload('joinOrLeaveSite', keys(joining, { user_document: file }));
export const generateInvitationCode = post('generateInvitationCode', keys('id'));
