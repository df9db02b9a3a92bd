import type { Labels } from '.';

export const labels: Labels = {
  // The filter of the offers
  app_str_filter_redeem_points_offers: ['पॉइंट के ऑफ़र छाँटें', 'પૉઇન્ટની ઑફર ફિલ્ટર કરો'],
  app_str_filters: ['फ़िल्टर', 'ફિલ્ટર'],
  app_str_latest_offers: ['सबसे नए ऑफ़र', 'સૌથી નવી ઑફર'],
  app_str_expiring_soon: ['जल्द समाप्त होने वाले', 'જલદી પૂરી થનારી'],
  app_str_more_points: ['ज़्यादा पॉइंट', 'વધુ પૉઇન્ટ'],
  app_str_less_points: ['कम पॉइंट', 'ઓછા પૉઇન્ટ'],

  // An activity that earns points
  app_str_redeem_points_earning_details: ['पॉइंट कमाने का विवरण', 'પૉઇન્ટ કમાવાની વિગતો'],
  app_str_offer_category: ['ऑफ़र की श्रेणी', 'ઑફરની શ્રેણી'],
  app_str_how_it_works: ['यह कैसे काम करता है?', 'આ કેવી રીતે કામ કરે છે?'],
  app_str_how_it_works_description: ['यह कैसे काम करता है, यह वीडियो में देखें', 'આ કેવી રીતે કામ કરે છે તે વિડિયોમાં જુઓ'],

  // The history of points
  app_str_reward_points: ['इनाम पॉइंट', 'ઇનામ પૉઇન્ટ'],
  app_str_no_points_yet: ['आपके कमाए और ख़र्च किए पॉइंट यहाँ दिखेंगे', 'તમે કમાયેલા અને વાપરેલા પૉઇન્ટ અહીં દેખાશે'],
  app_str_current_available_balance: ['अभी उपलब्ध पॉइंट', 'અત્યારે ઉપલબ્ધ પૉઇન્ટ'],
  app_str_only_credited: ['केवल मिले', 'ફક્ત મળેલા'],
  app_str_only_debited: ['केवल काटे गए', 'ફક્ત કપાયેલા'],
  app_str_reward_points_earned: ['मिले इनाम पॉइंट', 'મળેલા ઇનામ પૉઇન્ટ'],
  app_str_earned_points: ['मिले पॉइंट', 'મળેલા પૉઇન્ટ'],
  app_str_credited_for: ['इसके लिए मिले:', 'આ માટે મળ્યા:'],
  app_str_credited: ['पॉइंट मिले', 'પૉઇન્ટ મળ્યા'],
  app_str_reward_points_credited: ['इनाम पॉइंट मिले', 'ઇનામ પૉઇન્ટ મળ્યા'],
  app_str_reward_points_redeemed: ['इस्तेमाल किए इनाम पॉइंट', 'વાપરેલા ઇનામ પૉઇન્ટ'],
  app_str_redeem_points: ['इस्तेमाल किए पॉइंट', 'વાપરેલા પૉઇન્ટ'],
  app_str_debited_for: ['इसके लिए काटे गए:', 'આ માટે કપાયા:'],
  app_str_debited: ['पॉइंट काटे गए', 'પૉઇન્ટ કપાયા'],

  // Telling others
  app_str_share: ['साझा करें', 'શેર કરો'],
  app_str_share_redeemed_offer: [
    'मुझे {app} में एक शानदार ऑफ़र मिला है: {offer}। आप भी यह ऑफ़र पा सकते हैं। कृपया यह लिंक देखें',
    'મને {app}માં એક સરસ ઑફર મળી છે: {offer}. તમે પણ આ ઑફર મેળવી શકો છો. કૃપા કરીને આ લિંક જુઓ',
  ],
  app_str_share_earned_points: [
    'मैंने {points} इनाम पॉइंट कमाए हैं: {activity}। आप भी यह ऑफ़र पा सकते हैं। कृपया यह लिंक देखें',
    'મને {points} ઇનામ પૉઇન્ટ મળ્યા છે: {activity}. તમે પણ આ ઑફર મેળવી શકો છો. કૃપા કરીને આ લિંક જુઓ',
  ],
  app_str_continue_to_share: ['साझा करने के लिए आगे बढ़ें', 'શેર કરવા આગળ વધો'],
  app_str_select_group_to_share: [
    'समूह में साझा करने के लिए कृपया कम से कम एक समूह चुनें',
    'ગ્રૂપમાં શેર કરવા માટે કૃપા કરીને ઓછામાં ઓછું એક ગ્રૂપ પસંદ કરો',
  ],
};
