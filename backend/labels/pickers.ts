import type { Labels } from '.';

export const pickers: Labels = {
  app_str_edit_business_pincode: ['Pincode', 'पिनकोड'],
  app_str_edit_business_country: ['Country', 'देश'],
  app_str_edit_business_state: ['State', 'राज्य'],
  app_str_edit_business_district: ['District', 'ज़िला'],
  app_str_city: ['City', 'शहर'],
  app_str_dont_know_pincode: ['Dont know pin code', 'पिनकोड पता नहीं'],
  app_str_no_match_found: ['No match found. Please select ', 'कोई मेल नहीं मिला। कृपया चुनें '],
  app_str_search_here: ['Search here', 'यहाँ खोजें'],
  app_str_clear: ['Clear', 'मिटाएँ'],
  app_str_add: ['Add', 'जोड़ें'],
};
