import type { Labels } from '.';

/** Of choices that are sent in English. */
export const labels: Labels = {
  app_str_choice_full_time: ['पूर्णकालिक', 'ફુલ ટાઇમ'],
  app_str_choice_part_time: ['अंशकालिक', 'પાર્ટ ટાઇમ'],
  app_str_choice_contract_basis: ['अनुबंध पर', 'કરાર પર'],
  app_str_choice_internship: ['इंटर्नशिप', 'ઇન્ટર્નશિપ'],
  app_str_choice_on_site: ['कार्यस्थल पर', 'કામના સ્થળે'],
  app_str_choice_remote: ['घर से', 'ઘરેથી'],
  app_str_choice_hybrid: ['कुछ दिन घर से', 'અમુક દિવસ ઘરેથી'],
  app_str_choice_celebration: ['उत्सव', 'ઉજવણી'],
  app_str_choice_meeting: ['बैठक', 'બેઠક'],
  app_str_choice_not_repeat: ['एक बार', 'એક વાર'],
  app_str_choice_daily: ['रोज़', 'દરરોજ'],
  app_str_choice_weekly: ['हर हफ़्ते', 'દર અઠવાડિયે'],
  app_str_choice_monthly: ['हर महीने', 'દર મહિને'],
  app_str_choice_yearly: ['हर साल', 'દર વર્ષે'],

  // What an ad is for
  app_str_choice_buy: ['ख़रीदना', 'ખરીદવું'],
  app_str_choice_sell: ['बेचना', 'વેચવું'],
  app_str_choice_service: ['सेवा', 'સેવા'],

  // Roles in a group
  app_str_choice_creator: ['निर्माता', 'બનાવનાર'],
  app_str_choice_manager: ['प्रबंधक', 'સંચાલક'],
  app_str_choice_member: ['सदस्य', 'સભ્ય'],

  // What became of a payment
  app_str_choice_pending: ['बाक़ी है', 'બાકી'],
  app_str_choice_paid: ['भुगतान हो गया', 'ચૂકવાઈ ગયું'],
  app_str_choice_failed: ['विफल', 'નિષ્ફળ'],
  app_str_choice_refunded: ['वापस किया गया', 'પરત મળ્યું'],
  app_str_choice_awaiting_the_bank: ['बैंक का इंतज़ार', 'બેંકની રાહ'],
};
