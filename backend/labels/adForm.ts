import type { Labels } from '.';

export const labels: Labels = {
  app_str_select_ad_category: ['श्रेणी चुनें', 'શ્રેણી પસંદ કરો'],
  app_str_city_search_hint: ['शहर के नाम के कम से कम चार अक्षर लिखें', 'શહેરના નામના ઓછામાં ઓછા ચાર અક્ષર લખો'],
};
