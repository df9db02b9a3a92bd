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

/** The account that a number and a password open, if there is one. */
async function accountOf(phone: Scalar, country_code: Scalar, password: Scalar): Promise<LoginData | null> {
  // This session is for no device yet.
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
 * Without an `otp` it sends one, with an `otp` it checks it. A right one counts once: whether it has is told by the
 * sign-up that follows, which is refused with status 10 until then.
 */
export const sendOtPandVerifyOTP = post(
  'sendOtPandVerifyOTP',
  keys(phone, 'otp email social_type social_id social_token'),
  { again: 'harmless', token: false },
);
/** The same for the number that the member has saved. */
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
/** Whoever changes a password into itself learns whether it is theirs. */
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
 * The member's number once nobody has an account with it any more. Their own session ends with the account, and a
 * question of theirs would lead them to the sign-in; so this is asked as a provider's sign-in does.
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
