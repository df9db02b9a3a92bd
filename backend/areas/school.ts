/*
 * Lists the tasks that teachers set for the classes of a group and adds new ones. Requests about
 * tasks go through forMembers, which lets only members of the group reach the answer. Both lists
 * share taskPage, which filters by group, class, subject and teacher and leaves the question of
 * the day to the function it is given. Days are compared as texts with the year first.
 */
import { type Handlers, ok, page, type Received, type Reply, refuse, said } from '../call';
import { type Group, isAmong } from '../data/groups';
import { membersSeed, portrait } from '../data/members';
import { classes, schoolSeed, subjects, type Task } from '../data/school';
import { same, text } from '../values';
import { onGroup } from './groups';

/**
 * The task keeps the id of its teacher even if that member is no longer found. In that case user
 * is null.
 */
function taskRecord({ store, origin }: Received, task: Task) {
  const teacher = store.of(membersSeed).byId(task.teacher);
  return {
    id: task.id,
    site_id: task.group,
    user_id: task.teacher,
    class_name: task.class,
    subject_name: task.subject,
    task_name: task.name,
    created_at: task.created,
    updated_at: task.created,
    user: teacher && { id: teacher.id, name: teacher.name, profile_url: portrait(origin, teacher) },
  };
}

/**
 * The group comes from onGroup, and membership is checked before the answer runs, so the handlers
 * built on this needn't check it again. This also covers adding tasks.
 */
const forMembers = (answer: (group: Group, received: Received) => Reply) =>
  onGroup((group, received) =>
    isAmong(group.members, received.member!) ? answer(group, received) : refuse('Only members see the tasks.'),
  );

/** Returns a handler for one page of the group's tasks. An empty text in the request matches every task. */
const taskPage = (isWanted: (task: Task, values: Received['values']) => boolean) =>
  forMembers((group, received) => {
    const { store, values } = received;
    // Both sides are compared as texts, so "7" from the request matches the teacher's id 7.
    const fits = (wanted: unknown, value: unknown) => text(wanted) === '' || text(wanted) === text(value);
    const found = store
      .of(schoolSeed)
      .tasks.filter(
        (task) =>
          task.group === group.id &&
          fits(values.class_name, task.class) &&
          fits(values.subject_name, task.subject) &&
          fits(values.user_id, task.teacher) &&
          isWanted(task, values),
      );
    const { items, ...counts } = page(found, values.page);
    return ok(
      items.map((task) => taskRecord(received, task)),
      counts,
    );
  });

/**
 * The first ten characters of a time are its day: "2025-03-05T09:30:00Z" gives "2025-03-05". As
 * toISOString writes UTC, today's tasks are those of the UTC day. In a range both ends count, and
 * an empty start or end leaves that side open.
 */
const dayOf = (time: string) => time.slice(0, 10);
/** Turns "05-03-2025" into "2025-03-05". */
const dayIn = (date: unknown) => text(date).split('-').reverse().join('-');

export const handlers: Handlers = {
  classSubjectList: () => ok({ class: classes, subject: subjects }),

  taskList: taskPage(
    ({ created }, { is_filter_today }) =>
      is_filter_today !== 'today' || dayOf(created) === dayOf(new Date().toISOString()),
  ),
  allTaskListDatewsie: taskPage(
    ({ created }, { date_from, date_to }) =>
      dayOf(created) >= dayIn(date_from) && (date_to === '' || dayOf(created) <= dayIn(date_to)),
  ),

  createUpdateTask: forMembers((group, { store, member, values }) => {
    const told = { class: text(values.class_name), subject: text(values.subject_name), name: text(values.task_name) };
    const { tasks, add } = store.of(schoolSeed);
    // A task is a duplicate only if group, class, subject and name all agree. The same name may
    // appear again in another class or subject.
    const isThere = tasks.some(
      (task) =>
        task.group === group.id &&
        task.class === told.class &&
        task.subject === told.subject &&
        same(task.name, told.name),
    );
    if (isThere) return refuse('This class has that task already.');
    // The teacher is the member who is signed in. A user_id in the request has no effect here.
    add({ ...told, group: group.id, teacher: member!.id });
    return said('The task has been added.');
  }),
};
