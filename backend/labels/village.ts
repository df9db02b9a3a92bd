/*
 * Holds the texts for choosing a village and for the sections of its page, with Hindi in the first
 * position of each entry. The hints announce what will appear in a section.
 */
import type { Labels } from '.';

/**
 * The hints are whole sentences because the Hindi verb agrees with its noun: पोस्ट takes दिखेंगी,
 * but समाचार takes दिखेंगे. Swapping nouns in one shared sentence would break that. The search
 * hint spells out a minimum of three letters.
 */
export const labels: Labels = {
  // Choosing a village
  app_str_exit: ['बाहर निकलें', ''],
  app_str_your_village_location: ['आपका गाँव है', ''],
  app_str_want_to_change_location: ['क्या आप स्थान बदलना चाहते हैं?', ''],
  app_str_click_here: ['यहाँ दबाएँ', ''],
  app_str_set_location_village: ['अपना गाँव प्रोफ़ाइल बनाने के लिए अपना स्थान चुनें।', ''],
  app_str_search_location: ['स्थान खोजें', ''],
  app_str_try_other_village: ['दूसरी वर्तनी या पास की कोई जगह लिखें', ''],
  app_str_village_search_hint: ['जगह के नाम के कम से कम तीन अक्षर लिखें', ''],

  // The village's page
  app_str_village_settings: ['गाँव की सेटिंग', ''],
  app_str_places: ['स्थान', ''],
  app_str_persons: ['व्यक्ति', ''],
  app_str_village_posts_hint: ['आपके गाँव की पोस्ट यहाँ दिखेंगी', ''],
  app_str_village_ads_hint: ['आपके गाँव में जो ख़रीदा, बेचा या दिया जाता है, वह यहाँ दिखेगा', ''],
  app_str_village_news_hint: ['आपके गाँव के समाचार यहाँ दिखेंगे', ''],
  app_str_village_jobs_hint: ['आपके गाँव की नौकरियाँ यहाँ दिखेंगी', ''],
  app_str_village_places_hint: ['आपके गाँव के स्थान यहाँ दिखेंगे', ''],
  app_str_village_persons_hint: ['आपके गाँव के लोग यहाँ दिखेंगे', ''],
  app_str_village_businesses_hint: ['आपके गाँव के व्यवसाय यहाँ दिखेंगे', ''],
  app_str_village_events_hint: ['आपके गाँव के कार्यक्रम यहाँ दिखेंगे', ''],
};
