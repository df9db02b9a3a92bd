import type { Labels } from '.';

export const labels: Labels = {
  // Choosing a village
  app_str_exit: ['Exit', 'बाहर निकलें'],
  app_str_your_village_location: ['Your my village location is', 'आपका गाँव है'],
  app_str_want_to_change_location: ['Want to change location?', 'क्या आप स्थान बदलना चाहते हैं?'],
  app_str_click_here: ['Click Here', 'यहाँ दबाएँ'],
  app_str_set_location_village: [
    'Set your location to create My village profile.',
    'अपना गाँव प्रोफ़ाइल बनाने के लिए अपना स्थान चुनें।',
  ],
  app_str_search_location: ['Search Location', 'स्थान खोजें'],
  app_str_try_other_village: ['Try another spelling, or a place nearby', 'दूसरी वर्तनी या पास की कोई जगह लिखें'],
  app_str_village_search_hint: ['Type at least three letters of the place’s name', 'जगह के नाम के कम से कम तीन अक्षर लिखें'],

  // The village's page
  app_str_village_settings: ['Village settings', 'गाँव की सेटिंग'],
  app_str_places: ['Places', 'स्थान'],
  app_str_persons: ['Persons', 'व्यक्ति'],
  app_str_village_posts_hint: ['Posts from your village appear here', 'आपके गाँव की पोस्ट यहाँ दिखेंगी'],
  app_str_village_ads_hint: [
    'What your village buys, sells or offers appears here',
    'आपके गाँव में जो ख़रीदा, बेचा या दिया जाता है, वह यहाँ दिखेगा',
  ],
  app_str_village_news_hint: ['News from your village appear here', 'आपके गाँव के समाचार यहाँ दिखेंगे'],
  app_str_village_jobs_hint: ['Jobs in your village appear here', 'आपके गाँव की नौकरियाँ यहाँ दिखेंगी'],
  app_str_village_places_hint: ['Places in your village appear here', 'आपके गाँव के स्थान यहाँ दिखेंगे'],
  app_str_village_persons_hint: ['People of your village appear here', 'आपके गाँव के लोग यहाँ दिखेंगे'],
  app_str_village_businesses_hint: ['Businesses in your village appear here', 'आपके गाँव के व्यवसाय यहाँ दिखेंगे'],
  app_str_village_events_hint: ['Events in your village appear here', 'आपके गाँव के कार्यक्रम यहाँ दिखेंगे'],
};
