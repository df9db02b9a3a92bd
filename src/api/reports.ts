import { looseFields, optional, type Read, record, rows } from '@/core/record';
import { keys, nested, oneOf } from './keys';
import { post, read, replyWith } from './operation';

const reportData = record(looseFields('id', 'asset_type_id', 'reason'));
/** One reason to report something. */
export type ReportData = Read<typeof reportData>;
const repostReasonModel = replyWith(optional(rows(reportData)));

const report = keys('comment entity_id', { reason_id: nested }, 'asset_type_id');

export const getReasonsByEntityType = read('getReasonsByEntityType', keys('asset_type_id'), {
  token: false,
  reply: repostReasonModel,
});
export const getReasonsByEntityTypeGroup = read(
  'getReasonsByEntityType',
  keys({ type: oneOf('user', 'Post', 'group') }),
  { token: false, reply: repostReasonModel },
);
export const reportEntityGroup = post('reportEntity', keys({ type: oneOf('news', 'group') }, report), {
  again: 'unclear',
});
/** "site" is a business or a place here. */
export const reportPostGroup = post('reportPost', keys({ type: oneOf('site', 'user') }, report), { again: 'unclear' });
