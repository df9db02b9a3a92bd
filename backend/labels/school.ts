/*
 * Supplies the Hindi and Gujarati wording for dashboards, the homework list and the form that adds
 * homework. Each key maps to a pair, and position alone tells the languages apart: Hindi first,
 * then Gujarati.
 */
import type { Labels } from '.';

/**
 * Placeholders in braces have to be spelled alike in both texts, though they may stand wherever
 * the grammar wants them. With subject Maths and class 5 filled in, `app_str_task_report` reads
 * "Maths [कक्षा - 5]" in Hindi.
 */
export const labels: Labels = {
  // Dashboards
  app_str_dashboard_of: ['{name} डैशबोर्ड', '{name} ડૅશબોર્ડ'],
  app_str_teacher_dashboard: ['{name} का डैशबोर्ड', '{name}નું ડૅશબોર્ડ'],
  app_str_parent_dashboard: ['अभिभावक डैशबोर्ड', 'વાલી ડૅશબોર્ડ'],
  app_str_class: ['कक्षा', 'વર્ગ'],
  app_str_tasks: ['गृहकार्य', 'હોમવર્ક'],
  app_str_no_task_found: ['कोई गृहकार्य नहीं मिला', 'કોઈ હોમવર્ક મળ્યું નથી'],

  // Tasks
  app_str_task_list: ['गृहकार्य की सूची', 'હોમવર્કની યાદી'],
  app_str_tasks_hint: ['कक्षा का गृहकार्य यहाँ दिखेगा', 'વર્ગનું હોમવર્ક અહીં દેખાશે'],
  app_str_task_report: ['{subject} [कक्षा - {class}]', '{subject} [વર્ગ - {class}]'],
  app_str_task_teacher: ['शिक्षक - {name}', 'શિક્ષક - {name}'],
  app_str_start_date_first: ['कृपया शुरू होने की तारीख़ चुनें', 'કૃપા કરીને શરૂ થવાની તારીખ પસંદ કરો'],

  // A new task
  app_str_add_task: ['गृहकार्य जोड़ें', 'હોમવર્ક ઉમેરો'],
  app_str_task_name: ['गृहकार्य का नाम', 'હોમવર્કનું નામ'],
  app_str_enter_task_name: ['गृहकार्य का नाम लिखें', 'હોમવર્કનું નામ લખો'],
  app_str_select_class: ['कक्षा चुनें', 'વર્ગ પસંદ કરો'],
  app_str_subject: ['विषय', 'વિષય'],
  app_str_select_subject: ['विषय चुनें', 'વિષય પસંદ કરો'],
  app_str_task_name_missing: ['कृपया गृहकार्य का नाम लिखें', 'કૃપા કરીને હોમવર્કનું નામ લખો'],
  app_str_class_missing: ['कृपया कक्षा चुनें', 'કૃપા કરીને વર્ગ પસંદ કરો'],
  app_str_subject_missing: ['कृपया विषय चुनें', 'કૃપા કરીને વિષય પસંદ કરો'],
};
