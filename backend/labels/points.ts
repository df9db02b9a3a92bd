import type { Labels } from '.';

export const labels: Labels = {
  // The filter of the offers
  app_str_filter_redeem_points_offers: ['Filter Redeem Points Offers', 'अंकों के ऑफ़र छाँटें'],
  app_str_filters: ['Filters', 'फ़िल्टर'],
  app_str_latest_offers: ['Latest Offers', 'सबसे नए ऑफ़र'],
  app_str_expiring_soon: ['Expiring Soon', 'जल्द समाप्त होने वाले'],
  app_str_more_points: ['More Points', 'ज़्यादा अंक'],
  app_str_less_points: ['Less Points', 'कम अंक'],

  // An activity that earns points
  app_str_redeem_points_earning_details: ['Redeem Points Earning Details', 'अंक कमाने का विवरण'],
  app_str_offer_category: ['Offer Category', 'ऑफ़र की श्रेणी'],
  app_str_how_it_works: ['How it works?', 'यह कैसे काम करता है?'],
  app_str_how_it_works_description: ['Please see the video to see how it works', 'यह कैसे काम करता है, यह वीडियो में देखें'],

  // What came and went
  app_str_reward_points: ['Reward Points', 'इनाम अंक'],
  app_str_no_points_yet: ['Points that you earn and spend appear here', 'आपके कमाए और ख़र्च किए अंक यहाँ दिखेंगे'],
  app_str_current_available_balance: ['Current Available Balance', 'अभी उपलब्ध अंक'],
  app_str_only_credited: ['Only Credited', 'केवल मिले'],
  app_str_only_debited: ['Only Debited', 'केवल काटे गए'],
  app_str_reward_points_earned: ['Reward Points Earned', 'मिले इनाम अंक'],
  app_str_earned_points: ['Earned Points', 'मिले अंक'],
  app_str_credited_for: ['Credited for', 'इसके लिए मिले:'],
  app_str_credited: ['Credited', 'अंक मिले'],
  app_str_reward_points_credited: ['Reward points credited', 'इनाम अंक मिले'],
  app_str_reward_points_redeemed: ['Reward Points Redeemed', 'इस्तेमाल किए इनाम अंक'],
  app_str_redeem_points: ['Redeem Points', 'इस्तेमाल किए अंक'],
  app_str_debited_for: ['Debited for', 'इसके लिए काटे गए:'],
  app_str_debited: ['Debited', 'अंक काटे गए'],

  // Telling others
  app_str_share: ['Share', 'शेयर करें'],
  app_str_share_redeemed_offer: [
    'Hey, I have unlocked an awesome offer in {app}. I have got {offer}. You can also avail this offer. Please go through this link',
    'मुझे {app} में एक शानदार ऑफ़र मिला है: {offer}। आप भी यह ऑफ़र पा सकते हैं। कृपया यह लिंक देखें',
  ],
  app_str_share_earned_points: [
    'Hey, I have earned {points} reward points by {activity}. You can also avail this offer. Please go through this link',
    'मैंने {points} इनाम अंक कमाए हैं: {activity}। आप भी यह ऑफ़र पा सकते हैं। कृपया यह लिंक देखें',
  ],
  app_str_continue_to_share: ['Continue to share', 'आगे शेयर करें'],
  app_str_select_group_to_share: [
    'Please select at least one group to share in group',
    'समूह में शेयर करने के लिए कृपया कम से कम एक समूह चुनें',
  ],
};
