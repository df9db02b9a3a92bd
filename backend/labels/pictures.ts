import type { Labels } from '.';

export const labels: Labels = {
  app_str_close: ['बंद करें', 'બંધ કરો'],
  app_str_next: ['आगे', 'આગળ'],
  app_str_previous: ['पीछे', 'પાછળ'],
  app_str_next_page: ['अगला पेज', 'પછીનું પેજ'],
  app_str_previous_page: ['पिछला पेज', 'અગાઉનું પેજ'],
  app_str_loading: ['लोड हो रहा है', 'લોડ થઈ રહ્યું છે'],
  app_str_takes_long: [
    'इसमें सामान्य से ज़्यादा समय लग रहा है। कृपया थोड़ा इंतज़ार करें।',
    'સામાન્ય કરતાં વધુ સમય લાગી રહ્યો છે. કૃપા કરીને થોડી રાહ જુઓ.',
  ],
  app_str_sending_size: [
    '{size} MB भेजा जा रहा है। इसमें कुछ मिनट लग सकते हैं।',
    '{size} MB મોકલાઈ રહ્યું છે. આમાં થોડી મિનિટ લાગી શકે છે.',
  ],
  app_str_dont_wait: ['इंतज़ार न करें', 'રાહ નથી જોવી'],
  app_str_photos: ['तस्वीरें', 'ફોટા'],
  app_str_photo_of: ['तस्वीर {index} / {total}', 'ફોટો {index} / {total}'],
  app_str_photo_not_loaded: ['यह तस्वीर लोड नहीं हो सकी', 'આ ફોટો લોડ થઈ શક્યો નહીં'],
  app_str_save_image: ['फ़ोन में सहेजें', 'ફોનમાં સાચવો'],
  app_str_save_image_to_device: ['तस्वीर इस डिवाइस में सहेजी गई', 'ફોટો આ ડિવાઇસમાં સચવાઈ ગયો'],
  app_str_already_downloaded: ['फ़ाइल पहले से डाउनलोड है', 'ફાઇલ પહેલેથી ડાઉનલોડ થયેલી છે'],
  app_str_save_image_failed: [
    'तस्वीर सहेजी नहीं जा सकी। कृपया फिर कोशिश करें।',
    'ફોટો સાચવી શકાયો નહીં. કૃપા કરીને ફરી પ્રયાસ કરો.',
  ],
  app_str_edit: ['बदलें', 'ફેરફાર કરો'],
  app_str_delete: ['हटाएँ', 'કાઢી નાખો'],
  app_str_marketplace_video: ['वीडियो', 'વિડિયો', 'Video'],
  app_str_play_video: ['वीडियो चलाएँ', 'વિડિયો ચલાવો'],
  app_str_video_not_playable: ['यह वीडियो नहीं चल सकता', 'આ વિડિયો ચાલી શકતો નથી'],
  app_str_reviews: ['समीक्षाएँ', 'સમીક્ષા'],
  app_str_capture_failed: ['एक तस्वीर नहीं मिली। कृपया फिर कोशिश करें।', 'એક ફોટો મળ્યો નહીં. કૃપા કરીને ફરી પ્રયાસ કરો.'],
  app_str_share_downloaded: ['तस्वीर आपके डाउनलोड में है।', 'ફોટો તમારા ડાઉનલોડમાં છે.'],
};
