import { file, fixed, keys } from './keys';
import { post, upload } from './operation';

export const templateList = post('templateList', keys('site_id'));
export const templateDetails = post('templateDetails', keys('template_id'));
/** What a letter's template may name, such as the member's name. */
export const masterVariablesList = post('masterVariablesList', keys({ type: fixed('group') }));
export const saveOrUpdateTemplateTransaction = post(
  'saveOrUpdateTemplateTransaction',
  keys('template_id site_id content user_id description', { ip_address: fixed('') }, 'latitude longitude', {
    id: fixed(''),
  }),
);
export const sendMessageFromLetter = upload('sendMessage', keys('message user_id', { image_file: file }));
