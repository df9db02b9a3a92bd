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
  Community: ['समाज', 'સમાજ'],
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

  'Box of sweets': ['मिठाई का डिब्बा', 'મીઠાઈનું બૉક્સ'],
  'Half a kilo of sweets, fresh from the oven': ['आधा किलो ताज़ी मिठाई', 'અડધો કિલો તાજી મીઠાઈ'],
  'Please order a day ahead.': ['कृपया एक दिन पहले ऑर्डर करें।', 'કૃપા કરીને એક દિવસ પહેલાં ઑર્ડર કરો.'],
  'Cotton scarf': ['सूती दुपट्टा', 'સુતરાઉ દુપટ્ટો'],
  'Hand-woven and dyed with plants': ['हाथ से बुना, पौधों से रंगा', 'હાથે વણેલો, વનસ્પતિથી રંગેલો'],
  'One scarf for each member, as long as they last. Colours differ, since every lot of yarn takes the dye in its own way.':
    [
      'जब तक बचे हैं, हर सदस्य को एक दुपट्टा। रंग अलग-अलग होते हैं, क्योंकि सूत की हर खेप अपने ढंग से रंग पकड़ती है।',
      'સ્ટૉક હોય ત્યાં સુધી દરેક સભ્યને એક દુપટ્ટો. રંગ જુદા જુદા હોય છે, કારણ કે સૂતરનો દરેક જથ્થો પોતાની રીતે રંગ પકડે છે.',
    ],
  'Show the code at the workshop in Kalupur between ten and six. The scarf can be changed for another one within a week, if it has been neither worn nor washed.':
    [
      'दस से छह बजे के बीच कालूपुर की कार्यशाला में कोड दिखाएँ। पहना या धोया न हो तो दुपट्टा एक हफ़्ते में बदला जा सकता है।',
      'દસથી છ વાગ્યાની વચ્ચે કાલુપુરની વર્કશૉપમાં કોડ બતાવો. પહેર્યો કે ધોયો ન હોય તો દુપટ્ટો એક અઠવાડિયામાં બદલી શકાય છે.',
    ],
  'The code can not be paid out, passed on to others or used together with another offer. Whoever has lost it asks at the workshop.':
    [
      'कोड के बदले पैसे नहीं मिलते; इसे किसी और को नहीं दिया जा सकता और न ही दूसरे ऑफ़र के साथ इस्तेमाल किया जा सकता है। कोड खो जाए तो कार्यशाला में पूछें।',
      'કોડના બદલામાં પૈસા મળતા નથી; તે બીજાને આપી શકાતો નથી અને બીજી ઑફર સાથે વાપરી શકાતો નથી. કોડ ખોવાઈ જાય તો વર્કશૉપમાં પૂછો.',
    ],
  'Wash by hand in cold water, apart from white things, and dry in the shade. Plant dyes grow softer with the years.': [
    'ठंडे पानी में हाथ से, सफ़ेद कपड़ों से अलग धोएँ और छाया में सुखाएँ। पौधों के रंग समय के साथ हल्के होते जाते हैं।',
    'ઠંડા પાણીમાં હાથે, સફેદ કપડાંથી અલગ ધોઓ અને છાંયડામાં સૂકવો. વનસ્પતિના રંગ સમય જતાં હળવા થાય છે.',
  ],
  'Club mug': ['क्लब का मग', 'ક્લબનો મગ'],
  'Fired in our own kiln, with the club’s sign': [
    'हमारी अपनी भट्ठी में पका, क्लब के निशान के साथ',
    'અમારી પોતાની ભઠ્ઠીમાં પકવેલો, ક્લબના નિશાન સાથે',
  ],
  'To be had at the club’s office.': ['क्लब के दफ़्तर में मिलेगा।', 'ક્લબની ઑફિસમાં મળશે.'],
  'Farm tour': ['खेत की सैर', 'ખેતરની સહેલ'],
  'A morning among cows and mango trees': ['गायों और आम के पेड़ों के बीच एक सुबह', 'ગાયો અને આંબાની વચ્ચે એક સવાર'],
  'Children come along for free.': ['बच्चे मुफ़्त में आ सकते हैं।', 'બાળકો મફતમાં આવી શકે છે.'],
  Tea: ['चाय', 'ચા'],
  Kite: ['पतंग', 'પતંગ'],
  'Clay lamp': ['मिट्टी का दीया', 'માટીનો દીવો'],
  'Bag of mangoes': ['आम की थैली', 'કેરીની થેલી'],
  'Film night': ['फ़िल्म की शाम', 'ફિલ્મની સાંજ'],
  'Pot of basil': ['तुलसी का गमला', 'તુલસીનું કૂંડું'],
  'Block print': ['ब्लॉक प्रिंट', 'બ્લૉક પ્રિન્ટ'],
  'Boat ride': ['नाव की सैर', 'હોડીની સહેલ'],
  'Jar of honey': ['शहद की बरनी', 'મધની બરણી'],
  'Yoga class': ['योग की क्लास', 'યોગનો ક્લાસ'],
  'Bus day ticket': ['बस का दिन भर का टिकट', 'બસની આખા દિવસની ટિકિટ'],
  'For one': ['एक व्यक्ति के लिए', 'એક વ્યક્તિ માટે'],
  'One for each member.': ['हर सदस्य को एक।', 'દરેક સભ્યને એક.'],
} satisfies Texts;
