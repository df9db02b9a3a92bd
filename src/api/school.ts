import { part, type Read, record, rows, text, texts } from '@/core/record';
import { fixed, type Kind, keys, number } from './keys';
import { commonResponse, post, replyWith } from './operation';

const taskData = record({
  ...texts('id', 'class_name', 'subject_name', 'task_name', 'created_at'),
  /** The teacher who set it. */
  user: part(texts('name')),
});
export type TaskData = Read<typeof taskData>;
const taskListModel = replyWith(rows(taskData));

/** The names of all classes and subjects. */
export const classSubjectList = post(
  'classSubjectList',
  {},
  {
    reply: replyWith(part({ class: rows(text), subject: rows(text) })),
  },
);
export const createUpdateTask = post('createUpdateTask', keys('site_id class_name subject_name task_name'), {
  reply: commonResponse,
});
export const taskList = post(
  'taskList',
  keys('site_id user_id class_name', { subject_name: fixed('') }, 'is_filter_today page', { limit: fixed('10') }),
  { reply: taskListModel },
);

/** "2025-03-05" goes out as "05-03-2025". */
const dayFirst: Kind<string> = { write: (date: string) => date.split('-').reverse().join('-') };
export const allTaskListDatewsie = post(
  'allTaskListDatewsie',
  keys('site_id subject_name class_name', { date_from: dayFirst, date_to: dayFirst, page: number, limit: fixed('10') }),
  { reply: taskListModel },
);
