import { loginData } from '../core/LoginData';
import { type Read, looseFields, optional, record } from '../core/record';
import { countryList } from '../core/countries';
import { get, keys, post, replyWith } from './operation';

export const loginModelNew = replyWith(optional(loginData));
export type LoginModelNew = Read<typeof loginModelNew>;

const socialSettings = replyWith(optional(record(looseFields('facebook_enable', 'truecaller_enable'))));
const features = replyWith(
  optional(record(looseFields('is_enable_upi', 'is_news_enable', 'is_reward_enable', 'is_job_enable'))),
);

export const login = post(
  'login',
  keys('username', 'password', 'country_code', 'device_type', 'device_token', 'device_id'),
  { token: false, reply: loginModelNew },
);
export const logout = post('logout', keys('device_type', 'device_token', 'device_id'));
export const changePassword = post('changepassword', keys('oldPassword', 'newPassword'));
export const getCountryCode = get('getCountryCode', {}, { token: false, reply: countryList });
export const getSettingsSocial = post('getSettings', {}, { token: false, reply: socialSettings });
export const getSettings = post('getSettings', {}, { reply: features });
export const requestVerification = post('requestVerification', keys('phone', 'pincode'));
