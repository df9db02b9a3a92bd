/*
 * Hindi and Gujarati texts, in that order, for choosing an ad's category and finding its city.
 */
import type { Labels } from '.';

export const labels: Labels = {
  app_str_select_ad_category: ['श्रेणी चुनें', 'શ્રેણી પસંદ કરો'],
  app_str_city_search_hint: [
    'शहर का नाम अंग्रेज़ी अक्षरों में लिखें, जैसे Ahmedabad (कम से कम चार अक्षर)',
    'શહેરનું નામ અંગ્રેજી અક્ષરોમાં લખો, જેમ કે Ahmedabad (ઓછામાં ઓછા ચાર અક્ષર)',
  ],
};
