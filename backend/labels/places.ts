import type { Labels } from '.';

export const labels: Labels = {
  app_str_page_of: ['{page} of {count}', '{count} में से {page}'],
};
