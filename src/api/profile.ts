import { keepProfile } from '@/core/member';
import {
  gappy,
  isOn,
  type Loose,
  loose,
  looseFields,
  type Read,
  type Reader,
  record,
  recordOrEmpty,
  rows,
  textOf,
  texts,
} from '@/core/record';
import { byNewId } from './again';
import { ask } from './ask';
import { myJobs } from './jobs';
import { file, fixed, keys, nested, number, textOrEmpty, wanted } from './keys';
import { commonResponse, get, olderPost, post, read, replyWith, upload } from './operation';

const or =
  (fallback: Loose): Reader<Loose> =>
  (value) =>
    loose(value) ?? fallback;
const textFields = <K extends string>(...keys: K[]) =>
  Object.fromEntries(keys.map((key) => [key, or('')])) as { [key in K]: Reader<Loose> };
/** For keys that every stored profile has, but always with null: what a reply says there is ignored. */
const never: Reader<Loose> = () => null;

/** A member's profile. Fields that a save sends back stay as they came. */
export const userProfileData = record({
  ...looseFields('id', 'name', 'created_by', 'email', 'country_code', 'phone', 'dob', 'occupation', 'profile_pic'),
  ...looseFields('gender'),
  curr_status: never,
  ...looseFields('designation', 'work_company', 'city', 'state', 'district', 'country', 'education'),
  ...looseFields('associated_orgs', 'interest', 'agent_approved', 'isVarnak', 'manual_entry', 'notification'),
  ...looseFields('subscription', 'social_type', 'reset_password_otp', 'reset_password_otp_date'),
  ...textFields('facebook_id', 'facebook_token', 'google_id', 'google_token', 'apple_id', 'apple_token'),
  sql_query: never,
  ...looseFields('created_at', 'updated_at'),
  deleted_at: never,
  ...looseFields('status', 'location_id', 'pincode', 'profile_pic_thumbnail', 'profile_pic_original', 'isVendor'),
  ...looseFields('business_id', 'business_name', 'business_email', 'business_approved', 'business_slug'),
  ...looseFields('membership_type', 'membership_type_icon', 'profile_url', 'looking_for_job', 'is_verified_phone'),
  ...textFields('blood_group'),
  is_user_verified: or(0),
  ...textFields('is_blood_donor', 'is_blocked', 'is_news_author', 'author_request', 'is_hiring'),
});
export type UserProfileData = Read<typeof userProfileData>;

export const userProfileModel = replyWith(userProfileData);
export type UserProfileModel = Read<typeof userProfileModel>;

/** For operations that return the member's own profile: each reply is stored on the device. */
const ownProfile = {
  reply: userProfileModel,
  keep: ({ data }: UserProfileModel, asked: number) => keepProfile(data, asked),
};
export const getProfile = get('getprofile', {}, ownProfile);
export const getVisitorProfile = get('getprofile', keys('user_id'), { reply: userProfileModel });

/** Saves the member's profile, which is always sent as a whole. */
export const saveProfile = post(
  'saveprofile',
  keys(
    'id name',
    { created_by: textOrEmpty },
    'email country_code',
    { dob: textOrEmpty, occupation: textOrEmpty },
    'gender',
    { curr_status: textOrEmpty, designation: textOrEmpty, work_company: textOrEmpty },
    'city state district country location_id',
    { education: textOrEmpty, associated_orgs: textOrEmpty, interest: textOrEmpty },
    'agent_approved isVarnak manual_entry notification subscription social_type',
    { reset_password_otp: textOrEmpty, reset_password_otp_date: textOrEmpty },
    'facebook_id facebook_token google_id google_token created_at updated_at',
    { deleted_at: fixed(null) },
    'status isVendor business_id business_name business_email business_approved business_slug',
    'membership_type membership_type_icon looking_for_job pincode blood_group phone is_blood_donor is_hiring',
  ),
  { again: 'harmless', ...ownProfile },
);
export const saveProfilePicture = upload('saveProfilePicture', keys({ profile_pic: file }), {
  again: 'harmless',
  ...ownProfile,
});
export const saveUpdateLookingforJob = post(
  'saveUpdateLookingforJob',
  keys(
    { locations: nested },
    'qualification experience workplace_type employment_type',
    { type: fixed('Looking for Job') },
    'skills id',
  ),
  {
    about: ['id'],
    // The first save makes a new record, so sending it twice would make two.
    again: ({ id }) =>
      textOf(id) === '' ? byNewId(async () => (await ask(myJobs)).data.map((job) => job.id)) : 'harmless',
    reply: commonResponse,
  },
);
export const getLocationById = read('getLocationById', keys('location_id'), {
  token: false,
  reply: replyWith(recordOrEmpty(texts('pincode'))),
});

// What others may see. A save sends all switches back.
const settingData = record({
  setting_key: textOf,
  dynamic_setting_id: loose,
  /** Whether others see what `setting_key` names. */
  value: isOn,
  setting_field_type: loose,
});
/** One privacy switch. */
export type SettingData = Read<typeof settingData>;
const moduleData = record({ setting_name: textOf, setting_data: gappy(settingData) });
const dynamicSettingsData = record({ module: textOf, module_data: gappy(moduleData) });
const dynamicSettingsModel = replyWith(gappy(dynamicSettingsData));
export type DynamicSettings = Read<typeof dynamicSettingsModel>['data'];

export const getUserDynamicSettings = read('getUserDynamicSettings', keys('application_id'), {
  reply: dynamicSettingsModel,
});
export const getUserDynamicSettingsFromVisitor = read('getUserDynamicSettings', keys('application_id user_id'), {
  reply: dynamicSettingsModel,
});
export const saveDyanmicSettings = olderPost('/api/saveDyanmicSettings', keys({ setting_data: nested }), {
  again: 'harmless',
  reply: commonResponse,
});

/** Blocks somebody, or unblocks them if they are blocked. */
export const blockUnBlockUser = post(
  'blockUnBlockUser',
  keys('blocked_user_id', { reason: fixed('block'), isBlocked: wanted }),
  {
    again: {
      isDone: async ({ blocked_user_id: user_id, isBlocked }) =>
        isOn((await ask(getVisitorProfile, { user_id })).data.is_blocked) === isBlocked,
    },
    reply: commonResponse,
  },
);
const userData = record(
  texts('id', 'application_id', 'name', 'email', 'phone', 'created_at', 'reason', 'ip_address', 'created_at_diff'),
);
/** Somebody whom the member has blocked. */
export type UserData = Read<typeof userData>;
export const blockedUserList = read('blockedUserList', keys({ page: number, limit: fixed('20') }), {
  reply: replyWith(rows(userData)),
});

// To the club's office
export const contactUs = olderPost('/api/contactUs', keys('email description phone'), {
  again: 'unclear',
  reply: commonResponse,
});
/** Asks to become a representative of the club. */
export const addAgentRequest = olderPost('/api/addAgentRequest', keys('comment'), {
  again: 'unclear',
  reply: commonResponse,
});
