/*
 * Hindi and Gujarati texts, in that order, for a business's page: its sections, editing, and
 * notices about old data or a missing owner.
 */
import type { Labels } from '.';

/**
 * Translations keep the sense, not each word: the edit label names the business in Hindi but not
 * in Gujarati.
 */
export const labels: Labels = {
  app_str_about: ['परिचय', 'પરિચય'],
  app_str_posts: ['पोस्ट', 'પોસ્ટ'],
  app_str_marketplace: ['बाज़ार', 'બજાર'],
  app_str_edit_business: ['व्यवसाय बदलें', 'ફેરફાર કરો'],
  app_str_business_view_all: ['सभी देखें', 'બધું જુઓ'],
  app_str_may_be_out_of_date: ['यह जानकारी पुरानी हो सकती है।', 'આ માહિતી જૂની હોઈ શકે છે.'],
  app_str_nothing_opens_this: ['इस डिवाइस पर इसे खोल सकने वाला कोई ऐप नहीं है।', 'આ ડિવાઇસ પર આને ખોલી શકે એવું કંઈ નથી.'],
  app_str_business_without_owner: [
    'क्लब में अभी किसी ने इस व्यवसाय पर दावा नहीं किया है',
    'ક્લબમાં હજી કોઈએ આ વ્યવસાય પર દાવો કર્યો નથી',
  ],
};
