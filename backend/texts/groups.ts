import type { Texts } from '.';

/** Texts about groups, their letters, school tasks and surveys. */
export const groups = {
  'This group is no longer there.': ['यह समूह अब यहाँ नहीं है।', 'આ ગ્રૂપ હવે અહીં નથી.'],
  'A group needs a name and a category.': ['समूह का नाम और श्रेणी ज़रूरी है।', 'ગ્રૂપનું નામ અને શ્રેણી જરૂરી છે.'],
  'A group of this name exists already.': ['इस नाम का समूह पहले से है।', 'આ નામનું ગ્રૂપ પહેલેથી છે.'],
  'Only its creator can change this group.': [
    'इस समूह को सिर्फ़ इसे बनाने वाले बदल सकते हैं।',
    'આ ગ્રૂપમાં ફક્ત તેને બનાવનાર જ ફેરફાર કરી શકે છે.',
  ],
  'You have exceeded the maximum limit for group create': [
    'आप इससे ज़्यादा समूह नहीं बना सकते',
    'તમે આનાથી વધુ ગ્રૂપ બનાવી શકતા નથી',
  ],
  'Your group has been sent to the club.': ['आपका समूह क्लब को भेज दिया गया है।', 'તમારું ગ્રૂપ ક્લબને મોકલી દીધું છે.'],
  'A private group can’t become public.': [
    'निजी समूह को सार्वजनिक नहीं बनाया जा सकता।',
    'ખાનગી ગ્રૂપને જાહેર બનાવી શકાતું નથી.',
  ],
  'The group has been saved.': ['समूह सहेज लिया गया है।', 'ગ્રૂપ સચવાઈ ગયું છે.'],
  'The old code doesn’t work any more.': ['पुराना कोड अब काम नहीं करता।', 'જૂનો કોડ હવે કામ કરતો નથી.'],
  'You have asked for this already.': ['आप यह अनुरोध पहले ही कर चुके हैं।', 'તમે આ વિનંતી પહેલેથી કરી છે.'],
  'Your request has been sent. The club will look at it soon.': [
    'आपका अनुरोध भेज दिया गया है। क्लब जल्द ही इसे देखेगा।',
    'તમારી વિનંતી મોકલી દીધી છે. ક્લબ જલદી તેને જોશે.',
  ],

  'You are a member already.': ['आप पहले से सदस्य हैं।', 'તમે પહેલેથી સભ્ય છો.'],
  'You have asked already.': ['आप पहले ही अनुरोध भेज चुके हैं।', 'તમે પહેલેથી વિનંતી મોકલી છે.'],
  'Only its creator adds members to this group.': [
    'इस समूह में सदस्य सिर्फ़ इसे बनाने वाले जोड़ते हैं।',
    'આ ગ્રૂપમાં સભ્યો ફક્ત તેને બનાવનાર જ ઉમેરે છે.',
  ],
  'This group is full.': ['इस समूह में अब जगह नहीं है।', 'આ ગ્રૂપમાં હવે જગ્યા નથી.'],
  'This code is wrong.': ['यह कोड ग़लत है।', 'આ કોડ ખોટો છે.'],
  'Your request has been sent.': ['आपका अनुरोध भेज दिया गया है।', 'તમારી વિનંતી મોકલી દીધી છે.'],
  'Welcome to {group}!': ['{group} में आपका स्वागत है!', '{group}માં તમારું સ્વાગત છે!'],
  'This has changed meanwhile. Please look again.': [
    'यह इस बीच बदल गया है। कृपया फिर से देखें।',
    'આ દરમિયાન આ બદલાઈ ગયું છે. કૃપા કરીને ફરી જુઓ.',
  ],
  'You can’t leave a group that you manage.': [
    'जिस समूह को आप चलाते हैं, उसे आप छोड़ नहीं सकते।',
    'તમે જે ગ્રૂપ ચલાવો છો તે છોડી શકતા નથી.',
  ],
  'You have left {group}.': ['आपने {group} छोड़ दिया है।', 'તમે {group} છોડી દીધું છે.'],
  'Your request has been withdrawn.': ['आपका अनुरोध वापस ले लिया गया है।', 'તમારી વિનંતી પાછી ખેંચી લીધી છે.'],
  'Only the group’s creator and managers decide who joins.': [
    'कौन जुड़े, यह सिर्फ़ समूह बनाने वाले और प्रबंधक तय करते हैं।',
    'કોણ જોડાય તે ફક્ત ગ્રૂપ બનાવનાર અને સંચાલકો જ નક્કી કરે છે.',
  ],
  'This request is no longer there.': ['यह अनुरोध अब मौजूद नहीं है।', 'આ વિનંતી હવે નથી.'],
  '{name} is a member now.': ['{name} अब सदस्य हैं।', '{name} હવે સભ્ય છે.'],
  'The request has been declined.': ['अनुरोध अस्वीकार कर दिया गया है।', 'વિનંતી નકારવામાં આવી છે.'],
  'Only the group’s creator can remove members.': [
    'सदस्यों को सिर्फ़ समूह बनाने वाले हटा सकते हैं।',
    'સભ્યોને ફક્ત ગ્રૂપ બનાવનાર જ દૂર કરી શકે છે.',
  ],
  'The group’s creator can’t be removed.': ['समूह बनाने वाले को हटाया नहीं जा सकता।', 'ગ્રૂપ બનાવનારને દૂર કરી શકાતા નથી.'],
  'They have left the group already.': ['वे समूह पहले ही छोड़ चुके हैं।', 'તેમણે ગ્રૂપ પહેલેથી છોડી દીધું છે.'],
  'They have been removed from the group.': ['उन्हें समूह से हटा दिया गया है।', 'તેમને ગ્રૂપમાંથી દૂર કરવામાં આવ્યા છે.'],
  '{name} gets your message.': ['आपका संदेश {name} को मिल जाएगा।', 'તમારો સંદેશ {name}ને મળી જશે.'],

  'Only managers can write letters for the group.': [
    'समूह के लिए पत्र सिर्फ़ प्रबंधक लिख सकते हैं।',
    'ગ્રૂપ માટે પત્ર ફક્ત સંચાલકો જ લખી શકે છે.',
  ],
  'This letter is no longer there.': ['यह पत्र अब यहाँ नहीं है।', 'આ પત્ર હવે અહીં નથી.'],
  '{name} gets your letter.': ['आपका पत्र {name} को मिल जाएगा।', 'તમારો પત્ર {name}ને મળી જશે.'],
  Invitation: ['निमंत्रण', 'આમંત્રણ'],
  'To a meeting or a celebration': ['बैठक या उत्सव के लिए', 'બેઠક કે ઉજવણી માટે'],
  Blank: ['ख़ाली', 'ખાલી'],
  'Write whatever you like': ['जो चाहें, लिखें', 'જે ઇચ્છો તે લખો'],
  'Thank you': ['धन्यवाद', 'આભાર'],
  'For a year of Sundays': ['साल भर के रविवारों के लिए', 'આખા વર્ષના રવિવારો માટે'],
  Day: ['दिन', 'દિવસ'],
  Place: ['जगह', 'સ્થળ'],
  'Dear [USERNAME],': ['प्रिय [USERNAME],', 'પ્રિય [USERNAME],'],
  'we would be very glad to have you with us. Please come a little earlier, so that there is time for tea and for a look around before we begin.':
    [
      'आप हमारे साथ होंगे तो हमें बहुत ख़ुशी होगी। कृपया थोड़ा पहले आएँ, ताकि शुरू होने से पहले चाय पीने और घूमकर देखने का समय मिले।',
      'તમે અમારી સાથે હશો તો અમને ખૂબ આનંદ થશે. કૃપા કરીને થોડા વહેલા આવો, જેથી શરૂ થાય તે પહેલાં ચા પીવાનો અને ફરીને જોવાનો સમય મળે.',
    ],
  'Friends and family are welcome, too.': ['दोस्तों और परिवार का भी स्वागत है।', 'મિત્રો અને પરિવારનું પણ સ્વાગત છે.'],
  'Bring something to sit on.': ['बैठने के लिए कुछ साथ लाएँ।', 'બેસવા માટે કંઈક સાથે લાવો.'],
  'Tell us if you need a lift home.': ['घर जाने के लिए गाड़ी चाहिए तो हमें बताएँ।', 'ઘરે જવા માટે વાહન જોઈએ તો અમને જણાવો.'],
  'With kind regards,': ['सादर,', 'સાદર,'],
  'thank you for walking with us, in sun and in rain.': [
    'धूप हो या बारिश, हमारे साथ चलने के लिए धन्यवाद।',
    'તડકો હોય કે વરસાદ, અમારી સાથે ચાલવા બદલ આભાર.',
  ],
  'Whom the letter is for': ['पत्र किसके लिए है', 'પત્ર કોના માટે છે'],
  'The name of the group': ['समूह का नाम', 'ગ્રૂપનું નામ'],
  'The day on which it is written': ['पत्र लिखने का दिन', 'પત્ર લખ્યાનો દિવસ'],

  'Only members see the tasks.': ['काम सिर्फ़ सदस्य देख सकते हैं।', 'કામ ફક્ત સભ્યો જ જોઈ શકે છે.'],
  'This class has that task already.': ['इस कक्षा में यह काम पहले से है।', 'આ વર્ગમાં આ કામ પહેલેથી છે.'],
  'The task has been added.': ['काम जोड़ दिया गया है।', 'કામ ઉમેરાઈ ગયું છે.'],

  'This survey is no longer there.': ['यह सर्वेक्षण अब यहाँ नहीं है।', 'આ સર્વે હવે અહીં નથી.'],
  'This survey has ended.': ['यह सर्वेक्षण समाप्त हो चुका है।', 'આ સર્વે પૂરો થઈ ગયો છે.'],
  'You have already taken part in this survey.': ['आप इस सर्वेक्षण में पहले ही भाग ले चुके हैं।', 'તમે આ સર્વેમાં પહેલેથી ભાગ લીધો છે.'],
  'Please answer at least one question.': ['कृपया कम से कम एक सवाल का जवाब दें।', 'કૃપા કરીને ઓછામાં ઓછા એક પ્રશ્નનો જવાબ આપો.'],
  'Thank you for your answers.': ['आपके जवाबों के लिए धन्यवाद।', 'તમારા જવાબો બદલ આભાર.'],
  'Only the survey’s author can see these answers.': [
    'ये जवाब सिर्फ़ सर्वेक्षण बनाने वाले देख सकते हैं।',
    'આ જવાબો ફક્ત સર્વે બનાવનાર જ જોઈ શકે છે.',
  ],
  'This survey isn’t yours.': ['यह सर्वेक्षण आपका नहीं है।', 'આ સર્વે તમારો નથી.'],
  'This survey has been published already.': ['यह सर्वेक्षण पहले ही प्रकाशित हो चुका है।', 'આ સર્વે પહેલેથી પ્રકાશિત થઈ ગયો છે.'],
  'Only the group’s creator can ask its members.': [
    'समूह के सदस्यों से सिर्फ़ उसे बनाने वाले पूछ सकते हैं।',
    'ગ્રૂપના સભ્યોને ફક્ત તેને બનાવનાર જ પૂછી શકે છે.',
  ],
  'This group has a survey of this name already.': [
    'इस समूह में इस नाम का सर्वेक्षण पहले से है।',
    'આ ગ્રૂપમાં આ નામનો સર્વે પહેલેથી છે.',
  ],
  'Your survey has been saved.': ['आपका सर्वेक्षण सहेज लिया गया है।', 'તમારો સર્વે સચવાઈ ગયો છે.'],
  'This survey has answers and can’t be deleted.': [
    'इस सर्वेक्षण के जवाब आ चुके हैं, इसलिए इसे हटाया नहीं जा सकता।',
    'આ સર્વેના જવાબો આવી ગયા છે, તેથી તેને કાઢી નાખી શકાતો નથી.',
  ],
  'Your survey has been deleted.': ['आपका सर्वेक्षण हटा दिया गया है।', 'તમારો સર્વે કાઢી નાખ્યો છે.'],
} satisfies Texts;
