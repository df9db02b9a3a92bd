import { fixed, keys, number } from './keys';
import { post } from './operation';

export const classSubjectList = post('classSubjectList');
export const createUpdateTask = post('createUpdateTask', keys('site_id class_name subject_name task_name'));
export const taskList = post(
  'taskList',
  keys('site_id user_id class_name', { subject_name: fixed('') }, 'is_filter_today page', { limit: fixed('10') }),
);
/** Its dates are written day-month-year. */
export const allTaskListDatewsie = post(
  'allTaskListDatewsie',
  keys('site_id subject_name class_name date_from date_to', { page: number, limit: fixed('10') }),
);
