/*
 * Lists the account requests, from the first contact before sign-in to a member's settings,
 * password and logout. Entries combine an operation, a path and a string of keys, with shared
 * groups of keys inserted from constants. Operation and path can differ, even just in case, as
 * with `changePassword` and `changepassword`.
 */
import { get, open, post } from './notation';

/**
 * Inserted into `login`, `socialLogin` and `logout`. `register` spells these keys out, since it
 * writes them with `=`.
 */
const DEVICE = 'device_type device_token device_id';
/**
 * Shared by `socialLogin` and `register`, whose strings run over two lines, so line breaks
 * separate keys there too.
 */
const PLACE = 'location_id country state district city pincode';

/**
 * `getSettingsSocial` and `getSettings` share one path and differ in `open`, so a path alone
 * doesn't identify an entry. A password reset takes three requests, and the last repeats
 * `reset_password_otp` beside the new password. `register` is a POST that overrides its form with
 * `query`.
 */
export const protocol = [
  // Before the sign-in
  post('getApiBaseUrl', 'getApiBaseUrl', 'version', open),
  post('getAppUpdateStatus', 'getAppUpdateStatus', 'appVersion', open),
  post('getLanguageLabels', 'getLanguageLabels', '', open),
  post('getSettingsSocial', 'getSettings', '', open),
  get('getCountryCode', 'getCountryCode', '', open),

  post('login', 'login', `username password country_code ${DEVICE}`, open),
  post('checkUserExists', 'checkUserExists', 'social_id email_phone social_type=google|apple|truecaller', open),
  post(
    'socialLogin',
    'socialLogin',
    `name email country_code token social_type=google|apple|truecaller social_id phone image_url ${DEVICE}
     isVarnak gender ${PLACE}`,
    open,
  ),
  post('sendRegisterOTP', 'sendRegisterOTP', 'phone country_code', open),
  post(
    'register',
    'register',
    `country_code device_id= device_token= device_type=1|2 email= gender isVarnak name otp password phone ${PLACE}
     is_verified_phone`,
    { form: 'query', ...open },
  ),
  post(
    'sendOtPandVerifyOTP',
    'sendOtPandVerifyOTP',
    'phone country_code otp email social_type social_id social_token',
    open,
  ),
  post('resetpasswordrequest', 'user/resetpasswordrequest', 'phone country_code', open),
  post(
    'resetpasswordrequestconfirm',
    'user/resetpasswordrequestconfirm',
    'reset_password_otp phone country_code',
    open,
  ),
  post('resetpassword', 'user/resetpassword', 'reset_password_otp password phone country_code', open),

  // For members
  post('getSettings', 'getSettings'),
  post('changePassword', 'changepassword', 'oldPassword newPassword'),
  post('logout', 'logout', DEVICE),
  post('deleteAccount', 'deleteAccount', 'delete_reason'),
  post('updatelanguage', 'updatelanguage', 'language=en|hi|gu|zv'),
  post('verifyUserPhone', 'verifyUserPhone', 'phone country_code otp'),
  post('requestVerification', 'requestVerification', 'phone pincode'),
  post('appDebugLogs', 'createDebugLog', 'error_log device_data sdk_type=ios|android'),
];
