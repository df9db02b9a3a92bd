import { json, looseFields, optional, type Read, record } from '@/core/record';
import { keys, oneOf } from './keys';
import { post, read, replyWith } from './operation';

const baseUrl = replyWith(optional(record(looseFields('base_url'))));
export const getAppUpdateStatusReply = replyWith(
  optional(record(looseFields('appVersion', 'forceUpdate', 'appUpdate', 'languageLabelsVersion'))),
);
export type GetAppUpdateStatus = Read<typeof getAppUpdateStatusReply>;

const labelSets = replyWith(optional(record({ en: json, hi: json, zv: json, gu: json })));
export type LanguageLabelsReply = Read<typeof labelSets>;

/** For the live client only: it answers with the base address that all others use. */
export const getApiBaseUrl = read('getApiBaseUrl', keys('version'), { token: false, reply: baseUrl });
export const getAppUpdateStatus = read('getAppUpdateStatus', keys('appVersion'), {
  token: false,
  reply: getAppUpdateStatusReply,
});
export const getLanguageLabels = read('getLanguageLabels', {}, { token: false, reply: labelSets });
/** Sends the rows of the error log to the club's office. */
export const appDebugLogs = post(
  'createDebugLog',
  keys('error_log device_data', { sdk_type: oneOf('ios', 'android') }),
  { again: 'harmless' },
);
