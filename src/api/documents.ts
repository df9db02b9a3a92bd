import type { Scalar } from './keys';
import { fixed, type Kind, keys, number, oneOf, untyped } from './keys';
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

type UploadedDocument = { position: number } & Record<string, Scalar | File>;
/** Each request uploads one document, and names its position in the batch: `{ position: 2, doc_name: 'Rules', … }`. */
const positioned: Kind<UploadedDocument> = {
  write({ position, ...entries }: UploadedDocument) {
    const parts = Object.entries(entries).map(([name, entry]) => [
      name,
      entry instanceof File ? untyped(entry) : entry,
    ]);
    return { [position]: Object.fromEntries(parts) };
  },
};
export const saveBusinessDoc = olderUpload(
  '/api/saveBusinessDoc',
  keys('business_id type template_subtype', {
    document_data: positioned,
    description: fixed(''),
    visibility: oneOf('0', '1'),
  }),
);
