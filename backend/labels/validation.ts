/*
 * Holds messages for input that is absent, malformed, too long or out of range, along with the
 * choices for gender. Entries give Hindi, then Gujarati; those for codes, pincode, city, sign-up
 * and gender add English third.
 */
import type { Labels } from '.';

/**
 * The length of 6 is written into the texts for the code and the pincode, in all three languages.
 * `{day}` is inclusive: with 5 May as the earliest day, `app_str_day_too_early` still allows 5 May
 * itself. `app_str_text_was_cut` reports that the end is already lost, whereas
 * `app_str_text_is_full` asks for shortening first.
 */
export const labels: Labels = {
  app_str_empty_otp_error: ['कृपया कोड लिखें', 'કૃપા કરીને કોડ લખો', 'Please enter the code'],
  app_str_invalid_otp_error: ['कोड में 6 अंक होते हैं', 'કોડમાં 6 અંક હોય છે', 'The code has 6 digits'],
  app_str_empty_pincode: [
    'कृपया 6 अंकों का पिनकोड लिखें',
    'કૃપા કરીને 6 અંકનો પિનકોડ લખો',
    'Please enter a pincode of 6 digits',
  ],
  app_str_marketplace_select_city_msg: ['कृपया शहर चुनें', 'કૃપા કરીને શહેર પસંદ કરો', 'Please choose a city'],
  app_str_sign_up_empty_mobile_no_error: [
    'कृपया अपना मोबाइल नंबर लिखें',
    'કૃપા કરીને તમારો મોબાઇલ નંબર લખો',
    'Please enter your mobile number',
  ],
  app_str_sign_up_mobile_no_error: [
    'कृपया सही मोबाइल नंबर लिखें',
    'કૃપા કરીને સાચો મોબાઇલ નંબર લખો',
    'Please enter a valid mobile number',
  ],
  app_str_sign_up_empty_password_error: ['कृपया पासवर्ड लिखें', 'કૃપા કરીને પાસવર્ડ લખો', 'Please enter a password'],
  app_str_text_was_cut: [
    'यह टेक्स्ट इस जगह के लिए बहुत लंबा है, इसलिए उसका आख़िरी हिस्सा कट गया।',
    'આ લખાણ આ જગ્યા માટે બહુ લાંબું છે, તેથી તેનો છેલ્લો ભાગ કપાઈ ગયો.',
  ],
  app_str_text_is_full: ['यहाँ और जगह नहीं है। कृपया पहले टेक्स्ट छोटा करें।', 'અહીં વધુ જગ્યા નથી. કૃપા કરીને પહેલાં લખાણ ટૂંકું કરો.'],
  app_str_day_too_early: ['कृपया {day} या उसके बाद का दिन चुनें', 'કૃપા કરીને {day} કે તે પછીનો દિવસ પસંદ કરો'],
  app_str_day_too_late: ['कृपया {day} या उससे पहले का दिन चुनें', 'કૃપા કરીને {day} કે તે પહેલાંનો દિવસ પસંદ કરો'],
  app_str_male: ['पुरुष', 'પુરુષ', 'Male'],
  app_str_female: ['महिला', 'સ્ત્રી', 'Female'],
  app_str_other: ['अन्य', 'અન્ય', 'Other'],
};
