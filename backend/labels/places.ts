import type { Labels } from '.';

export const labels: Labels = {
  app_str_page_of: ['{count} में से {page}', '{count}માંથી {page}'],
  app_str_search_place_hint: ['कोई सड़क, इमारत या शहर खोजें', 'કોઈ રસ્તો, ઇમારત કે શહેર શોધો'],
  app_str_try_other_place: ['सड़क या शहर का नाम आज़माएँ', 'રસ્તાનું કે શહેરનું નામ લખી જુઓ'],
};
