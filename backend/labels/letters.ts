import type { Labels } from '.';

export const labels: Labels = {
  app_str_select_letter: ['Select letter type', 'पत्र का प्रकार चुनें'],
  app_str_saved_template: ['Saved Template', 'सहेजे गए पत्र'],
  app_str_no_saved_templated_found: ['No saved template found', 'कोई सहेजा हुआ पत्र नहीं मिला'],
  app_str_saved_template_hint: ['Letters that the group has saved appear here', 'समूह के सहेजे गए पत्र यहाँ दिखेंगे'],
  app_str_preview: ['Preview', 'पूर्वावलोकन'],
  app_str_undo: ['Undo', 'पूर्ववत करें'],
  app_str_redo: ['Redo', 'फिर से करें'],
  app_str_reset: ['Reset', 'रीसेट करें'],
  app_sent_letter_to: ['Send letter to', 'पत्र भेजें:'],
  app_str_group_sent_you: ['group sent you', 'समूह ने आपको भेजा है:'],
  app_str_letter_empty: ['Please write your letter first.', 'कृपया पहले अपना पत्र लिखें।'],
};
