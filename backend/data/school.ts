import { hoursAgo } from './age';

export const classes = ['1A', '2A', '3A', '4A', '5A', '5B'];
export const subjects = ['Mathematics', 'English', 'Science', 'Art'];

/** A task that a teacher has set for a class. */
export interface Task {
  id: number;
  group: number;
  /** Null if the teacher has left the club. */
  teacher: number | null;
  class: string;
  subject: string;
  name: string;
  created: string;
}

const RIVER_SCHOOL = 7;
const ASHA = 1;

/** Today's tasks, newest first. Half of them are for class 5A. */
const TODAY = `
5A | Mathematics | Times tables up to 12
5A | English | A letter to your grandparents
5A | Science | Bring three kinds of leaves
5A | Art | Draw the river
5A | Mathematics | Page 41, sums 1 to 8
5A | English | Learn the poem by heart
5B | Mathematics | Page 38, sums 1 to 5
5B | Art | Bring old newspapers
4A | Science | Watch the moon tonight
4A | English | Ten words with "ough"
2A | Mathematics | Count the stairs at home
1A | Art | Colour the kite
`;

const today = TODAY.trim()
  .split('\n')
  .map((line): Omit<Task, 'id'> => {
    const [name = '', subject = '', task = ''] = line.split(' | ');
    return { group: RIVER_SCHOOL, teacher: ASHA, class: name, subject, name: task, created: hoursAgo(0) };
  });

/** A task for each day before today. The teacher of the first one has left the club. */
const older = Array.from(
  { length: 30 },
  (_, index): Omit<Task, 'id'> => ({
    group: RIVER_SCHOOL,
    teacher: index === 29 ? null : ASHA,
    class: '5A',
    subject: 'Mathematics',
    name: `Page ${40 - index}, all sums`,
    created: hoursAgo(24 * (index + 1)),
  }),
);

export function schoolSeed() {
  const sketches = [...today, ...older];
  const tasks = sketches.map((task, index): Task => ({ id: sketches.length - index, ...task }));
  return {
    /** Newest first. */
    tasks,
    add: (told: Omit<Task, 'id' | 'created'>) =>
      tasks.unshift({ ...told, id: tasks.length + 1, created: new Date().toISOString() }),
  };
}
