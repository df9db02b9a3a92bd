/*
 * Describes requests as data: operation name, method, path, keys, and whether a token is needed.
 * Small builders fill in the defaults, so a line in the table states only what differs.
 */
import type { Call } from './call';

/**
 * Leaves out `keys`, so an override can't drop the keys that `olderPost` adds.
 */
type More = Partial<Pick<Call, 'form' | 'token' | 'headers'>>;

/**
 * Takes the fixed parts first and returns a builder for single entries. `more` is spread last and
 * therefore wins over the defaults. Filtering drops the empty pieces that extra spaces leave
 * behind.
 */
const call =
  (method: 'GET' | 'POST', prefix: string, name: string) =>
  (operation: string, path: string, keys = '', more: More = {}): Call => ({
    operation: name + operation,
    method,
    path: prefix + path,
    form: method === 'GET' ? 'query' : 'json',
    token: true,
    headers: [],
    keys: keys.split(' ').filter(Boolean),
    ...more,
  });

const post = call('POST', '', '');
const get = call('GET', '', '');
/**
 * Shared by several entries, which spread it and leave it unchanged.
 */
const open = { token: false };

/** The older layer sends three keys of its own with every request that isn't a form. */
const ADDED = 'latitude longitude application_id';
/**
 * `getPinnedPosts` becomes the operation `API.getPinnedPosts` with five keys: its own two, then
 * the three added ones. The path gets no `API.`.
 */
const olderPost = (operation: string, path: string, keys = '', more?: More) =>
  call('POST', '', 'API.')(operation, path, `${keys} ${ADDED}`, more);

/** What the back end understands. Written from the protocol, not from the app's own table. */
export const protocol: Call[] = [
  post('getApiBaseUrl', 'getApiBaseUrl', 'version', { ...open, headers: ['DeviceType'] }),
  post('getAppUpdateStatus', 'getAppUpdateStatus', 'appVersion', open),
  post('getLanguageLabels', 'getLanguageLabels', '', open),
  post('getSettingsSocial', 'getSettings', '', open),
  post('getSettings', 'getSettings'),
  get('getCountryCode', 'getCountryCode', '', open),
  post('login', 'login', 'username password country_code device_type device_token device_id', open),
  post('changePassword', 'changepassword', 'oldPassword newPassword'),
  post('logout', 'logout', 'device_type device_token device_id'),
  get('getProfile', 'getprofile'),
  post('requestVerification', 'requestVerification', 'phone pincode'),
  post('getInstructions', 'instructions'),
  get('getBrandingData', 'getBrandingData', '', open),
  olderPost('homepage', 'homepage'),
  olderPost('getAllPosts', 'getAllPosts', 'type user_id limit page timestamp isMyVillage'),
  olderPost('getPinnedPosts', 'getAllPinnedPosts', 'type user_id'),
];
