import type { Labels } from '.';

export const labels: Labels = {
  // The rewards page
  app_str_rewards_point: ['इनाम पॉइंट', 'ઇનામ પૉઇન્ટ'],
  available_balance: ['उपलब्ध पॉइंट', 'ઉપલબ્ધ પૉઇન્ટ', 'Available Balance'],
  app_str_see_your_history: ['अपना इतिहास देखें', 'તમારો ઇતિહાસ જુઓ'],
  app_str_see_claimed_offers: ['लिए गए ऑफ़र देखें', 'લીધેલી ઑફર જુઓ'],
  app_str_earn_points: ['पॉइंट कमाएँ', 'પૉઇન્ટ કમાઓ'],
  app_str_redeem_points_offers: ['पॉइंट के ऑफ़र', 'પૉઇન્ટની ઑફર'],
  app_str_no_activities_yet: ['पॉइंट कमाने के तरीक़े यहाँ दिखेंगे', 'પૉઇન્ટ કમાવાની રીતો અહીં દેખાશે'],
  app_str_no_offers_yet: ['अपने पॉइंट से आप जो पा सकते हैं, वह यहाँ दिखेगा', 'તમારા પૉઇન્ટથી જે મળી શકે તે અહીં દેખાશે'],
  app_str_no_offers_filtered: ['दूसरे फ़िल्टर से ऑफ़र मिल सकते हैं', 'બીજા ફિલ્ટરથી ઑફર મળી શકે છે'],
  app_str_no_offer_categories: ['ऑफ़र की श्रेणियाँ यहाँ दिखेंगी', 'ઑફરની શ્રેણીઓ અહીં દેખાશે'],
  app_str_avail_for_points: ['{points} पॉइंट में पाएँ', '{points} પૉઇન્ટમાં મેળવો'],

  // Claiming an offer
  app_str_avail_this_offer_for: ['यह ऑफ़र पाएँ:', 'આ ઑફર મેળવો:'],
  app_str_points: ['पॉइंट', 'પૉઇન્ટ'],
  app_str_points_will_be_debited: ['पॉइंट काटे जाएँगे।', 'પૉઇન્ટ કપાશે.'],
  app_str_reward_offer_claimed: ['ऑफ़र मिल गया', 'ઑફર મળી ગઈ'],
  app_str_redeemed_reward: ['आपने यह इनाम लिया है:', 'તમે આ ઇનામ લીધું છે:'],
  app_str_redeem_success_message: ['आपको यह इनाम मिल गया है:', 'તમને આ ઇનામ મળી ગયું છે:'],
  app_str_closing_balance: ['बाक़ी पॉइंट', 'બાકી પૉઇન્ટ'],
  app_str_click_here_to_scratch_card: ['कार्ड स्क्रैच करने के लिए यहाँ दबाएँ', 'કાર્ડ સ્ક્રૅચ કરવા અહીં દબાવો'],
  app_str_you_earned_coupon: ['आपको कूपन मिला', 'તમને કૂપન મળી'],
  app_str_hurray_you_won: ['बधाई! आप जीत गए', 'અભિનંદન! તમે જીત્યા'],
  app_str_show_code: ['कोड दिखाएँ', 'કોડ બતાવો'],
  app_str_copy_coupon_code: ['कूपन कोड कॉपी करने के लिए दबाएँ', 'કૂપન કોડ કૉપિ કરવા દબાવો'],
  app_str_copied: ['कॉपी हो गया', 'કૉપિ થઈ ગયું'],
  app_str_go_to_home: ['इनाम पर वापस जाएँ', 'ઇનામ પર પાછા જાઓ'],
  app_str_earn_points_details: [
    'आप {app} में ऐसी ही गतिविधियाँ करके इनाम पॉइंट कमा सकते हैं। कमाने के तरीक़े देखने के लिए यहाँ दबाएँ',
    'તમે {app}માં આવી જ પ્રવૃત્તિઓ કરીને ઇનામ પૉઇન્ટ કમાઈ શકો છો. કમાવાની રીતો જોવા અહીં દબાવો',
  ],
  app_str_redeem_more_points: ['और पॉइंट इस्तेमाल करें', 'વધુ પૉઇન્ટ વાપરો'],
  app_str_redeem_more_points_details: [
    '{app} के किसी ऑफ़र या वाउचर में अपने और पॉइंट इस्तेमाल करें। और ऑफ़र देखने के लिए यहाँ दबाएँ',
    '{app}ની કોઈ ઑફર કે વાઉચરમાં તમારા વધુ પૉઇન્ટ વાપરો. વધુ ઑફર જોવા અહીં દબાવો',
  ],

  // An offer
  app_str_claimed_offers: ['लिए गए ऑफ़र', 'લીધેલી ઑફર'],
  app_str_no_claimed_offers: ['आपके लिए गए ऑफ़र यहाँ दिखेंगे', 'તમે લીધેલી ઑફર અહીં દેખાશે'],
  app_str_offer_gone: ['यह ऑफ़र अब नहीं है', 'આ ઑફર હવે નથી'],
  app_str_redeem_offer_details: ['ऑफ़र का विवरण', 'ઑફરની વિગતો'],
  app_str_offer_claimed: ['ऑफ़र लिया गया', 'ઑફર લીધી'],
  app_str_offer_description: ['ऑफ़र के बारे में', 'ઑફર વિશે'],
  app_str_terms_and_conditions: ['नियम और शर्तें', 'નિયમો અને શરતો'],
};
