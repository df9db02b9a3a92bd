import type { Labels } from '.';

export const labels: Labels = {
  app_str_title_categories: ['Categories', 'श्रेणियाँ'],
  app_str_all: ['All', 'सभी'],
  app_str_home_tab_near_by_businesses: ['Nearby', 'आस-पास'],
  app_str_home_tab_premium_businesses: ['Premium businesses', 'प्रीमियम व्यवसाय'],
  app_str_register_business: ['Register Business', 'व्यवसाय पंजीकृत करें'],
  app_str_empty_state_message: [
    'Nothing to show at the moment. Please try again later.',
    'अभी दिखाने के लिए कुछ नहीं है। कृपया बाद में फिर कोशिश करें।',
  ],

  app_str_sort_by_heading: ['SORT BY', 'क्रम बदलें'],
  app_str_marketplace_sort_by: ['Sort by', 'क्रम'],
  app_str_sort_relevance: ['Relevance', 'प्रासंगिकता'],
  app_str_sort_popular: ['Popular', 'लोकप्रिय'],
  app_str_sort_near_me: ['Near Me', 'मेरे पास'],
  app_str_sort_a_z: ['A-Z', 'A-Z'],
  app_str_sort_z_a: ['Z-A', 'Z-A'],

  app_str_filter: ['Filter', 'फ़िल्टर'],
  app_str_edit_business_state: ['State', 'राज्य'],
  app_str_marketplace_merge_select_city: ['Please enter city from the provided list', 'कृपया सूची से शहर चुनें'],
  app_str_marketplace_merge_select_state: ['Please enter state from the provided list', 'कृपया सूची से राज्य चुनें'],
  app_str_select_state: ['Select State', 'राज्य चुनें'],
  app_str_or: ['OR', 'या'],
  app_str_submit: ['Submit', 'जमा करें'],

  app_str_location_question: [
    'Please answer whether the app may know your location, or choose a city.',
    'कृपया बताएँ कि ऐप आपकी लोकेशन जान सकता है या नहीं, या कोई शहर चुनें।',
  ],
  app_str_search_by_city: ['Search by city', 'शहर से खोजें'],
  app_str_allow_location: ['Please allow the location permission.', 'कृपया स्थान की अनुमति दें।'],
  app_str_location_denied_forever: [
    'You can not view nearby businesses because Location permissions are permanently denied, You can allow from app settings.',
    'स्थान की अनुमति स्थायी रूप से बंद है, इसलिए आस-पास के व्यवसाय नहीं दिख सकते। आप इसे ऐप सेटिंग से चालू कर सकते हैं।',
  ],
  app_str_no_premium_yet: ['Businesses with a premium membership appear here', 'प्रीमियम सदस्यता वाले व्यवसाय यहाँ दिखेंगे'],
  app_str_no_nearby_yet: ['Businesses in this area appear here', 'इस इलाक़े के व्यवसाय यहाँ दिखेंगे'],
  app_str_no_businesses_yet: ['Businesses of this category appear here', 'इस श्रेणी के व्यवसाय यहाँ दिखेंगे'],
};
