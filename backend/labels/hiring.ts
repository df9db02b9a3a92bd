import type { Labels } from '.';

export const labels: Labels = {
  app_str_applicants_hint: ['इस नौकरी के लिए आवेदन करने वाले सदस्य यहाँ दिखेंगे', ''],
  app_str_replace_image: ['दूसरी तस्वीर चुनें', ''],
  app_str_remove_image: ['तस्वीर हटाएँ', ''],
};
