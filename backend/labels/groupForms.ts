import type { Labels } from '.';

export const labels: Labels = {
  app_str_group_name_blank: 'समूह का नाम खाली नहीं हो सकता',
  app_str_group_description_blank: 'समूह का विवरण खाली नहीं हो सकता',
  app_str_group_category_required: 'समूह की श्रेणी चुनना ज़रूरी है!',
  app_str_accept_group_terms: [
    'Please accept terms & conditions before creating the group',
    'समूह बनाने से पहले कृपया नियम और शर्तें स्वीकार करें',
  ],
  app_str_invalid_url: ['Please enter valid url', 'कृपया सही वेब पता लिखें'],
  app_str_invalid_social_url: 'कृपया सही {network} URL लिखें',
};
