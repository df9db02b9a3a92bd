import type { Labels } from '.';

export const labels: Labels = {
  app_str_group_name_blank: ['समूह का नाम खाली नहीं हो सकता', ''],
  app_str_group_description_blank: ['समूह का विवरण खाली नहीं हो सकता', ''],
  app_str_group_category_required: ['समूह की श्रेणी चुनना ज़रूरी है!', ''],
  app_str_accept_group_terms: [
    'समूह बनाने से पहले कृपया नियम और शर्तें स्वीकार करें',
    '',
    'Please accept terms & conditions before creating the group',
  ],
  app_str_invalid_url: ['कृपया सही वेब पता लिखें', '', 'Please enter valid url'],
  app_str_invalid_social_url: ['कृपया सही {network} URL लिखें', ''],
};
