import type { Texts } from '.';

/** Texts about signing in, profiles, settings and messages to the club. */
export const accounts = {
  'This code is wrong. Please check the text message.': [
    'यह कोड ग़लत है। कृपया SMS फिर से देखें।',
    'આ કોડ ખોટો છે. કૃપા કરીને SMS ફરી જુઓ.',
  ],
  'This code is no longer valid. Please go back and ask for a new one.': [
    'यह कोड अब मान्य नहीं है। कृपया वापस जाकर नया कोड मँगवाएँ।',
    'આ કોડ હવે માન્ય નથી. કૃપા કરીને પાછા જઈને નવો કોડ મંગાવો.',
  ],
  'The mobile number or the password is wrong.': ['मोबाइल नंबर या पासवर्ड ग़लत है।', 'મોબાઇલ નંબર અથવા પાસવર્ડ ખોટો છે.'],
  'This account is new here.': ['यह खाता यहाँ नया है।', 'આ ખાતું અહીં નવું છે.'],
  'This account has been closed. Please write to the club.': [
    'यह खाता बंद कर दिया गया है। कृपया क्लब को लिखें।',
    'આ ખાતું બંધ કરવામાં આવ્યું છે. કૃપા કરીને ક્લબને લખો.',
  ],
  'This mobile number has an account already. Please sign in with it.': [
    'इस मोबाइल नंबर का खाता पहले से है। कृपया उसी से साइन इन करें।',
    'આ મોબાઇલ નંબરનું ખાતું પહેલેથી છે. કૃપા કરીને તેનાથી સાઇન ઇન કરો.',
  ],
  'This mobile number has an account already. Please sign in.': [
    'इस मोबाइल नंबर का खाता पहले से है। कृपया साइन इन करें।',
    'આ મોબાઇલ નંબરનું ખાતું પહેલેથી છે. કૃપા કરીને સાઇન ઇન કરો.',
  ],
  'Please verify your mobile number.': ['कृपया अपना मोबाइल नंबर सत्यापित करें।', 'કૃપા કરીને તમારો મોબાઇલ નંબર ચકાસો.'],
  'The code is on its way.': ['कोड भेज दिया गया है।', 'કોડ મોકલી દીધો છે.'],
  'Welcome to the club!': ['क्लब में आपका स्वागत है!', 'ક્લબમાં તમારું સ્વાગત છે!'],
  'Your mobile number is verified.': ['आपका मोबाइल नंबर सत्यापित हो गया।', 'તમારો મોબાઇલ નંબર ચકાસાઈ ગયો છે.'],
  'Please save this number first.': ['कृपया पहले यह नंबर सहेजें।', 'કૃપા કરીને પહેલાં આ નંબર સાચવો.'],
  'This mobile number has no account.': ['इस मोबाइल नंबर का कोई खाता नहीं है।', 'આ મોબાઇલ નંબરનું કોઈ ખાતું નથી.'],
  'Please choose a new password.': ['कृपया नया पासवर्ड चुनें।', 'કૃપા કરીને નવો પાસવર્ડ પસંદ કરો.'],
  'Your password has been changed. Please sign in with it.': [
    'आपका पासवर्ड बदल गया है। कृपया नए पासवर्ड से साइन इन करें।',
    'તમારો પાસવર્ડ બદલાઈ ગયો છે. કૃપા કરીને નવા પાસવર્ડથી સાઇન ઇન કરો.',
  ],
  'Your password has been changed.': ['आपका पासवर्ड बदल गया है।', 'તમારો પાસવર્ડ બદલાઈ ગયો છે.'],
  'The current password is wrong.': ['मौजूदा पासवर्ड ग़लत है।', 'હાલનો પાસવર્ડ ખોટો છે.'],
  'Please ask the club to delete your groups first: choose “Delete Group” in the menu of each.': [
    'कृपया पहले क्लब से अपने समूह हटाने को कहें: हर समूह के मेनू में “समूह हटाएँ” चुनें।',
    'કૃપા કરીને પહેલાં ક્લબને તમારાં ગ્રૂપ કાઢી નાખવા કહો: દરેક ગ્રૂપના મેનૂમાં “ગ્રૂપ કાઢી નાખો” પસંદ કરો.',
  ],
  'Your account has been deleted.': ['आपका खाता हटा दिया गया है।', 'તમારું ખાતું કાઢી નાખવામાં આવ્યું છે.'],
  India: ['भारत', 'ભારત'],
  'United States': ['अमेरिका', 'અમેરિકા'],
  'United Kingdom': ['ब्रिटेन', 'બ્રિટન'],
  'United Arab Emirates': ['संयुक्त अरब अमीरात', 'સંયુક્ત આરબ અમીરાત'],
  Kenya: ['केन्या', 'કેન્યા'],
  'Your session has ended. Please sign in again.': [
    'आपका सत्र समाप्त हो गया है। कृपया फिर से साइन इन करें।',
    'તમારું સત્ર પૂરું થઈ ગયું છે. કૃપા કરીને ફરી સાઇન ઇન કરો.',
  ],

  'This member is no longer there.': ['यह सदस्य अब क्लब में नहीं हैं।', 'આ સભ્ય હવે ક્લબમાં નથી.'],
  'This member takes no messages from you.': ['यह सदस्य आपके संदेश नहीं लेते।', 'આ સભ્ય તમારા સંદેશા લેતા નથી.'],
  'This e-mail belongs to another member.': ['यह ई-मेल किसी और सदस्य का है।', 'આ ઈ-મેલ બીજા કોઈ સભ્યનો છે.'],
  'This number belongs to another member.': ['यह नंबर किसी और सदस्य का है।', 'આ નંબર બીજા કોઈ સભ્યનો છે.'],
  'Your profile has been saved.': ['आपकी प्रोफ़ाइल सहेज ली गई है।', 'તમારી પ્રોફાઇલ સચવાઈ ગઈ છે.'],
  'Please complete your address first.': ['कृपया पहले अपना पूरा पता भरें।', 'કૃપા કરીને પહેલાં તમારું પૂરું સરનામું ભરો.'],
  'Your request has been sent. The club will verify your profile soon.': [
    'आपका अनुरोध भेज दिया गया है। क्लब जल्द ही आपकी प्रोफ़ाइल सत्यापित करेगा।',
    'તમારી વિનંતી મોકલી દીધી છે. ક્લબ જલદી તમારી પ્રોફાઇલ ચકાસશે.',
  ],
  'Your picture has been saved.': ['आपकी तस्वीर सहेज ली गई है।', 'તમારો ફોટો સચવાઈ ગયો છે.'],
  'Your settings have been saved.': ['आपकी सेटिंग सहेज ली गई हैं।', 'તમારાં સેટિંગ સચવાઈ ગયાં છે.'],
  'This member can’t be blocked.': ['इस सदस्य को ब्लॉक नहीं किया जा सकता।', 'આ સભ્યને બ્લૉક કરી શકાતા નથી.'],
  '{name} is blocked now.': ['{name} अब ब्लॉक हैं।', '{name} હવે બ્લૉક છે.'],
  '{name} is no longer blocked.': ['{name} अब ब्लॉक नहीं हैं।', '{name} હવે બ્લૉક નથી.'],
  'Your village has been changed.': ['आपका गाँव बदल गया है।', 'તમારું ગામ બદલાઈ ગયું છે.'],
  'This place is unknown.': ['यह जगह नहीं मिली।', 'આ સ્થળ મળ્યું નથી.'],
  'Please enter a valid pincode': ['कृपया सही पिनकोड लिखें', 'કૃપા કરીને સાચો પિનકોડ લખો'],
  'This language is unknown.': ['यह भाषा उपलब्ध नहीं है।', 'આ ભાષા ઉપલબ્ધ નથી.'],

  'Thank you. The club will answer you soon.': ['धन्यवाद। क्लब जल्द ही आपको जवाब देगा।', 'આભાર. ક્લબ જલદી તમને જવાબ આપશે.'],
  'You have already sent a request. The club will answer it soon.': [
    'आप पहले ही अनुरोध भेज चुके हैं। क्लब जल्द ही जवाब देगा।',
    'તમે પહેલેથી વિનંતી મોકલી છે. ક્લબ જલદી જવાબ આપશે.',
  ],
  'Thank you. The report has reached the club.': [
    'धन्यवाद। रिपोर्ट क्लब तक पहुँच गई है।',
    'આભાર. રિપોર્ટ ક્લબ સુધી પહોંચી ગયો છે.',
  ],
} satisfies Texts;
