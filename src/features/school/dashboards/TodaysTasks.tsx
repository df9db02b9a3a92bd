/*
 * Draws tasks as a list and leaves the content of each row to the caller's function, so that
 * parents and teachers can see different rows. `Parts` hands over the tasks to draw as `shown`.
 */
import type { ReactNode } from 'react';
import type { TaskData } from '@/api/school';
import { Parts } from '@/components/Parts';
import { label } from '@/core/LanguageLabels';
import styles from './Dashboard.module.css';

interface TodaysTasksProps {
  tasks: readonly TaskData[];
  /**
   * Returns the content of one row; the list item around it and its key are made here.
   */
  children: (task: TaskData) => ReactNode;
}

/** The tasks of a day, or a word that there are none. */
export function TodaysTasks({ tasks, children: draw }: TodaysTasksProps) {
  if (tasks.length === 0) return <p className={styles.none}>{label('app_str_no_task_found', 'No task found')}</p>;
  return (
    <Parts items={tasks}>
      {(shown) => (
        <ul className={styles.tasks}>
          {shown.map((task) => (
            <li key={task.id}>{draw(task)}</li>
          ))}
        </ul>
      )}
    </Parts>
  );
}
