import type { Labels } from '.';

export const labels: Labels = {
  // The rewards page
  app_str_rewards_point: ['इनाम अंक', ''],
  available_balance: ['उपलब्ध अंक', '', 'Available Balance'],
  app_str_see_your_history: ['अपना इतिहास देखें', ''],
  app_str_see_claimed_offers: ['लिए गए ऑफ़र देखें', ''],
  app_str_earn_points: ['अंक कमाएँ', ''],
  app_str_redeem_points_offers: ['अंकों के ऑफ़र', ''],
  app_str_no_activities_yet: ['अंक कमाने के तरीके यहाँ दिखेंगे', ''],
  app_str_no_offers_yet: ['अपने अंकों से आप जो पा सकते हैं, वह यहाँ दिखेगा', ''],
  app_str_no_offers_filtered: ['दूसरे फ़िल्टर से ऑफ़र मिल सकते हैं', ''],
  app_str_no_offer_categories: ['ऑफ़र की श्रेणियाँ यहाँ दिखेंगी', ''],
  app_str_avail_for_points: ['{points} अंकों में पाएँ', ''],

  // Claiming an offer
  app_str_avail_this_offer_for: ['यह ऑफ़र पाएँ:', ''],
  app_str_points: ['अंक', ''],
  app_str_points_will_be_debited: ['अंक काटे जाएँगे।', ''],
  app_str_reward_offer_claimed: ['ऑफ़र मिल गया', ''],
  app_str_redeemed_reward: ['आपने यह इनाम लिया है:', ''],
  app_str_redeem_success_message: ['आपको यह इनाम मिल गया है:', ''],
  app_str_closing_balance: ['शेष अंक', ''],
  app_str_click_here_to_scratch_card: ['कार्ड खुरचने के लिए यहाँ दबाएँ', ''],
  app_str_you_earned_coupon: ['आपको कूपन मिला', ''],
  app_str_hurray_you_won: ['बधाई! आपने जीता', ''],
  app_str_show_code: ['कोड दिखाएँ', ''],
  app_str_copy_coupon_code: ['कूपन कोड कॉपी करने के लिए दबाएँ', ''],
  app_str_copied: ['कॉपी हो गया', ''],
  app_str_go_to_home: ['इनाम पर वापस जाएँ', ''],
  app_str_earn_points_details: [
    'आप {app} में ऐसी ही गतिविधियाँ करके इनाम अंक कमा सकते हैं। कमाने के तरीके देखने के लिए यहाँ दबाएँ',
    '',
  ],
  app_str_redeem_more_points: ['और अंक इस्तेमाल करें', ''],
  app_str_redeem_more_points_details: [
    '{app} के किसी ऑफ़र या वाउचर में अपने और अंक इस्तेमाल करें। और ऑफ़र देखने के लिए यहाँ दबाएँ',
    '',
  ],

  // An offer
  app_str_claimed_offers: ['लिए गए ऑफ़र', ''],
  app_str_no_claimed_offers: ['आपके लिए गए ऑफ़र यहाँ दिखेंगे', ''],
  app_str_offer_gone: ['यह ऑफ़र अब नहीं है', ''],
  app_str_redeem_offer_details: ['ऑफ़र का विवरण', ''],
  app_str_offer_claimed: ['ऑफ़र लिया गया', ''],
  app_str_offer_description: ['ऑफ़र के बारे में', ''],
  app_str_terms_and_conditions: ['नियम और शर्तें', ''],
};
