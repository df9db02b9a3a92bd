import type { Labels } from '.';

export const labels: Labels = {
  app_str_select_ad_category: ['श्रेणी चुनें', 'શ્રેણી પસંદ કરો'],
  app_str_city_search_hint: [
    'शहर का नाम अंग्रेज़ी अक्षरों में लिखें, जैसे Ahmedabad (कम से कम चार अक्षर)',
    'શહેરનું નામ અંગ્રેજી અક્ષરોમાં લખો, જેમ કે Ahmedabad (ઓછામાં ઓછા ચાર અક્ષર)',
  ],
  app_str_city_not_found: [
    'अंग्रेज़ी अक्षरों में दूसरी वर्तनी लिखें, जैसे Ahmedabad, या नाम का एक हिस्सा',
    'અંગ્રેજી અક્ષરોમાં બીજી જોડણી લખો, જેમ કે Ahmedabad, અથવા નામનો એક ભાગ',
  ],
};
