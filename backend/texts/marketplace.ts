import type { Texts } from '.';

/** Texts about ads and jobs. */
export const marketplace = {
  'This advertisement is no longer there.': ['यह विज्ञापन अब यहाँ नहीं है।', 'આ જાહેરાત હવે અહીં નથી.'],
  'This advertisement isn’t yours.': ['यह विज्ञापन आपका नहीं है।', 'આ જાહેરાત તમારી નથી.'],
  'You already have an advertisement with this name.': [
    'इस नाम का आपका एक विज्ञापन पहले से है।',
    'આ નામની તમારી એક જાહેરાત પહેલેથી છે.',
  ],
  "Advertisement saved successfully. It's under review.": [
    'विज्ञापन सहेजा गया। इसकी जाँच की जा रही है।',
    'જાહેરાત સચવાઈ ગઈ. તેની ચકાસણી ચાલે છે.',
  ],
  'This advertisement is your own.': ['यह विज्ञापन आपका अपना है।', 'આ જાહેરાત તમારી પોતાની છે.'],
  'The owner takes no more enquiries.': ['विज्ञापन देने वाले अब पूछताछ नहीं लेते।', 'જાહેરાત આપનાર હવે પૂછપરછ સ્વીકારતા નથી.'],
  'Your advertisement has been closed.': ['आपका विज्ञापन बंद कर दिया गया है।', 'તમારી જાહેરાત બંધ કરવામાં આવી છે.'],

  'This job is no longer there.': ['यह नौकरी अब यहाँ नहीं है।', 'આ નોકરી હવે અહીં નથી.'],
  'This job isn’t yours.': ['यह नौकरी आपने नहीं डाली है।', 'આ નોકરી તમે મૂકી નથી.'],
  'You have posted this job yourself.': ['यह नौकरी आपने ही डाली है।', 'આ નોકરી તમે પોતે જ મૂકી છે.'],
  'The member who posted this job has left the club.': [
    'यह नौकरी देने वाले सदस्य क्लब छोड़ चुके हैं।',
    'આ નોકરી આપનાર સભ્ય ક્લબ છોડી ગયા છે.',
  ],
  'You have already applied for this job.': [
    'आप इस नौकरी के लिए पहले ही आवेदन कर चुके हैं।',
    'તમે આ નોકરી માટે પહેલેથી અરજી કરી છે.',
  ],
  'This job asks for {count} year of experience.': [
    'इस नौकरी के लिए {count} साल का अनुभव चाहिए।',
    'આ નોકરી માટે {count} વર્ષનો અનુભવ જોઈએ.',
  ],
  'This job asks for {count} years of experience.': [
    'इस नौकरी के लिए {count} साल का अनुभव चाहिए।',
    'આ નોકરી માટે {count} વર્ષનો અનુભવ જોઈએ.',
  ],
  'Your application has been sent.': ['आपका आवेदन भेज दिया गया है।', 'તમારી અરજી મોકલી દીધી છે.'],
  'You haven’t applied for this job.': ['आपने इस नौकरी के लिए आवेदन नहीं किया है।', 'તમે આ નોકરી માટે અરજી કરી નથી.'],
  'Your application has been decided on already.': ['आपके आवेदन पर फ़ैसला हो चुका है।', 'તમારી અરજી પર નિર્ણય લેવાઈ ગયો છે.'],
  'Your application has been withdrawn.': ['आपका आवेदन वापस ले लिया गया है।', 'તમારી અરજી પાછી ખેંચી લીધી છે.'],
  'Please choose at most {count} skills.': [
    'कृपया ज़्यादा से ज़्यादा {count} कौशल चुनें।',
    'કૃપા કરીને વધુમાં વધુ {count} કૌશલ્ય પસંદ કરો.',
  ],
  'Your job has been saved.': ['आपकी नौकरी सहेज ली गई है।', 'તમારી નોકરી સચવાઈ ગઈ છે.'],
  'Your job has been deleted.': ['आपकी नौकरी हटा दी गई है।', 'તમારી નોકરી કાઢી નાખી છે.'],
  'This member has withdrawn the application.': [
    'इस सदस्य ने अपना आवेदन वापस ले लिया है।',
    'આ સભ્યએ પોતાની અરજી પાછી ખેંચી લીધી છે.',
  ],
  '{name} has been told.': ['{name} को बता दिया गया है।', '{name}ને જણાવી દીધું છે.'],
  'These job details are out of date. Please open them again.': [
    'नौकरी की यह जानकारी पुरानी हो चुकी है। कृपया इसे फिर से खोलें।',
    'નોકરીની આ માહિતી જૂની થઈ ગઈ છે. કૃપા કરીને તેને ફરી ખોલો.',
  ],
  'Your job details have been saved.': ['नौकरी की आपकी जानकारी सहेज ली गई है।', 'નોકરીની તમારી માહિતી સચવાઈ ગઈ છે.'],
} satisfies Texts;
