import type { Labels } from '.';

export const labels: Labels = {
  app_str_edit_business_pincode: ['Pincode', 'पिनकोड'],
  app_str_edit_business_country: ['Country', 'देश'],
  app_str_edit_business_state: ['State', 'राज्य'],
  app_str_edit_business_district: ['District', 'ज़िला'],
  app_str_city: ['City', 'शहर'],
  app_str_dont_know_pincode: ['Don’t know pin code', 'पिनकोड पता नहीं'],
  app_str_no_match_found: ['No match found. Please select ', 'कोई मेल नहीं मिला। कृपया चुनें '],
  app_str_country_first: ['Please choose a country first', 'कृपया पहले देश चुनें'],
  app_str_state_first: ['Please choose a state first', 'कृपया पहले राज्य चुनें'],
  app_str_district_first: ['Please choose a district first', 'कृपया पहले ज़िला चुनें'],
  app_str_search_here: ['Search here', 'यहाँ खोजें'],
  app_str_clear: ['Clear', 'मिटाएँ'],
  app_str_add: ['Add', 'जोड़ें'],
  app_str_search_place_here: ['Search place here', 'यहाँ जगह खोजें'],
  app_str_map: ['Map', 'नक्शा'],
  app_str_my_location: ['My location', 'मेरी जगह'],
  app_str_zoom_in: ['Zoom in', 'बड़ा करें'],
  app_str_zoom_out: ['Zoom out', 'छोटा करें'],
  app_str_please_turn_on_location_to_get_nearby_businesses: [
    'Please turn on your location to see the businesses near you',
    'पास के व्यवसाय देखने के लिए कृपया अपनी लोकेशन चालू करें',
  ],
  app_str_enable_location: ['Enable location', 'लोकेशन चालू करें'],
};
