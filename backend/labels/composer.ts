import type { Labels } from '.';

export const labels: Labels = {
  app_str_some_members: ['कुछ सदस्य', ''],
  app_str_select_post_privacy: ['विकल्प चुनें', ''],
  app_str_select_post_category: ['श्रेणी चुनें', ''],
  app_str_long_external_link: ['लिंक में अधिकतम 300 अक्षर हो सकते हैं।', ''],
  app_str_crop_image: ['तस्वीर क्रॉप करें', ''],
  app_str_crop_image_question: ['क्या आप तस्वीर को क्रॉप करना चाहते हैं?', ''],
  app_str_document_not_loaded: ['दस्तावेज़ लोड नहीं हो सका', ''],
  app_str_post_edited: ['पोस्ट बदल दी गई', ''],
  app_str_posted_in_some_groups: ['{total} में से {count} समूहों में पोस्ट हो गई।', ''],
};
