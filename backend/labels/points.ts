import type { Labels } from '.';

export const labels: Labels = {
  // The filter of the offers
  app_str_filter_redeem_points_offers: ['अंकों के ऑफ़र छाँटें', ''],
  app_str_filters: ['फ़िल्टर', ''],
  app_str_latest_offers: ['सबसे नए ऑफ़र', ''],
  app_str_expiring_soon: ['जल्द समाप्त होने वाले', ''],
  app_str_more_points: ['ज़्यादा अंक', ''],
  app_str_less_points: ['कम अंक', ''],

  // An activity that earns points
  app_str_redeem_points_earning_details: ['अंक कमाने का विवरण', ''],
  app_str_offer_category: ['ऑफ़र की श्रेणी', ''],
  app_str_how_it_works: ['यह कैसे काम करता है?', ''],
  app_str_how_it_works_description: ['यह कैसे काम करता है, यह वीडियो में देखें', ''],

  // What came and went
  app_str_reward_points: ['इनाम अंक', ''],
  app_str_no_points_yet: ['आपके कमाए और ख़र्च किए अंक यहाँ दिखेंगे', ''],
  app_str_current_available_balance: ['अभी उपलब्ध अंक', ''],
  app_str_only_credited: ['केवल मिले', ''],
  app_str_only_debited: ['केवल काटे गए', ''],
  app_str_reward_points_earned: ['मिले इनाम अंक', ''],
  app_str_earned_points: ['मिले अंक', ''],
  app_str_credited_for: ['इसके लिए मिले:', ''],
  app_str_credited: ['अंक मिले', ''],
  app_str_reward_points_credited: ['इनाम अंक मिले', ''],
  app_str_reward_points_redeemed: ['इस्तेमाल किए इनाम अंक', ''],
  app_str_redeem_points: ['इस्तेमाल किए अंक', ''],
  app_str_debited_for: ['इसके लिए काटे गए:', ''],
  app_str_debited: ['अंक काटे गए', ''],

  // Telling others
  app_str_share: ['शेयर करें', ''],
  app_str_share_redeemed_offer: ['मुझे {app} में एक शानदार ऑफ़र मिला है: {offer}। आप भी यह ऑफ़र पा सकते हैं। कृपया यह लिंक देखें', ''],
  app_str_share_earned_points: ['मैंने {points} इनाम अंक कमाए हैं: {activity}। आप भी यह ऑफ़र पा सकते हैं। कृपया यह लिंक देखें', ''],
  app_str_continue_to_share: ['आगे शेयर करें', ''],
  app_str_select_group_to_share: ['समूह में शेयर करने के लिए कृपया कम से कम एक समूह चुनें', ''],
};
