import { type Read, record, recordOrEmpty, rows, texts } from '@/core/record';
import { file, fixed, keys } from './keys';
import { commonResponse, post, read, replyWith, upload } from './operation';

const masterTemplaes = record(texts('id', 'name', 'description'));
/** A letter's template, as the list has it. */
export type MasterTemplaes = Read<typeof masterTemplaes>;

/** The templates that every group can use, and those that this group has saved. */
export const templateList = read('templateList', keys('site_id'), {
  reply: replyWith(recordOrEmpty({ masterTemplaes: rows(masterTemplaes), myTemplaes: rows(masterTemplaes) })),
});
/** The `content` is HTML from outside. */
export const templateDetails = read('templateDetails', keys('template_id'), {
  reply: replyWith(record(texts('content'))),
});
/** The placeholders that a letter's template can have, such as the member's name. */
export const masterVariablesList = read('masterVariablesList', keys({ type: fixed('group') }));
/** Stores a letter that was written to a member. */
export const saveOrUpdateTemplateTransaction = post(
  'saveOrUpdateTemplateTransaction',
  keys('template_id site_id content user_id description', { ip_address: fixed('') }, 'latitude longitude', {
    id: fixed(''),
  }),
  { again: 'unclear', reply: commonResponse },
);
export const sendMessageFromLetter = upload('sendMessage', keys('message user_id', { image_file: file }), {
  again: 'unclear',
  reply: commonResponse,
});
