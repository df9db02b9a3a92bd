import type { Labels } from '.';

export const labels: Labels = {
  app_str_search_groups: ['Search groups', 'समूह खोजें'],
};
