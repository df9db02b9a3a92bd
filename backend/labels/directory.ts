import type { Labels } from '.';

export const labels: Labels = {
  app_str_title_categories: ['श्रेणियाँ', ''],
  app_str_all: ['सभी', ''],
  app_str_home_tab_near_by_businesses: ['आस-पास', ''],
  app_str_home_tab_premium_businesses: ['प्रीमियम व्यवसाय', ''],
  app_str_register_business: ['व्यवसाय पंजीकृत करें', ''],
  app_str_empty_state_message: ['अभी दिखाने के लिए कुछ नहीं है। कृपया बाद में फिर कोशिश करें।', ''],

  app_str_sort_by_heading: ['क्रम बदलें', ''],
  app_str_marketplace_sort_by: ['क्रम', ''],
  app_str_sort_relevance: ['प्रासंगिकता', ''],
  app_str_sort_popular: ['लोकप्रिय', ''],
  app_str_sort_near_me: ['मेरे पास', ''],
  app_str_sort_a_z: ['A-Z', ''],
  app_str_sort_z_a: ['Z-A', ''],

  app_str_filter: ['फ़िल्टर', ''],
  app_str_edit_business_state: ['राज्य', ''],
  app_str_marketplace_merge_select_city: ['कृपया सूची से शहर चुनें', ''],
  app_str_marketplace_merge_select_state: ['कृपया सूची से राज्य चुनें', ''],
  app_str_select_state: ['राज्य चुनें', ''],
  app_str_or: ['या', ''],
  app_str_submit: ['जमा करें', ''],

  app_str_location_question: ['कृपया बताएँ कि ऐप आपकी लोकेशन जान सकता है या नहीं, या कोई शहर चुनें।', ''],
  app_str_search_by_city: ['शहर से खोजें', ''],
  app_str_allow_location: ['कृपया स्थान की अनुमति दें।', ''],
  app_str_location_denied_forever: [
    'स्थान की अनुमति स्थायी रूप से बंद है, इसलिए आस-पास के व्यवसाय नहीं दिख सकते। आप इसे ऐप सेटिंग से चालू कर सकते हैं।',
    '',
    'You can not view nearby businesses because Location permissions are permanently denied, You can allow from app settings.',
  ],
  app_str_no_premium_yet: ['प्रीमियम सदस्यता वाले व्यवसाय यहाँ दिखेंगे', ''],
  app_str_no_nearby_yet: ['इस इलाक़े के व्यवसाय यहाँ दिखेंगे', ''],
  app_str_no_businesses_yet: ['इस श्रेणी के व्यवसाय यहाँ दिखेंगे', ''],
};
