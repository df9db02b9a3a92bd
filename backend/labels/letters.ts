import type { Labels } from '.';

export const labels: Labels = {
  app_str_select_letter: ['पत्र का प्रकार चुनें', ''],
  app_str_saved_template: ['सहेजे गए पत्र', ''],
  app_str_no_saved_templated_found: ['कोई सहेजा हुआ पत्र नहीं मिला', ''],
  app_str_saved_template_hint: ['समूह के सहेजे गए पत्र यहाँ दिखेंगे', ''],
  app_str_preview: ['पूर्वावलोकन', ''],
  app_str_undo: ['पूर्ववत करें', ''],
  app_str_redo: ['फिर से करें', ''],
  app_str_reset: ['रीसेट करें', ''],
  app_sent_letter_to: ['पत्र भेजें:', ''],
  app_str_group_sent_you: ['समूह ने आपको भेजा है:', ''],
  app_str_letter_empty: ['कृपया पहले अपना पत्र लिखें।', ''],
};
