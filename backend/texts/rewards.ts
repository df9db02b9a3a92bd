import type { Texts } from '.';

export const rewards = {
  'This activity is no longer there.': ['यह गतिविधि अब यहाँ नहीं है।', 'આ પ્રવૃત્તિ હવે અહીં નથી.'],
  'This offer is no longer there.': ['यह ऑफ़र अब यहाँ नहीं है।', 'આ ઑફર હવે અહીં નથી.'],
  'This offer has ended.': ['यह ऑफ़र समाप्त हो चुका है।', 'આ ઑફર પૂરી થઈ ગઈ છે.'],
  'You need more points for this offer.': ['इस ऑफ़र के लिए और पॉइंट चाहिए।', 'આ ઑફર માટે વધુ પૉઇન્ટ જોઈએ.'],
  'Scratch card': ['स्क्रैच कार्ड', 'સ્ક્રૅચ કાર્ડ'],
  Coupon: ['कूपन', 'કૂપન'],

  Profile: ['प्रोफ़ाइल', 'પ્રોફાઇલ'],
  'Complete your profile': ['अपनी प्रोफ़ाइल पूरी करें', 'તમારી પ્રોફાઇલ પૂરી કરો'],
  'Tell the club what you do, where you live and how to reach you.': [
    'क्लब को बताएँ कि आप क्या करते हैं, कहाँ रहते हैं और आपसे कैसे संपर्क हो।',
    'ક્લબને જણાવો કે તમે શું કરો છો, ક્યાં રહો છો અને તમારો સંપર્ક કેવી રીતે થાય.',
  ],
  'Once for each member. Your picture must show you.': [
    'हर सदस्य के लिए एक बार। तस्वीर आपकी अपनी होनी चाहिए।',
    'દરેક સભ્ય માટે એક વાર. ફોટો તમારો પોતાનો હોવો જોઈએ.',
  ],
  Community: ['समुदाय', 'સમુદાય'],
  'Invite a friend': ['किसी दोस्त को बुलाएँ', 'મિત્રને આમંત્રણ આપો'],
  'Somebody whom you invited joins the club.': ['आपके बुलावे पर कोई क्लब से जुड़े।', 'તમારા આમંત્રણથી કોઈ ક્લબમાં જોડાય.'],
  'For up to ten friends a year.': ['साल में दस दोस्तों तक।', 'વર્ષમાં દસ મિત્રો સુધી.'],
  'Help at a club event': ['क्लब के कार्यक्रम में मदद करें', 'ક્લબના કાર્યક્રમમાં મદદ કરો'],
  'Set up tables, pour tea or look after the children for an afternoon.': [
    'एक दोपहर मेज़ें लगाएँ, चाय पिलाएँ या बच्चों का ध्यान रखें।',
    'એક બપોર ટેબલ ગોઠવો, ચા પીરસો અથવા બાળકોનું ધ્યાન રાખો.',
  ],
  'The host of the event confirms your help.': [
    'कार्यक्रम के आयोजक आपकी मदद की पुष्टि करते हैं।',
    'કાર્યક્રમના આયોજક તમારી મદદની પુષ્ટિ કરે છે.',
  ],
} satisfies Texts;
