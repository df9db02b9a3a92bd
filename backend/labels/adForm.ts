import type { Labels } from '.';

export const labels: Labels = {
  app_str_select_ad_category: ['Select Category', 'श्रेणी चुनें'],
  app_str_city_search_hint: ['Type at least four letters of the city’s name', 'शहर के नाम के कम से कम चार अक्षर लिखें'],
};
