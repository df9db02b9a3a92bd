import type { Labels } from '.';

export const labels: Labels = {
  // Dashboards
  app_str_dashboard_of: ['{name} dashboard', '{name} डैशबोर्ड'],
  app_str_teacher_dashboard: ["{name}'s dashboard", '{name} का डैशबोर्ड'],
  app_str_parent_dashboard: ['Parent dashboard', 'अभिभावक डैशबोर्ड'],
  app_str_class: ['Class', 'कक्षा'],
  app_str_tasks: ['Tasks', 'गृहकार्य'],
  app_str_no_task_found: ['No task found', 'कोई गृहकार्य नहीं मिला'],

  // Tasks
  app_str_task_list: ['Task List', 'गृहकार्य की सूची'],
  app_str_tasks_hint: ['What the class has to do appears here', 'कक्षा का गृहकार्य यहाँ दिखेगा'],
  app_str_task_report: ['{subject} [Class - {class}]', '{subject} [कक्षा - {class}]'],
  app_str_task_teacher: ['Teacher - {name}', 'शिक्षक - {name}'],
  app_str_start_date_first: ['Please select start date', 'कृपया शुरू होने की तारीख़ चुनें'],

  // A new task
  app_str_add_task: ['Add task', 'गृहकार्य जोड़ें'],
  app_str_task_name: ['Task name', 'गृहकार्य का नाम'],
  app_str_enter_task_name: ['Enter task name', 'गृहकार्य का नाम लिखें'],
  app_str_select_class: ['Select class', 'कक्षा चुनें'],
  app_str_subject: ['Subject', 'विषय'],
  app_str_select_subject: ['Select subject', 'विषय चुनें'],
  app_str_task_name_missing: ['Please enter task name', 'कृपया गृहकार्य का नाम लिखें'],
  app_str_class_missing: ['Please select class name', 'कृपया कक्षा चुनें'],
  app_str_subject_missing: ['Please select subject name', 'कृपया विषय चुनें'],
};
