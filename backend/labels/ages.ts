/*
 * Words for telling how long ago something was, in Hindi and then Gujarati: bare units, and
 * phrases complete in themselves.
 */
import type { Labels } from '.';

/**
 * The phrases for one hour and one minute already contain the number and "ago". Hindi shows why
 * units and phrases are separate: "घंटे" as the unit, but "एक घंटा पहले" as the phrase.
 */
export const labels: Labels = {
  // Forms that Hindi and Gujarati need before "ago".
  app_str_age_second: ['सेकंड', 'સેકન્ડ'],
  app_str_age_minute: ['मिनट', 'મિનિટ'],
  app_str_age_hour: ['घंटे', 'કલાક'],
  app_str_age_day: ['दिन', 'દિવસ'],
  app_str_age_week: ['हफ़्ते', 'અઠવાડિયા'],
  app_str_age_month: ['महीने', 'મહિના'],
  app_str_age_year: ['साल', 'વર્ષ'],
  app_str_age_moment: ['कुछ पल', 'થોડી વાર'],
  app_str_last_week: ['पिछले हफ़्ते', 'ગયા અઠવાડિયે'],
  app_str_yesterday: ['कल', 'ગઈ કાલે'],
  app_str_hour_ago: ['एक घंटा पहले', 'એક કલાક પહેલાં'],
  app_str_minute_ago: ['एक मिनट पहले', 'એક મિનિટ પહેલાં'],
  app_str_just_now: ['अभी-अभी', 'હમણાં જ'],
};
