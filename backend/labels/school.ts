import type { Labels } from '.';

export const labels: Labels = {
  // Dashboards
  app_str_dashboard_of: ['{name} डैशबोर्ड', ''],
  app_str_teacher_dashboard: ['{name} का डैशबोर्ड', ''],
  app_str_parent_dashboard: ['अभिभावक डैशबोर्ड', ''],
  app_str_class: ['कक्षा', ''],
  app_str_tasks: ['गृहकार्य', ''],
  app_str_no_task_found: ['कोई गृहकार्य नहीं मिला', ''],

  // Tasks
  app_str_task_list: ['गृहकार्य की सूची', ''],
  app_str_tasks_hint: ['कक्षा का गृहकार्य यहाँ दिखेगा', ''],
  app_str_task_report: ['{subject} [कक्षा - {class}]', ''],
  app_str_task_teacher: ['शिक्षक - {name}', ''],
  app_str_start_date_first: ['कृपया शुरू होने की तारीख़ चुनें', ''],

  // A new task
  app_str_add_task: ['गृहकार्य जोड़ें', ''],
  app_str_task_name: ['गृहकार्य का नाम', ''],
  app_str_enter_task_name: ['गृहकार्य का नाम लिखें', ''],
  app_str_select_class: ['कक्षा चुनें', ''],
  app_str_subject: ['विषय', ''],
  app_str_select_subject: ['विषय चुनें', ''],
  app_str_task_name_missing: ['कृपया गृहकार्य का नाम लिखें', ''],
  app_str_class_missing: ['कृपया कक्षा चुनें', ''],
  app_str_subject_missing: ['कृपया विषय चुनें', ''],
};
