import type { Texts } from '.';

/** Texts about businesses, places, documents and enquiries. */
export const businesses = {
  'This business is no longer there.': ['यह व्यवसाय अब यहाँ नहीं है।', 'આ વ્યવસાય હવે અહીં નથી.'],
  'You can’t review your own business.': [
    'आप अपने ही व्यवसाय की समीक्षा नहीं कर सकते।',
    'તમે તમારા પોતાના વ્યવસાયની સમીક્ષા કરી શકતા નથી.',
  ],
  'Thank you for your review.': ['आपकी समीक्षा के लिए धन्यवाद।', 'તમારી સમીક્ષા બદલ આભાર.'],
  'Nobody answers for this business yet.': [
    'इस व्यवसाय की ओर से अभी कोई जवाब नहीं देता।',
    'આ વ્યવસાય તરફથી હજી કોઈ જવાબ આપતું નથી.',
  ],
  'Your enquiry has been sent.': ['आपकी पूछताछ भेज दी गई है।', 'તમારી પૂછપરછ મોકલી દીધી છે.'],
  'You have already claimed this business. The club is checking your document.': [
    'आप इस व्यवसाय पर पहले ही दावा कर चुके हैं। क्लब आपका दस्तावेज़ जाँच रहा है।',
    'તમે આ વ્યવસાય પર પહેલેથી દાવો કર્યો છે. ક્લબ તમારો દસ્તાવેજ તપાસી રહી છે.',
  ],
  'Your claim has been sent. The club will check your document soon.': [
    'आपका दावा भेज दिया गया है। क्लब जल्द ही आपका दस्तावेज़ जाँचेगा।',
    'તમારો દાવો મોકલી દીધો છે. ક્લબ જલદી તમારો દસ્તાવેજ તપાસશે.',
  ],
  'This business isn’t yours.': ['यह व्यवसाय आपका नहीं है।', 'આ વ્યવસાય તમારો નથી.'],
  'This business is already registered.': ['यह व्यवसाय पहले से दर्ज है।', 'આ વ્યવસાય પહેલેથી નોંધાયેલો છે.'],
  'Your business has been registered.': ['आपका व्यवसाय दर्ज हो गया है।', 'તમારો વ્યવસાય નોંધાઈ ગયો છે.'],
  'Please check the year.': ['कृपया साल जाँचें।', 'કૃપા કરીને વર્ષ તપાસો.'],
  'Your business has been saved.': ['आपका व्यवसाय सहेज लिया गया है।', 'તમારો વ્યવસાય સચવાઈ ગયો છે.'],
  'Please choose at most {count} categories.': [
    'कृपया ज़्यादा से ज़्यादा {count} श्रेणियाँ चुनें।',
    'કૃપા કરીને વધુમાં વધુ {count} શ્રેણી પસંદ કરો.',
  ],
  'Your categories have been saved.': ['आपकी श्रेणियाँ सहेज ली गई हैं।', 'તમારી શ્રેણીઓ સચવાઈ ગઈ છે.'],
  'Your logo has been saved.': ['आपका लोगो सहेज लिया गया है।', 'તમારો લોગો સચવાઈ ગયો છે.'],
  'Your pictures have been saved.': ['आपकी तस्वीरें सहेज ली गई हैं।', 'તમારા ફોટા સચવાઈ ગયા છે.'],
  'This picture is no longer there.': ['यह तस्वीर अब यहाँ नहीं है।', 'આ ફોટો હવે અહીં નથી.'],
  'The picture has been deleted.': ['तस्वीर हटा दी गई है।', 'ફોટો કાઢી નાખ્યો છે.'],
  'You can link to each store once.': [
    'हर ऑनलाइन स्टोर का एक ही लिंक दिया जा सकता है।',
    'દરેક ઑનલાઇન સ્ટોરની એક જ લિંક આપી શકાય છે.',
  ],
  'This store is unknown.': ['यह ऑनलाइन स्टोर नहीं मिला।', 'આ ઑનલાઇન સ્ટોર મળ્યો નથી.'],
  'Your online stores have been saved.': ['आपके ऑनलाइन स्टोर सहेज लिए गए हैं।', 'તમારા ઑનલાઇન સ્ટોર સચવાઈ ગયા છે.'],
  'This owner is no longer there.': ['यह मालिक अब यहाँ नहीं हैं।', 'આ માલિક હવે અહીં નથી.'],
  'The owner has been saved.': ['मालिक की जानकारी सहेज ली गई है।', 'માલિકની માહિતી સચવાઈ ગઈ છે.'],
  'A business needs at least one owner.': [
    'व्यवसाय का कम से कम एक मालिक होना चाहिए।',
    'વ્યવસાયના ઓછામાં ઓછા એક માલિક હોવા જોઈએ.',
  ],
  'The owner has been removed.': ['मालिक को हटा दिया गया है।', 'માલિકને દૂર કરવામાં આવ્યા છે.'],
  'This is no longer there.': ['यह अब यहाँ नहीं है।', 'આ હવે અહીં નથી.'],
  'You already have one with this name.': ['इस नाम का एक पहले से है।', 'આ નામનું એક પહેલેથી છે.'],
  '“{name}” has been saved.': ['“{name}” सहेज लिया गया है।', '“{name}” સચવાઈ ગયું છે.'],
  'The product has been removed.': ['उत्पाद हटा दिया गया है।', 'ઉત્પાદન દૂર કરવામાં આવ્યું છે.'],
  'The service has been removed.': ['सेवा हटा दी गई है।', 'સેવા દૂર કરવામાં આવી છે.'],

  'This category is no longer there.': ['यह श्रेणी अब यहाँ नहीं है।', 'આ શ્રેણી હવે અહીં નથી.'],
  'Many businesses': ['बहुत सारे व्यवसाय', 'ઘણા વ્યવસાયો'],
  'This place is no longer there.': ['यह जगह अब यहाँ नहीं है।', 'આ સ્થળ હવે અહીં નથી.'],
  'Places nearby': ['आसपास की जगहें', 'આસપાસનાં સ્થળો'],
  'Shops nearby': ['आसपास की दुकानें', 'આસપાસની દુકાનો'],
  'The videos can’t be shown now.': ['वीडियो अभी नहीं दिखाए जा सकते।', 'વિડિયો હમણાં બતાવી શકાતા નથી.'],
  'This video is no longer there.': ['यह वीडियो अब यहाँ नहीं है।', 'આ વિડિયો હવે અહીં નથી.'],
  'Thank you for your suggestion.': ['आपके सुझाव के लिए धन्यवाद।', 'તમારા સૂચન બદલ આભાર.'],

  'Only who made the group or owns the business can change its documents.': [
    'दस्तावेज़ वही बदल सकता है जिसने समूह बनाया है या जिसका यह व्यवसाय है।',
    'જેણે ગ્રૂપ બનાવ્યું છે અથવા જેનો આ વ્યવસાય છે તે જ દસ્તાવેજોમાં ફેરફાર કરી શકે છે.',
  ],
  'This document is no longer there.': ['यह दस्तावेज़ अब यहाँ नहीं है।', 'આ દસ્તાવેજ હવે અહીં નથી.'],
  'This document isn’t shown to others.': ['यह दस्तावेज़ दूसरों को नहीं दिखाया जाता।', 'આ દસ્તાવેજ બીજાને બતાવવામાં આવતો નથી.'],
  'Others can see this document now.': ['अब दूसरे यह दस्तावेज़ देख सकते हैं।', 'હવે બીજા લોકો આ દસ્તાવેજ જોઈ શકે છે.'],
  'This document is hidden from others now.': ['यह दस्तावेज़ अब दूसरों से छिपा है।', 'આ દસ્તાવેજ હવે બીજાથી છુપાવેલો છે.'],
  'Please add a picture and a file.': ['कृपया एक तस्वीर और एक फ़ाइल जोड़ें।', 'કૃપા કરીને એક ફોટો અને એક ફાઇલ ઉમેરો.'],
  'Please add a document.': ['कृपया एक दस्तावेज़ जोड़ें।', 'કૃપા કરીને એક દસ્તાવેજ ઉમેરો.'],
  'A document of this name exists already.': ['इस नाम का दस्तावेज़ पहले से है।', 'આ નામનો દસ્તાવેજ પહેલેથી છે.'],
  'The document has been saved.': ['दस्तावेज़ सहेज लिया गया है।', 'દસ્તાવેજ સચવાઈ ગયો છે.'],
  'Only members have a card of this group.': [
    'इस समूह का कार्ड सिर्फ़ सदस्यों के पास होता है।',
    'આ ગ્રૂપનું કાર્ડ ફક્ત સભ્યો પાસે હોય છે.',
  ],

  'This discussion isn’t yours.': ['यह बातचीत आपकी नहीं है।', 'આ વાતચીત તમારી નથી.'],
  'This enquiry is closed.': ['यह पूछताछ बंद हो चुकी है।', 'આ પૂછપરછ બંધ થઈ ગઈ છે.'],
  'Please write a message': ['कृपया एक संदेश लिखें', 'કૃપા કરીને એક સંદેશ લખો'],
  'Your message has been sent': ['आपका संदेश भेज दिया गया है', 'તમારો સંદેશ મોકલી દીધો છે'],
  'Your message has been sent.': ['आपका संदेश भेज दिया गया है।', 'તમારો સંદેશ મોકલી દીધો છે.'],
} satisfies Texts;
