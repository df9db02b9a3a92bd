/*
 * Hindi and Gujarati texts, in that order, for writing a post: who sees it, its category, link,
 * picture and document.
 */
import type { Labels } from '.';

/**
 * Placeholders go by name, since the total comes first here: 2 of 5 groups gives "5 में से 2
 * समूहों में". The limit of 300 characters is written into both languages.
 */
export const labels: Labels = {
  app_str_some_members: ['कुछ सदस्य', 'અમુક સભ્યો'],
  app_str_select_post_privacy: ['कौन देख सके', 'કોણ જોઈ શકે'],
  app_str_select_post_category: ['श्रेणी चुनें', 'શ્રેણી પસંદ કરો'],
  app_str_long_external_link: ['लिंक में अधिकतम 300 अक्षर हो सकते हैं।', 'લિંકમાં વધુમાં વધુ 300 અક્ષર હોઈ શકે.'],
  app_str_crop_image: ['तस्वीर क्रॉप करें', 'ફોટો ક્રૉપ કરો'],
  app_str_crop_image_question: ['क्या आप तस्वीर को क्रॉप करना चाहते हैं?', 'શું તમે ફોટો ક્રૉપ કરવા માંગો છો?'],
  app_str_document_not_loaded: ['दस्तावेज़ लोड नहीं हो सका', 'દસ્તાવેજ લોડ થઈ શક્યો નહીં'],
  app_str_post_edited: ['पोस्ट बदल दी गई', 'પોસ્ટમાં ફેરફાર થઈ ગયો'],
  app_str_posted_in_some_groups: ['{total} में से {count} समूहों में पोस्ट हो गई।', '{total}માંથી {count} ગ્રૂપમાં પોસ્ટ થઈ.'],
};
