/*
 * Declares the requests for classes, subjects and tasks.
 */
import { post } from './notation';

/**
 * In `taskList`, `subject_name` must be empty and `is_filter_today` is either empty or "today".
 */
export const protocol = [
  post('classSubjectList', 'classSubjectList'),
  post('createUpdateTask', 'createUpdateTask', 'site_id class_name subject_name task_name'),
  post('taskList', 'taskList', 'site_id user_id class_name subject_name= is_filter_today=|today page limit=10'),
  post(
    'allTaskListDatewsie',
    'allTaskListDatewsie',
    'site_id subject_name class_name date_from date_to page# limit=10',
  ),
];
