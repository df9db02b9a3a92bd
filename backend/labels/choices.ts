import type { Labels } from '.';

/** Of choices that are sent in English. */
export const labels: Labels = {
  app_str_choice_full_time: ['पूर्णकालिक', ''],
  app_str_choice_part_time: ['अंशकालिक', ''],
  app_str_choice_contract_basis: ['अनुबंध पर', ''],
  app_str_choice_internship: ['इंटर्नशिप', ''],
  app_str_choice_on_site: ['कार्यस्थल पर', ''],
  app_str_choice_remote: ['घर से', ''],
  app_str_choice_hybrid: ['कुछ दिन घर से', ''],
  app_str_choice_celebration: ['उत्सव', ''],
  app_str_choice_meeting: ['बैठक', ''],
  app_str_choice_not_repeat: ['एक बार', ''],
  app_str_choice_daily: ['रोज़', ''],
  app_str_choice_weekly: ['हर हफ़्ते', ''],
  app_str_choice_monthly: ['हर महीने', ''],
  app_str_choice_yearly: ['हर साल', ''],

  // What an ad is for
  app_str_choice_buy: ['ख़रीदना', ''],
  app_str_choice_sell: ['बेचना', ''],
  app_str_choice_service: ['सेवा', ''],

  // Roles in a group
  app_str_choice_creator: ['निर्माता', ''],
  app_str_choice_manager: ['प्रबंधक', ''],
  app_str_choice_member: ['सदस्य', ''],

  // What became of a payment
  app_str_choice_pending: ['बाक़ी है', ''],
  app_str_choice_paid: ['भुगतान हो गया', ''],
  app_str_choice_failed: ['विफल', ''],
  app_str_choice_refunded: ['वापस किया गया', ''],
  app_str_choice_awaiting_the_bank: ['बैंक का इंतज़ार', ''],
};
