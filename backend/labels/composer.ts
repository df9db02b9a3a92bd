import type { Labels } from '.';

export const labels: Labels = {
  app_str_some_members: ['Some members', 'कुछ सदस्य'],
  app_str_select_post_privacy: ['Select Options', 'विकल्प चुनें'],
  app_str_select_post_category: ['Select Category', 'श्रेणी चुनें'],
  app_str_long_external_link: ['A link can have up to 300 characters.', 'लिंक में अधिकतम 300 अक्षर हो सकते हैं।'],
  app_str_crop_image: ['Crop Image', 'तस्वीर क्रॉप करें'],
  app_str_crop_image_question: ['Do you want to crop the image?', 'क्या आप तस्वीर को क्रॉप करना चाहते हैं?'],
  app_str_document_not_loaded: ['The document could not be loaded', 'दस्तावेज़ लोड नहीं हो सका'],
  app_str_post_edited: ['Post edited successfully', 'पोस्ट बदल दी गई'],
  app_str_posted_in_some_groups: ['Posted in {count} of {total} groups.', '{total} में से {count} समूहों में पोस्ट हो गई।'],
};
