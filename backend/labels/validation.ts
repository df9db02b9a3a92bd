import type { Labels } from '.';

export const labels: Labels = {
  app_str_empty_otp_error: ['Please enter the code', 'कृपया कोड लिखें'],
  app_str_invalid_otp_error: ['The code has 6 digits', 'कोड में 6 अंक होते हैं'],
  app_str_empty_pincode: ['Please enter a pincode of 6 digits', 'कृपया 6 अंकों का पिनकोड लिखें'],
  app_str_marketplace_select_city_msg: ['Please choose a city', 'कृपया शहर चुनें'],
  app_str_sign_up_empty_mobile_no_error: ['Please enter your mobile number', 'कृपया अपना मोबाइल नंबर लिखें'],
  app_str_sign_up_mobile_no_error: ['Please enter a valid mobile number', 'कृपया सही मोबाइल नंबर लिखें'],
  app_str_sign_up_empty_password_error: ['Please enter a password', 'कृपया पासवर्ड लिखें'],
  app_str_text_was_cut: 'यह टेक्स्ट इस जगह के लिए बहुत लंबा है, इसलिए उसका आखिरी हिस्सा कट गया।',
  app_str_text_is_full: 'यहाँ और जगह नहीं है। कृपया पहले टेक्स्ट छोटा करें।',
  app_str_day_too_early: 'कृपया {day} या उसके बाद का दिन चुनें',
  app_str_day_too_late: 'कृपया {day} या उससे पहले का दिन चुनें',
  app_str_male: ['Male', 'पुरुष'],
  app_str_female: ['Female', 'महिला'],
  app_str_other: ['Other', 'अन्य'],
};
