import { countryList } from '@/core/countries';
import { loginData } from '@/core/LoginData';
import { looseFields, optional, type Read, record } from '@/core/record';
import { fixed, keys } from './keys';
import { get, post, replyWith } from './operation';

export const loginModelNew = replyWith(optional(loginData));
export type LoginModelNew = Read<typeof loginModelNew>;

/** Without `data` where the back end doesn't sign the member in yet: its `status` then tells the next step. */
export const loginModelV2 = replyWith(optional(loginData));
export type LoginModelV2 = Read<typeof loginModelV2>;
export const registerReply = replyWith(optional(loginData));
export type Register = Read<typeof registerReply>;
const knownUser = replyWith(optional(record(looseFields('country_code', 'phone'))));

const socialSettings = replyWith(optional(record(looseFields('facebook_enable', 'truecaller_enable'))));
const features = replyWith(
  optional(record(looseFields('is_enable_upi', 'is_news_enable', 'is_reward_enable', 'is_job_enable'))),
);

const phone = keys('phone country_code');
const device = keys('device_type device_token device_id');
const place = keys('location_id country state district city pincode');

// Signing in and out
export const login = post('login', keys('username password country_code', device), {
  token: false,
  reply: loginModelNew,
});
export const checkUserExists = post('checkUserExists', keys('social_id email_phone social_type'), {
  token: false,
  reply: knownUser,
});
export const socialLogin = post(
  'socialLogin',
  keys('name email country_code token social_type social_id phone image_url', device, 'isVarnak gender', place),
  { token: false, reply: loginModelV2 },
);
export const logout = post('logout', device);

// Signing up and proving a phone number
export const sendRegisterOTP = post('sendRegisterOTP', phone, { token: false });
/** Its code and password travel in the address, so this address is never logged or kept. */
export const register = post(
  'register',
  keys(
    'country_code',
    { device_id: fixed(''), device_token: fixed('') },
    'device_type',
    { email: fixed('') },
    'gender isVarnak name otp password phone',
    place,
    'is_verified_phone',
  ),
  { form: 'query', token: false, reply: registerReply },
);
/** Without an `otp` it sends one, with an `otp` it checks it. */
export const sendOtPandVerifyOTP = post(
  'sendOtPandVerifyOTP',
  keys(phone, 'otp email social_type social_id social_token'),
  { token: false },
);
export const verifyUserPhone = post('verifyUserPhone', keys(phone, 'otp'));
export const requestVerification = post('requestVerification', keys('phone pincode'));

// Passwords
export const resetpasswordrequest = post('user/resetpasswordrequest', phone, { token: false });
export const resetpasswordrequestconfirm = post('user/resetpasswordrequestconfirm', keys('reset_password_otp', phone), {
  token: false,
});
export const resetpassword = post('user/resetpassword', keys('reset_password_otp password', phone), { token: false });
export const changePassword = post('changepassword', keys('oldPassword newPassword'));

// Settings
export const getCountryCode = get('getCountryCode', {}, { token: false, reply: countryList });
export const getSettingsSocial = post('getSettings', {}, { token: false, reply: socialSettings });
export const getSettings = post('getSettings', {}, { reply: features });
export const updatelanguage = post('updatelanguage', keys('language'));
export const deleteAccount = post('deleteAccount', keys('delete_reason'));
