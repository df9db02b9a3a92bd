import { countryList } from '@/core/countries';
import { Failure } from '@/core/failures';
import { globals } from '@/core/globals';
import { type LoginData, loginData } from '@/core/LoginData';
import { Pref } from '@/core/Pref';
import { looseFields, optional, type Read, record, textOf } from '@/core/record';
import { Apis } from './Apis';
import { byNewId } from './again';
import { ask, isGone, Refused } from './ask';
import { fixed, keys, type Scalar } from './keys';
import { commonResponse, get, post, read, replyWith } from './operation';
import { getProfile } from './profile';

export const loginModelNew = replyWith(optional(loginData));
export type LoginModelNew = Read<typeof loginModelNew>;

/** `data` is null if the member isn't signed in yet: the `status` then tells the next step. */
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

/** Returns the account that this phone number and password open, null if there is none. */
async function accountOf(phone: Scalar, country_code: Scalar, password: Scalar): Promise<LoginData | null> {
  // This sign-in only checks the password, so it registers no device.
  const device = { device_type: globals.device_type, device_token: '', device_id: '' };
  try {
    return (await ask(login, { username: phone, password, country_code, ...device })).data;
  } catch (failure) {
    if (failure instanceof Refused) return null;
    throw failure;
  }
}

// Signing up and proving a phone number
export const sendRegisterOTP = post('sendRegisterOTP', phone, { again: 'harmless', token: false });
/** Sends the code and the password in the address, so never log or store that. */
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
  {
    again: {
      async isDone({ phone, country_code, password }) {
        const data = await accountOf(phone, country_code, password);
        return data ? { data } : false;
      },
    },
    form: 'query',
    token: false,
    reply: registerReply,
  },
);
/**
 * Sends a code to the phone, or checks the `otp` that the member has typed. A right one is accepted only once. If that
 * reply gets lost, the sign-up that follows tells: until the number is proved, it is refused with status 10.
 */
export const sendOtPandVerifyOTP = post(
  'sendOtPandVerifyOTP',
  keys(phone, 'otp email social_type social_id social_token'),
  { again: 'harmless', token: false },
);
/** As `sendOtPandVerifyOTP`, for the number in the member's profile. */
export const verifyUserPhone = post('verifyUserPhone', keys(phone, 'otp'), {
  again: {
    async isDone({ phone, country_code, otp }) {
      if (textOf(otp) === '') return false;
      const { data } = await ask(getProfile);
      const isSaved = textOf(data.phone) === phone && textOf(data.country_code) === country_code;
      return isSaved && textOf(data.is_verified_phone) === '1';
    },
  },
  reply: commonResponse,
});
export const requestVerification = post('requestVerification', keys('phone pincode'), {
  again: { isDone: async () => ['1', '2'].includes(textOf((await ask(getProfile)).data.is_user_verified)) },
  reply: commonResponse,
});

// Passwords
export const resetpasswordrequest = post('user/resetpasswordrequest', phone, { again: 'harmless', token: false });
export const resetpasswordrequestconfirm = post('user/resetpasswordrequestconfirm', keys('reset_password_otp', phone), {
  again: 'harmless',
  token: false,
});
export const resetpassword = post('user/resetpassword', keys('reset_password_otp password', phone), {
  again: {
    isDone: async ({ phone, country_code, password }) => (await accountOf(phone, country_code, password)) !== null,
  },
  token: false,
  reply: commonResponse,
});
const passwords = keys('oldPassword newPassword');
/** Changes a password into itself. That changes nothing, but is refused if the password is wrong. */
const checkPassword = read('changepassword', passwords);
export const changePassword = post('changepassword', passwords, {
  again: {
    isDone: async ({ newPassword }) => !(await isGone(ask(checkPassword, { oldPassword: newPassword, newPassword }))),
  },
  reply: commonResponse,
});

// Settings
export const getCountryCode = get('getCountryCode', {}, { token: false, reply: countryList });
export const getSettingsSocial = read('getSettings', {}, { token: false, reply: socialSettings });
export const getSettings = read('getSettings', {}, { reply: features });
export const updatelanguage = post('updatelanguage', keys('language'), { again: 'harmless' });
/**
 * Returns the member's number in a list if no account has it any more, else an empty list. Asks as the sign-in with
 * another provider does: the member's own session ends with the account, and a request with it would open the sign-in.
 */
async function numberWithoutAccount(): Promise<string[]> {
  const phone = textOf((await Pref.getUserData()).phone);
  if (phone === '') throw new Failure();
  const question = { social_id: phone, email_phone: phone, social_type: 'truecaller' };
  return (await Apis.getApiClient().send(checkUserExists, question)).status === 0 ? [phone] : [];
}
export const isAccountGone = async (): Promise<boolean> => (await numberWithoutAccount().catch(() => [])).length > 0;
export const deleteAccount = post('deleteAccount', keys('delete_reason'), {
  again: () => byNewId(numberWithoutAccount),
  reply: commonResponse,
});
