import type { Labels } from '.';

export const labels: Labels = {
  app_str_page_of: ['{page} of {count}', '{count} में से {page}'],
  app_str_search_place_hint: ['Find a street, a building or a town', 'कोई सड़क, इमारत या शहर खोजें'],
  app_str_try_other_place: ['Try the name of the street or the town', 'सड़क या शहर का नाम आज़माएँ'],
};
