import type { Labels } from '.';

export const labels: Labels = {
  app_str_time: ['Time', 'समय'],
  app_str_event_when_required: ['Please choose the day and the time', 'कृपया दिन और समय चुनें'],
};
