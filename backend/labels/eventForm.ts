/*
 * Hindi and Gujarati texts for an event's day and time.
 */
import type { Labels } from '.';

export const labels: Labels = {
  app_str_time: ['समय', 'સમય'],
  app_str_event_when_required: ['कृपया दिन और समय चुनें', 'કૃપા કરીને દિવસ અને સમય પસંદ કરો'],
};
