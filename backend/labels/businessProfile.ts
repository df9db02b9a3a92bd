import type { Labels } from '.';

export const labels: Labels = {
  app_str_about: ['About', 'परिचय'],
  app_str_posts: ['Posts', 'पोस्ट'],
  app_str_marketplace: ['Marketplace', 'बाज़ार'],
  app_str_edit_business: ['Edit Business', 'व्यवसाय बदलें'],
  app_str_business_view_all: ['View All', 'सभी देखें'],
  app_str_may_be_out_of_date: ['This may be out of date.', 'यह जानकारी पुरानी हो सकती है।'],
  app_str_nothing_opens_this: ['Nothing on this device can open this.', 'इस डिवाइस पर इसे खोलने वाला कुछ नहीं है।'],
  app_str_business_without_owner: [
    'Nobody in the club has claimed this business yet',
    'क्लब में अभी किसी ने इस व्यवसाय पर दावा नहीं किया है',
  ],
};
