import { countryList } from '@/core/countries';
import { loginData } from '@/core/LoginData';
import { looseFields, optional, type Read, record } from '@/core/record';
import { fixed, keys } from './keys';
import { get, post, read, replyWith } from './operation';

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
  again: 'harmless',
  token: false,
  reply: loginModelNew,
});
export const checkUserExists = read('checkUserExists', keys('social_id email_phone social_type'), {
  token: false,
  reply: knownUser,
});
export const socialLogin = post(
  'socialLogin',
  keys('name email country_code token social_type social_id phone image_url', device, 'isVarnak gender', place),
  { again: 'harmless', token: false, reply: loginModelV2 },
);
export const logout = post('logout', device, { again: 'harmless' });

// Signing up and proving a phone number
export const sendRegisterOTP = post('sendRegisterOTP', phone, { again: 'harmless', token: false });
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
  { again: 'unclear', form: 'query', token: false, reply: registerReply },
);
/** Without an `otp` it sends one, with an `otp` it checks it. */
export const sendOtPandVerifyOTP = post(
  'sendOtPandVerifyOTP',
  keys(phone, 'otp email social_type social_id social_token'),
  { again: 'unclear', token: false },
);
export const verifyUserPhone = post('verifyUserPhone', keys(phone, 'otp'), { again: 'unclear' });
export const requestVerification = post('requestVerification', keys('phone pincode'), { again: 'harmless' });

// Passwords
export const resetpasswordrequest = post('user/resetpasswordrequest', phone, { again: 'harmless', token: false });
export const resetpasswordrequestconfirm = post('user/resetpasswordrequestconfirm', keys('reset_password_otp', phone), {
  again: 'unclear',
  token: false,
});
export const resetpassword = post('user/resetpassword', keys('reset_password_otp password', phone), {
  again: 'unclear',
  token: false,
});
export const changePassword = post('changepassword', keys('oldPassword newPassword'), { again: 'unclear' });

// Settings
export const getCountryCode = get('getCountryCode', {}, { token: false, reply: countryList });
export const getSettingsSocial = read('getSettings', {}, { token: false, reply: socialSettings });
export const getSettings = read('getSettings', {}, { reply: features });
export const updatelanguage = post('updatelanguage', keys('language'), { again: 'harmless' });
export const deleteAccount = post('deleteAccount', keys('delete_reason'), { again: 'unclear' });
