/*
 * Shows one page of the tasks that the signed-in teacher has set today in this group. `page` is
 * the number on display and `today` holds its tasks; `turnTo` changes both, and only when the
 * wanted tasks have arrived. New tasks are made on a page of their own, whose result decides
 * whether the list is loaded again.
 */
import { Plus } from 'lucide-react';
import { useRef, useState } from 'react';
import { ask } from '@/api/ask';
import type { Site } from '@/api/groups';
import { taskList } from '@/api/school';
import { PillButton } from '@/components/PillButton';
import { useLoad } from '@/components/useLoad';
import { hasMore } from '@/components/usePagedList';
import { TurnButtons } from '@/components/video/TurnButtons';
import { AssetPath } from '@/core/AssetPath';
import { choiceText } from '@/core/choiceText';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { Strings } from '@/core/Strings';
import { useOpenPage } from '@/navigation/hooks';
import { CreateTaskSchool } from '../tasks/CreateTaskSchool';
import { TaskRow } from '../tasks/TaskRow';
import { Dashboard } from './Dashboard';
import styles from './Dashboard.module.css';
import { TodaysTasks } from './TodaysTasks';

/** The tasks that a teacher has set today, page by page, with a button to set more. */
export function Teacherdashboard({ group }: { group: Site }) {
  const openPage = useOpenPage();
  const [page, setPage] = useState(1);
  const head = useRef<HTMLElement>(null);
  // The tasks are narrowed down by teacher and day, while the empty class name leaves the class
  // open. Pages count from 1.
  const load = async (wanted: number) => {
    const { data, loadMore } = await ask(taskList, {
      site_id: group.id,
      user_id: globals.userID,
      class_name: '',
      is_filter_today: 'today',
      page: String(wanted),
    });
    return { tasks: data, more: hasMore(loadMore) };
  };
  // The key is the group alone, so turning a page doesn't start a second load beside the one in
  // `turnTo`. As the loader reads `page`, a renewal on page 2 asks for page 2 again.
  const today = useLoad(group.id, () => load(page));

  async function turnTo(wanted: number): Promise<void> {
    const found = await fetchOrTell(() => load(wanted));
    // After a failure, the number and the tasks of the old page stay together on display.
    if (!found) return;
    setPage(wanted);
    today.setData(found);
    // The buttons that turn pages stand below the tasks, but reading starts at the first task.
    head.current?.scrollIntoView({ block: 'nearest' });
  }
  const addTask = () =>
    openPage(<CreateTaskSchool siteId={group.id} />, {
      // Without the result 'new', the list stays as it is.
      callback: (result?: 'new') => {
        if (result === 'new') void today.renew();
      },
    });

  // How many pages there are isn't known, just whether another follows, so the pager is told of
  // one page beyond the current one at most. On page 2 with more to come it gets index 1 of 3; if
  // page 2 is the last, index 1 of 2. The pager counts from 0, hence the one taken off and added
  // again.
  return (
    <Dashboard
      title={label('app_str_teacher_dashboard', "{name}'s dashboard").replace('{name}', () =>
        choiceText(Strings.getFirstLatterCap(group.designation_name)),
      )}
      picture={AssetPath.image_school}
      heading={label('app_str_tasks', 'Tasks')}
      action={
        <PillButton Icon={Plus} className={styles.add} onClick={addTask}>
          {label('app_str_add_new', 'Add new')}
        </PillButton>
      }
      headRef={head}
      page={today}
    >
      {({ tasks, more }) => (
        <>
          <TodaysTasks tasks={tasks}>
            {({ class_name, subject_name, task_name }) => (
              <TaskRow
                title={`${label('app_str_class', 'Class')} ${class_name} - ${choiceText(subject_name)}`}
                lines={[task_name]}
              />
            )}
          </TodaysTasks>
          <TurnButtons
            className={styles.pager}
            index={page - 1}
            count={more ? page + 1 : page}
            onTurn={(index) => turnTo(index + 1)}
          >
            {page}
          </TurnButtons>
        </>
      )}
    </Dashboard>
  );
}
