import type { Labels } from '.';

export const labels: Labels = {
  // The rewards page
  app_str_rewards_point: ['Rewards Point', 'इनाम अंक'],
  available_balance: ['Available Balance', 'उपलब्ध अंक'],
  app_str_see_your_history: ['See Your History', 'अपना इतिहास देखें'],
  app_str_see_claimed_offers: ['See Claimed Offers', 'लिए गए ऑफ़र देखें'],
  app_str_earn_points: ['Earn Points', 'अंक कमाएँ'],
  app_str_redeem_points_offers: ['Redeem Points Offers', 'अंकों के ऑफ़र'],
  app_str_no_activities_yet: ['What earns you points appears here', 'अंक कमाने के तरीके यहाँ दिखेंगे'],
  app_str_no_offers_yet: ['What you can get for your points appears here', 'अपने अंकों से आप जो पा सकते हैं, वह यहाँ दिखेगा'],
  app_str_no_offers_filtered: ['Another filter may show offers', 'दूसरे फ़िल्टर से ऑफ़र मिल सकते हैं'],
  app_str_no_offer_categories: ['Categories of offers appear here', 'ऑफ़र की श्रेणियाँ यहाँ दिखेंगी'],
  app_str_avail_for_points: ['Avail for {points} points', '{points} अंकों में पाएँ'],

  // Claiming an offer
  app_str_avail_this_offer_for: ['Avail this offer for', 'यह ऑफ़र पाएँ:'],
  app_str_points: ['points', 'अंक'],
  app_str_points_will_be_debited: ['Points will be debited.', 'अंक काटे जाएँगे।'],
  app_str_reward_offer_claimed: ['Reward Offer Claimed', 'ऑफ़र मिल गया'],
  app_str_redeemed_reward: ['You have redeemed the reward for', 'आपने यह इनाम लिया है:'],
  app_str_redeem_success_message: ['You have successfully redeemed the reward for', 'आपको यह इनाम मिल गया है:'],
  app_str_closing_balance: ['Closing Balance', 'शेष अंक'],
  app_str_click_here_to_scratch_card: ['Click here to scratch card', 'कार्ड खुरचने के लिए यहाँ दबाएँ'],
  app_str_you_earned_coupon: ['You Earned Coupon', 'आपको कूपन मिला'],
  app_str_hurray_you_won: ['Hurray! You won', 'बधाई! आपने जीता'],
  app_str_show_code: ['Show the code', 'कोड दिखाएँ'],
  app_str_copy_coupon_code: ['Tap to copy this coupon code', 'कूपन कोड कॉपी करने के लिए दबाएँ'],
  app_str_code_not_uncovered: [
    'You haven’t uncovered your code yet, and you can’t come back to it. Leave without it?',
    'आपने अपना कोड अभी नहीं खोला है, और बाद में वह नहीं दिखेगा। उसके बिना जाएँ?',
  ],
  app_str_copied: ['Copied', 'कॉपी हो गया'],
  app_str_go_to_home: ['Go to home', 'इनाम पर वापस जाएँ'],
  app_str_earn_points_details: [
    'You can earn reward points by doing the same activities in the {app}. Click here to see earning offers',
    'आप {app} में ऐसी ही गतिविधियाँ करके इनाम अंक कमा सकते हैं। कमाने के तरीके देखने के लिए यहाँ दबाएँ',
  ],
  app_str_redeem_more_points: ['Redeem more points', 'और अंक इस्तेमाल करें'],
  app_str_redeem_more_points_details: [
    'Redeem more points balance by availing one of the deals and vouchers in the {app}. Click here to see more offers',
    '{app} के किसी ऑफ़र या वाउचर में अपने और अंक इस्तेमाल करें। और ऑफ़र देखने के लिए यहाँ दबाएँ',
  ],

  // An offer
  app_str_claimed_offers: ['Claimed Offers', 'लिए गए ऑफ़र'],
  app_str_no_claimed_offers: ['Offers that you claim appear here', 'आपके लिए गए ऑफ़र यहाँ दिखेंगे'],
  app_str_offer_gone: ['This offer is no longer there', 'यह ऑफ़र अब नहीं है'],
  app_str_redeem_offer_details: ['Redeem Offer Details', 'ऑफ़र का विवरण'],
  app_str_offer_claimed: ['Offer claimed', 'ऑफ़र लिया गया'],
  app_str_offer_description: ['Offer Description', 'ऑफ़र के बारे में'],
  app_str_terms_and_conditions: ['Terms and Conditions', 'नियम और शर्तें'],
};
