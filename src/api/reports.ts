import { keys, nested, oneOf } from './keys';
import { post } from './operation';

const report = keys('comment entity_id', { reason_id: nested }, 'asset_type_id');

export const getReasonsByEntityType = post('getReasonsByEntityType', keys('asset_type_id'), { token: false });
export const getReasonsByEntityTypeGroup = post(
  'getReasonsByEntityType',
  keys({ type: oneOf('user', 'Post', 'group') }),
  { token: false },
);
export const reportEntityGroup = post('reportEntity', keys({ type: oneOf('news', 'group') }, report));
/** "site" is a business or a place here. */
export const reportPostGroup = post('reportPost', keys({ type: oneOf('site', 'user') }, report));
