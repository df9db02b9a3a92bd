import type { Scalar } from './keys';
import { fixed, type Kind, keys, number } from './keys';
import { olderUpload, post } from './operation';

// Documents and card templates of a group or a business
export const getBusinessDoc = post(
  'getBusinessDoc',
  keys('business_id document_type type template_subtype page limit'),
);
export const getBusinessDocByCategory = post(
  'getBusinessDoc',
  keys({ business_id: number, document_type: fixed('templates') }, 'document_category type template_subtype', {
    page: number,
    limit: fixed(10),
  }),
);
export const getBusinessDocDetail = post('getBusinessDocDetail', keys('doc_id'));
export const editBusinessDoc = post('editBusinessDoc', keys('visibility id'));
export const getGroupUserIdCard = post('getGroupUserIdCard', keys('site_id'));

/** The one document of an upload, by its position in its batch: `{ 2: { doc_name: 'Rules', … } }`. */
const positioned: Kind<Record<number, Record<string, Scalar | File>>> = {};
export const saveBusinessDoc = olderUpload(
  '/api/saveBusinessDoc',
  keys('business_id type template_subtype', { document_data: positioned, description: fixed('') }, 'visibility'),
);
