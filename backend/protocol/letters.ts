/*
 * Declares the requests for letter templates, their variables, and the letters that are saved or
 * sent.
 */
import { form, post } from './notation';

/**
 * `id=` and `ip_address=` must be present but empty. `sendMessage` comes here as a form with an
 * image.
 */
export const protocol = [
  post('templateList', 'templateList', 'site_id'),
  post('templateDetails', 'templateDetails', 'template_id'),
  post('masterVariablesList', 'masterVariablesList', 'type=group'),
  post(
    'saveOrUpdateTemplateTransaction',
    'saveOrUpdateTemplateTransaction',
    'template_id site_id content user_id description ip_address= latitude longitude id=',
  ),
  form('sendMessageFromLetter', 'sendMessage', 'message user_id @image_file'),
];
