import type { Labels } from '.';

export const labels: Labels = {
  app_str_page_of: ['{count} में से {page}', ''],
  app_str_search_place_hint: ['कोई सड़क, इमारत या शहर खोजें', ''],
  app_str_try_other_place: ['सड़क या शहर का नाम आज़माएँ', ''],
};
