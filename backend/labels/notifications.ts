import type { Labels } from '.';

export const labels: Labels = {
  app_str_title_notifications: ['सूचनाएँ', ''],
  app_str_notifications_hint: ['आपके और आपके व्यवसाय के आसपास जो होता है, वह यहाँ दिखता है', ''],
  app_str_call: ['कॉल करें', ''],
  app_str_view_business: ['व्यवसाय देखें', ''],
  app_str_message: ['संदेश', ''],
  app_str_write_your_message: ['अपना संदेश लिखें', ''],
  app_str_empty_description_error: ['कृपया पहले कुछ लिखें', ''],
};
