/*
 * Declares the requests for a member's profile and settings, blocked members, notifications and
 * messages to the club.
 */
import { form, get, older, open, post } from './notation';

/**
 * `getprofile` without keys is the member's own profile, and with `user_id` that of another.
 * `saveProfile` must send its whole list of keys, where a plain one without a value is null and
 * `deleted_at` can't be anything else. `locations[]` is a JSON list. `application_id` is written
 * out for the settings that are read, whereas the older layer adds it to those that are saved.
 */
export const protocol = [
  get('getProfile', 'getprofile'),
  get('getVisitorProfile', 'getprofile', 'user_id'),
  post(
    'saveProfile',
    'saveprofile',
    `id name created_by email country_code dob occupation gender curr_status designation work_company city state
     district country location_id education associated_orgs interest agent_approved isVarnak manual_entry notification
     subscription social_type reset_password_otp reset_password_otp_date facebook_id facebook_token google_id
     google_token created_at updated_at deleted_at=null status isVendor business_id business_name business_email
     business_approved business_slug membership_type membership_type_icon looking_for_job pincode blood_group phone
     is_blood_donor is_hiring`,
  ),
  form('saveProfilePicture', 'saveProfilePicture', '@profile_pic'),
  post(
    'saveUpdateLookingforJob',
    'saveUpdateLookingforJob',
    'locations[] qualification experience workplace_type employment_type type=Looking+for+Job skills id',
  ),
  post('getLocationById', 'getLocationById', 'location_id', open),

  post('getUserDynamicSettings', 'getUserDynamicSettings', 'application_id'),
  post('getUserDynamicSettingsFromVisitor', 'getUserDynamicSettings', 'application_id user_id'),
  older.post('saveDyanmicSettings', 'saveDyanmicSettings', 'setting_data[]'),
  post('blockUnBlockUser', 'blockUnBlockUser', 'blocked_user_id reason=block'),
  post('blockedUserList', 'blockedUserList', 'page# limit=20'),

  post('notificationList', 'notificationList', 'page', { headers: ['Platform'] }),
  post('sendEnquiryToCustomer', 'sendEnquiryToCustomer', 'message customer_id'),
  older.post('contactUs', 'contactUs', 'email description phone'),
  older.post('addAgentRequest', 'addAgentRequest', 'comment'),
];
