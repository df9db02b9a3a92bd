import { type Loose, type Read, type Reader, looseFields, loose, record } from '../core/record';
import { get, replyWith } from './operation';

const or =
  (fallback: Loose): Reader<Loose> =>
  (value) =>
    loose(value) ?? fallback;
const textFields = <K extends string>(...keys: K[]) =>
  Object.fromEntries(keys.map((key) => [key, or('')])) as { [key in K]: Reader<Loose> };
/** Keys that are written with every record but never taken from a reply. */
const never: Reader<Loose> = () => null;

/** A member's profile. What is given back with an edited one is carried unchanged. */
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

export const getProfile = get('getprofile', {}, { reply: userProfileModel });
