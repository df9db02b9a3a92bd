/*
 * Words for the list of notifications and for what can be done from there: calling, viewing a
 * business, or writing a message, which must not be empty.
 */
import type { Labels } from '.';

export const labels: Labels = {
  app_str_title_notifications: ['सूचनाएँ', 'સૂચનાઓ'],
  app_str_notifications_hint: [
    'आपके और आपके व्यवसाय के आस-पास जो होता है, वह यहाँ दिखता है',
    'તમારી અને તમારા વ્યવસાયની આસપાસ જે થાય છે, તે અહીં દેખાય છે',
  ],
  app_str_call: ['कॉल करें', 'કૉલ કરો'],
  app_str_view_business: ['व्यवसाय देखें', 'વ્યવસાય જુઓ'],
  app_str_message: ['संदेश', 'સંદેશ'],
  app_str_write_your_message: ['अपना संदेश लिखें', 'તમારો સંદેશ લખો'],
  app_str_empty_description_error: ['कृपया पहले कुछ लिखें', 'કૃપા કરીને પહેલાં કંઈક લખો'],
};
