import type { Labels } from '.';

export const labels: Labels = {
  app_str_about: ['परिचय', ''],
  app_str_posts: ['पोस्ट', ''],
  app_str_marketplace: ['बाज़ार', ''],
  app_str_edit_business: ['व्यवसाय बदलें', ''],
  app_str_business_view_all: ['सभी देखें', ''],
  app_str_may_be_out_of_date: ['यह जानकारी पुरानी हो सकती है।', ''],
  app_str_nothing_opens_this: ['इस डिवाइस पर इसे खोलने वाला कुछ नहीं है।', ''],
  app_str_business_without_owner: ['क्लब में अभी किसी ने इस व्यवसाय पर दावा नहीं किया है', ''],
};
