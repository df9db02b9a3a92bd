import type { Labels } from '.';

/** Before "ago", which asks for these forms. */
const units = { second: 'सेकंड', minute: 'मिनट', hour: 'घंटे', day: 'दिन', week: 'हफ़्ते', month: 'महीने', year: 'साल' };

export const labels: Labels = {
  ...Object.fromEntries(Object.entries(units).map(([unit, hindi]) => [`app_str_age_${unit}`, hindi])),
  app_str_age_moment: ['कुछ पल', ''],
  app_str_last_week: ['पिछले हफ़्ते', ''],
  app_str_yesterday: ['कल', ''],
  app_str_hour_ago: ['एक घंटा पहले', ''],
  app_str_minute_ago: ['एक मिनट पहले', ''],
  app_str_just_now: ['अभी-अभी', ''],
};
