/*
 * Texts for browsing businesses by category, nearness or premium membership, and for sorting and
 * filtering them. Hindi stands first and Gujarati second in each entry. One entry, on location
 * access that is permanently denied, adds English as a third text. Together the location texts
 * cover the steps from asking for access, or a city in its place, to a refusal that can only be
 * undone in the settings.
 */
import type { Labels } from '.';

/**
 * The general text for an empty list asks to try again later, while the ones for premium, nearby
 * and category lists say what will appear there, so they don't fit one another's lists. A-Z and
 * Z-A are the same in both languages but still fill both positions. The two refusals differ: one
 * asks for access again, the other points to the app's settings.
 */
export const labels: Labels = {
  app_str_title_categories: ['श्रेणियाँ', 'શ્રેણીઓ'],
  app_str_all: ['सभी', 'તમામ'],
  app_str_home_tab_near_by_businesses: ['आस-पास', 'નજીકમાં'],
  app_str_home_tab_premium_businesses: ['प्रीमियम व्यवसाय', 'પ્રીમિયમ વ્યવસાયો'],
  app_str_register_business: ['व्यवसाय पंजीकृत करें', 'વ્યવસાય નોંધાવો'],
  app_str_empty_state_message: [
    'अभी दिखाने के लिए कुछ नहीं है। कृपया बाद में फिर कोशिश करें।',
    'અત્યારે બતાવવા માટે કંઈ નથી. કૃપા કરીને પછી ફરી પ્રયાસ કરો.',
  ],

  app_str_sort_by_heading: ['क्रम बदलें', 'ક્રમ બદલો'],
  app_str_marketplace_sort_by: ['क्रम', 'ક્રમ'],
  app_str_sort_relevance: ['सबसे उपयुक्त', 'સૌથી યોગ્ય'],
  app_str_sort_popular: ['लोकप्रिय', 'લોકપ્રિય'],
  app_str_sort_near_me: ['मेरे पास', 'મારી નજીક'],
  app_str_sort_a_z: ['A-Z', 'A-Z'],
  app_str_sort_z_a: ['Z-A', 'Z-A'],

  app_str_filter: ['फ़िल्टर', 'ફિલ્ટર'],
  app_str_edit_business_state: ['राज्य', 'રાજ્ય'],
  app_str_marketplace_merge_select_city: ['सूची से शहर चुनें', 'યાદીમાંથી શહેર પસંદ કરો'],
  app_str_marketplace_merge_select_state: ['सूची से राज्य चुनें', 'યાદીમાંથી રાજ્ય પસંદ કરો'],
  app_str_select_state: ['राज्य चुनें', 'રાજ્ય પસંદ કરો'],
  app_str_or: ['या', 'અથવા'],
  app_str_submit: ['जमा करें', 'સબમિટ કરો'],

  app_str_location_question: [
    'कृपया बताएँ कि ऐप आपकी लोकेशन जान सकता है या नहीं, या कोई शहर चुनें।',
    'કૃપા કરીને જણાવો કે ઍપ તમારું લોકેશન જાણી શકે કે નહીં, અથવા કોઈ શહેર પસંદ કરો.',
  ],
  app_str_search_by_city: ['शहर से खोजें', 'શહેરથી શોધો'],
  app_str_allow_location: ['कृपया लोकेशन की अनुमति दें।', 'કૃપા કરીને લોકેશનની મંજૂરી આપો.'],
  app_str_location_denied_forever: [
    'लोकेशन की अनुमति स्थायी रूप से बंद है, इसलिए आस-पास के व्यवसाय नहीं दिख सकते। आप इसे ऐप की सेटिंग से चालू कर सकते हैं।',
    'લોકેશનની મંજૂરી કાયમ માટે બંધ છે, તેથી નજીકના વ્યવસાયો દેખાઈ શકતા નથી. તમે તેને ઍપના સેટિંગમાંથી ચાલુ કરી શકો છો.',
    'You can not view nearby businesses because Location permissions are permanently denied, You can allow from app settings.',
  ],
  app_str_premium: ['प्रीमियम', 'પ્રીમિયમ'],
  app_str_no_premium_yet: ['प्रीमियम सदस्यता वाले व्यवसाय यहाँ दिखेंगे', 'પ્રીમિયમ સભ્યપદવાળા વ્યવસાયો અહીં દેખાશે'],
  app_str_no_nearby_yet: ['इस इलाक़े के व्यवसाय यहाँ दिखेंगे', 'આ વિસ્તારના વ્યવસાયો અહીં દેખાશે'],
  app_str_no_businesses_yet: ['इस श्रेणी के व्यवसाय यहाँ दिखेंगे', 'આ શ્રેણીના વ્યવસાયો અહીં દેખાશે'],
};
