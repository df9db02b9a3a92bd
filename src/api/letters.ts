import { type Read, record, recordOrEmpty, rows, texts } from '@/core/record';
import { file, fixed, keys } from './keys';
import { commonResponse, post, read, replyWith, upload } from './operation';

const masterTemplaes = record(texts('id', 'name', 'description'));
/** A letter's template, as the list has it. */
export type MasterTemplaes = Read<typeof masterTemplaes>;

/** What every group can write on, and what this one has saved. */
export const templateList = read('templateList', keys('site_id'), {
  reply: replyWith(recordOrEmpty({ masterTemplaes: rows(masterTemplaes), myTemplaes: rows(masterTemplaes) })),
});
/** Its `content` is HTML from outside. */
export const templateDetails = read('templateDetails', keys('template_id'), {
  reply: replyWith(record(texts('content'))),
});
/** What a letter's template may name, such as the member's name. */
export const masterVariablesList = read('masterVariablesList', keys({ type: fixed('group') }));
/** Notes what was written to a member. */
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
