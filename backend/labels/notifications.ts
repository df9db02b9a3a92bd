import type { Labels } from '.';

export const labels: Labels = {
  app_str_title_notifications: ['Notifications', 'सूचनाएँ'],
  app_str_notifications_hint: [
    'What happens around you and your business appears here',
    'आपके और आपके व्यवसाय के आसपास जो होता है, वह यहाँ दिखता है',
  ],
  app_str_call: ['Call', 'कॉल करें'],
  app_str_view_business: ['View business', 'व्यवसाय देखें'],
  app_str_message: ['Message', 'संदेश'],
  app_str_write_your_message: ['Write your message', 'अपना संदेश लिखें'],
  app_str_empty_description_error: ['Please write something first', 'कृपया पहले कुछ लिखें'],
};
