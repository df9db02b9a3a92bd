import { dayFirst } from '@/core/dates';
import { globals } from '@/core/globals';
import { type Read, record, recordOrEmpty, rows, text, texts } from '@/core/record';
import { byNewId } from './again';
import { ask } from './ask';
import { fixed, type Kind, keys, number } from './keys';
import { commonResponse, post, read, replyWith } from './operation';

const taskData = record({
  ...texts('id', 'class_name', 'subject_name', 'task_name', 'created_at'),
  /** The teacher who set the task. */
  user: recordOrEmpty(texts('name')),
});
export type TaskData = Read<typeof taskData>;
const taskListModel = replyWith(rows(taskData));

/** The names of all classes and subjects. */
export const classSubjectList = read(
  'classSubjectList',
  {},
  {
    reply: replyWith(recordOrEmpty({ class: rows(text), subject: rows(text) })),
  },
);
export const createUpdateTask = post('createUpdateTask', keys('site_id class_name subject_name task_name'), {
  about: ['site_id'],
  again: ({ site_id, class_name, subject_name, task_name }) =>
    byNewId(async () => {
      const wanted = { user_id: globals.userID, class_name, is_filter_today: 'today', page: '1' };
      const { data } = await ask(taskList, { site_id, ...wanted });
      return data.filter((one) => one.subject_name === subject_name && one.task_name === task_name).map(({ id }) => id);
    }),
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
