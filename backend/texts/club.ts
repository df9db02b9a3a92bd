import type { Texts } from '.';

/** Messages of the club to everybody, notifications, and answers that fit any request. */
export const club = {
  Success: ['हो गया', 'થઈ ગયું'],
  'No more records': ['और कुछ नहीं है', 'વધુ કંઈ નથી'],
  'Not available yet': ['यह सुविधा अभी उपलब्ध नहीं है', 'આ સુવિધા હજી ઉપલબ્ધ નથી'],
  'Not understood: {mistake}': ['यह अनुरोध समझ नहीं आया: {mistake}', 'આ વિનંતી સમજાઈ નથી: {mistake}'],
  'There is nothing here': ['यहाँ कुछ नहीं है', 'અહીં કંઈ નથી'],
  'The server failed': ['सर्वर में गड़बड़ी हुई', 'સર્વરમાં ખામી આવી'],
  'There is no banner today.': ['आज कोई बैनर नहीं है।', 'આજે કોઈ બૅનર નથી.'],

  'The spring fair opens on Sunday at nine.\nBring your family!': [
    'वसंत मेला रविवार को नौ बजे शुरू होगा।\nपरिवार के साथ आएँ!',
    'વસંત મેળો રવિવારે નવ વાગ્યે શરૂ થશે.\nપરિવાર સાથે આવો!',
  ],
  'Spring fair: how to get there': ['वसंत मेला: कैसे पहुँचें', 'વસંત મેળો: કેવી રીતે પહોંચવું'],
  'The river ground has no parking on Sunday. Buses leave from the community hall every twenty minutes from half past eight; the last one back is at ten in the evening.':
    [
      'रविवार को नदी किनारे के मैदान में पार्किंग नहीं है। सामुदायिक भवन से साढ़े आठ बजे से हर बीस मिनट में बस चलेगी; लौटने की आख़िरी बस रात दस बजे है।',
      'રવિવારે નદીકિનારાના મેદાનમાં પાર્કિંગ નથી. સામુદાયિક હૉલથી સાડા આઠ વાગ્યાથી દર વીસ મિનિટે બસ ઊપડશે; પાછા ફરવાની છેલ્લી બસ રાત્રે દસ વાગ્યે છે.',
    ],

  'New Enquiry': ['नई पूछताछ', 'નવી પૂછપરછ'],
  'New enquiry': ['नई पूछताछ', 'નવી પૂછપરછ'],
  '{name} asks: “{message}”': ['{name} ने पूछा: “{message}”', '{name}એ પૂછ્યું: “{message}”'],
  'Your business was viewed': ['आपका व्यवसाय देखा गया', 'તમારો વ્યવસાય જોવાયો'],
  '{name} looked at {business} and may be interested.': [
    '{name} ने {business} देखा है, शायद उन्हें इसमें रुचि हो।',
    '{name}એ {business} જોયું છે, કદાચ તેમને તેમાં રસ હોય.',
  ],
  'New review': ['नई समीक्षा', 'નવી સમીક્ષા'],
  '{name} gave {business} five stars: “{message}”': [
    '{name} ने {business} को पाँच सितारे दिए: “{message}”',
    '{name}એ {business}ને પાંચ સ્ટાર આપ્યા: “{message}”',
  ],
  'Answer to your advertisement': ['आपके विज्ञापन का जवाब', 'તમારી જાહેરાતનો જવાબ'],
  '{name} wants to know more about “{ad}”.': [
    '{name} “{ad}” के बारे में और जानना चाहते हैं।',
    '{name} “{ad}” વિશે વધુ જાણવા માગે છે.',
  ],
  'Your business was updated': ['आपके व्यवसाय की जानकारी बदली', 'તમારા વ્યવસાયની માહિતી બદલાઈ'],
  'The club has approved the new opening hours of {business}.': [
    'क्लब ने {business} के खुलने का नया समय मंज़ूर कर दिया है।',
    'ક્લબે {business}નો ખૂલવાનો નવો સમય મંજૂર કર્યો છે.',
  ],
  'Your enquiry was answered': ['आपकी पूछताछ का जवाब आया', 'તમારી પૂછપરછનો જવાબ આવ્યો'],
  '{name} replied: “{message}”': ['{name} ने जवाब दिया: “{message}”', '{name}એ જવાબ આપ્યો: “{message}”'],
  'Welcome to the spring fair': ['वसंत मेले में आपका स्वागत है', 'વસંત મેળામાં તમારું સ્વાગત છે'],
  'Stalls open at nine on Sunday. Bring your family.': [
    'रविवार को नौ बजे दुकानें खुलेंगी। परिवार के साथ आएँ।',
    'રવિવારે નવ વાગ્યે સ્ટૉલ ખૂલશે. પરિવાર સાથે આવો.',
  ],
  'New comment on your post': ['आपकी पोस्ट पर नई टिप्पणी', 'તમારી પોસ્ટ પર નવી ટિપ્પણી'],
  '{name} commented: “{message}”': ['{name} की टिप्पणी: “{message}”', '{name}ની ટિપ્પણી: “{message}”'],
} satisfies Texts;
