/*
 * Reads the documents and templates of a group or a business, and the member's own card in a
 * group, and makes two changes to documents. Both changes rely on a read from here to find out
 * whether they got through: an edit looks at the single document, an upload at the list.
 */
import { looseFields, type Read, record, recordOrEmpty, rows, textOf, texts } from '@/core/record';
import { byNewId } from './again';
import { ask } from './ask';
import type { Scalar } from './keys';
import { fixed, type Kind, keys, number, oneOf, untyped } from './keys';
import { commonResponse, mayEndRefused, olderUpload, post, read, replyWith } from './operation';

/**
 * Spread into both the list's rows and the single document, so a field added here is read from
 * both replies.
 */
const businessFields = {
  ...texts('id', 'doc_name', 'document_type', 'template_subtype', 'type', 'description'),
  ...texts('footer_color', 'photo_shape', 'photo_position', 'bottomTextColor'),
  ...texts('front_image', 'back_image', 'front_full_url', 'back_full_url'),
  /** "0" hides a document from others. */
  ...texts('visibility'),
};
const businessData = record(businessFields);
/** A document or a template of a group or a business. */
export type BusinessData = Read<typeof businessData>;
const businessDocumentList = mayEndRefused(replyWith(rows(businessData)));
export type BusinessDocumentList = Read<typeof businessDocumentList>;

export const getBusinessDoc = read(
  'getBusinessDoc',
  keys('business_id document_type type template_subtype page limit'),
  { reply: businessDocumentList },
);
export const getBusinessDocByCategory = read(
  'getBusinessDoc',
  keys({ business_id: number, document_type: fixed('templates') }, 'document_category type template_subtype', {
    page: number,
    limit: fixed(10),
  }),
  { reply: businessDocumentList },
);
const getBusinessDocDetailModel = replyWith(
  recordOrEmpty({ ...businessFields, ...looseFields('is_private_group', 'is_joined_group') }),
);
export const getBusinessDocDetail = read('getBusinessDocDetail', keys('doc_id'), { reply: getBusinessDocDetailModel });
export const editBusinessDoc = post('editBusinessDoc', keys('visibility id'), {
  again: {
    // The document is fetched afresh, and its visibility is read as a text: a 0 passed as a number
    // must become "0" before the two can be equal.
    isDone: async ({ visibility, id }) =>
      (await ask(getBusinessDocDetail, { doc_id: id })).data.visibility === textOf(visibility),
  },
  reply: commonResponse,
});

const getGroupUserIdCardModel = replyWith(
  recordOrEmpty({
    ...texts('role_name', 'user_qr_code', 'business_id', 'business_name'),
    user: recordOrEmpty(texts('id', 'name', 'city', 'state', 'district', 'country', 'profile_pic', 'profile_url')),
    site: recordOrEmpty(texts('id', 'name', 'description', 'logo')),
  }),
);
/** The member's own card in a group. */
export type GetGroupUserIdCard = Read<typeof getGroupUserIdCardModel>;
export const getGroupUserIdCard = read('getGroupUserIdCard', keys('site_id'), { reply: getGroupUserIdCardModel });

type Entries = Record<string, Scalar | File>;
/** Each request uploads one document, and names its position in the batch. */
const uploaded = {
  position: { isUnsent: true, isPassing: true } as Kind<number>,
  document: { isUnsent: true } as Kind<Entries>,
};
/**
 * Builds its value from two other keys, which aren't sent themselves. Position 2 and the document
 * { doc_name: 'Pass', front_image: file } give { 2: { doc_name: 'Pass', front_image: untyped(file)
 * } }; entries that aren't files stay as they are.
 */
const positioned: Kind<never> = {
  from({ position, document }) {
    const parts = Object.entries(document as Entries).map(([name, entry]) => [
      name,
      entry instanceof File ? untyped(entry) : entry,
    ]);
    return { [position as number]: Object.fromEntries(parts) };
  },
};
export const saveBusinessDoc = olderUpload(
  '/api/saveBusinessDoc',
  keys('business_id type template_subtype', {
    ...uploaded,
    document_data: positioned,
    description: fixed(''),
    visibility: oneOf('0', '1'),
  }),
  {
    about: ['business_id', 'type'],
    // The lookup returns ids, not a yes or no, because an older document may have the same name: a
    // match by name alone wouldn't prove that this upload arrived.
    again: ({ business_id, type, document: { doc_name, template_subtype: subtype } }) =>
      byNewId(async () => {
        const template_subtype = subtype as Scalar;
        const wanted = { business_id, document_type: '', type, template_subtype, page: '1', limit: '100' };
        const { data } = await ask(getBusinessDoc, wanted);
        // Only the name that was sent is trimmed: " Pass " is looked for as "Pass".
        const name = textOf(doc_name).trim();
        return data.filter((one) => one.doc_name === name).map(({ id }) => id);
      }),
    reply: commonResponse,
  },
);
