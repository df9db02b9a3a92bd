import type { Labels } from '.';

export const labels: Labels = {
  app_str_empty_otp_error: ['कृपया कोड लिखें', '', 'Please enter the code'],
  app_str_invalid_otp_error: ['कोड में 6 अंक होते हैं', '', 'The code has 6 digits'],
  app_str_empty_pincode: ['कृपया 6 अंकों का पिनकोड लिखें', '', 'Please enter a pincode of 6 digits'],
  app_str_marketplace_select_city_msg: ['कृपया शहर चुनें', '', 'Please choose a city'],
  app_str_sign_up_empty_mobile_no_error: ['कृपया अपना मोबाइल नंबर लिखें', '', 'Please enter your mobile number'],
  app_str_sign_up_mobile_no_error: ['कृपया सही मोबाइल नंबर लिखें', '', 'Please enter a valid mobile number'],
  app_str_sign_up_empty_password_error: ['कृपया पासवर्ड लिखें', '', 'Please enter a password'],
  app_str_text_was_cut: ['यह टेक्स्ट इस जगह के लिए बहुत लंबा है, इसलिए उसका आखिरी हिस्सा कट गया।', ''],
  app_str_text_is_full: ['यहाँ और जगह नहीं है। कृपया पहले टेक्स्ट छोटा करें।', ''],
  app_str_day_too_early: ['कृपया {day} या उसके बाद का दिन चुनें', ''],
  app_str_day_too_late: ['कृपया {day} या उससे पहले का दिन चुनें', ''],
  app_str_male: ['पुरुष', '', 'Male'],
  app_str_female: ['महिला', '', 'Female'],
  app_str_other: ['अन्य', '', 'Other'],
};
