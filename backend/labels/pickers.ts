import type { Labels } from '.';

export const labels: Labels = {
  app_str_edit_business_pincode: ['पिनकोड', 'પિનકોડ'],
  app_str_edit_business_country: ['देश', 'દેશ'],
  app_str_edit_business_state: ['राज्य', 'રાજ્ય'],
  app_str_edit_business_district: ['ज़िला', 'જિલ્લો'],
  app_str_city: ['शहर', 'શહેર'],
  app_str_dont_know_pincode: ['पिनकोड पता नहीं', 'પિનકોડ ખબર નથી'],
  app_str_no_match_found: [
    'इस पिनकोड की कोई जगह नहीं मिली। कृपया ख़ुद चुनें।',
    'આ પિનકોડનું કોઈ સ્થળ મળ્યું નહીં. કૃપા કરીને જાતે પસંદ કરો.',
  ],
  app_str_country_first: ['कृपया पहले देश चुनें', 'કૃપા કરીને પહેલાં દેશ પસંદ કરો'],
  app_str_state_first: ['कृपया पहले राज्य चुनें', 'કૃપા કરીને પહેલાં રાજ્ય પસંદ કરો'],
  app_str_district_first: ['कृपया पहले ज़िला चुनें', 'કૃપા કરીને પહેલાં જિલ્લો પસંદ કરો'],
  app_str_search_here: ['यहाँ खोजें', 'અહીં શોધો'],
  app_str_clear: ['मिटाएँ', 'સાફ કરો'],
  app_str_add: ['जोड़ें', 'ઉમેરો', 'Add'],
  app_str_search_place_here: ['यहाँ जगह खोजें', 'અહીં સ્થળ શોધો'],
  app_str_map: ['नक़्शा', 'નકશો'],
  app_str_my_location: ['मेरी जगह', 'મારું સ્થાન'],
  app_str_zoom_in: ['बड़ा करें', 'મોટું કરો'],
  app_str_zoom_out: ['छोटा करें', 'નાનું કરો'],
  app_str_please_turn_on_location_to_get_nearby_businesses: [
    'पास के व्यवसाय देखने के लिए कृपया अपनी लोकेशन चालू करें',
    'નજીકના વ્યવસાયો જોવા માટે કૃપા કરીને તમારું લોકેશન ચાલુ કરો',
    'Please turn on your location to see the businesses near you',
  ],
  app_str_enable_location: ['लोकेशन चालू करें', 'લોકેશન ચાલુ કરો'],
  app_str_pincode_hint: ['जगहें खोजने के लिए पिनकोड लिखें', 'સ્થળો શોધવા માટે પિનકોડ લખો'],
  app_str_try_other_pincode: ['कोई दूसरा पिनकोड आज़माएँ', 'બીજો પિનકોડ લખી જુઓ'],
  app_str_add_typed_place: ['जोड़ने के लिए ऊपर दिए नाम पर टैप करें', 'ઉમેરવા માટે ઉપરના નામ પર ટૅપ કરો'],
  app_str_city_not_found: [
    'अंग्रेज़ी अक्षरों में दूसरी वर्तनी लिखें, जैसे Ahmedabad, या नाम का एक हिस्सा',
    'અંગ્રેજી અક્ષરોમાં બીજી જોડણી લખો, જેમ કે Ahmedabad, અથવા નામનો એક ભાગ',
  ],
};
