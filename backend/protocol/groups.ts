/*
 * Declares the requests that list groups, create or change one, and join or leave one.
 */
import { form, post } from './notation';

export const protocol = [
  post('sites', 'sites', 'sortBy=relevance|popular|AtoZ|ZtoA page# limit=10 searchText'),
  post('myGroupLists2', 'myGroupLists', 'page# limit=10'),
  post('myGroupListsFromVisitors', 'myGroupLists', 'page# limit=10 user_id'),
  post('getSubAssetByAsset', 'getSubAssetByAsset', 'assetId= assetName=Group'),
  form(
    'createSite',
    'createOrUpdateSite',
    `name asset_type_id description visibility=true|false is_enable_request=true|false is_post_moderate=0|1
     is_security_code=0|1 dynamic_field_label is_user_document_required=0|1 is_idcard_enable=0|1 @logo @images[]`,
  ),
  form(
    'createOrUpdateSite',
    'createOrUpdateSite',
    `id name asset_type_id description link visibility=true|false is_enable_request=true|false contact_name mobile_no
     address pincode location_id socials~ is_post_moderate=0|1 is_security_code=0|1 is_user_document_required=0|1
     dynamic_field_label delete_image_ids~ deleted_images=0 is_idcard_enable=0|1 @logo @images[]`,
  ),

  post('joinOrLeaveSite', 'joinOrLeaveSite', 'site_id type=join|cancel|exit reference_by='),
  post('joinOrLeaveSiteWithCode', 'joinOrLeaveSite', 'site_id type=join security_code dynamic_field_value'),
  form(
    'joinOrLeaveSiteWithCodeDocument',
    'joinOrLeaveSite',
    'site_id type=join security_code dynamic_field_value @user_document',
  ),
];
