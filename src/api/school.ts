import { dayFirst } from '@/core/dates';
import { part, type Read, record, rows, text, texts } from '@/core/record';
import { fixed, type Kind, keys, number } from './keys';
import { commonResponse, post, read, replyWith } from './operation';

const taskData = record({
  ...texts('id', 'class_name', 'subject_name', 'task_name', 'created_at'),
  /** The teacher who set it. */
  user: part(texts('name')),
});
export type TaskData = Read<typeof taskData>;
const taskListModel = replyWith(rows(taskData));

/** The names of all classes and subjects. */
export const classSubjectList = read(
  'classSubjectList',
  {},
  {
    reply: replyWith(part({ class: rows(text), subject: rows(text) })),
  },
);
export const createUpdateTask = post('createUpdateTask', keys('site_id class_name subject_name task_name'), {
  again: 'unclear',
  reply: commonResponse,
});
export const taskList = read(
  'taskList',
  keys('site_id user_id class_name', { subject_name: fixed('') }, 'is_filter_today page', { limit: fixed('10') }),
  { reply: taskListModel },
);

const day: Kind<string> = { write: dayFirst };
export const allTaskListDatewsie = read(
  'allTaskListDatewsie',
  keys('site_id subject_name class_name', { date_from: day, date_to: day, page: number, limit: fixed('10') }),
  { reply: taskListModel },
);
