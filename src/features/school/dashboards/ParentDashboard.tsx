import { ask } from '@/api/ask';
import type { Site } from '@/api/groups';
import { taskList } from '@/api/school';
import { PillButton } from '@/components/PillButton';
import { useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { ListOfTask } from '../tasks/ListOfTask';
import { PrinciplesTask } from '../tasks/PrinciplesTask';
import { Dashboard } from './Dashboard';
import styles from './Dashboard.module.css';
import { TodaysTasks } from './TodaysTasks';

/** The most tasks of the day that are shown. The class's page has all. */
const MOST = 5;

/** What the child of a parent has to do today. */
export function ParentDashboard({ group: { id, class_name } }: { group: Site }) {
  const openPage = useOpenPage();
  const today = useLoad([id, class_name], async () => {
    // For an empty class, the back end would return the tasks of all classes.
    if (class_name === '') return [];
    const wanted = { site_id: id, user_id: '', class_name, is_filter_today: 'today', page: '1' };
    return (await ask(taskList, wanted)).data;
  });
  const openAll = () => openPage(<PrinciplesTask siteId={id} schoolClass={class_name} />);
  return (
    <Dashboard
      title={label('app_str_parent_dashboard', 'Parent dashboard')}
      picture={AssetPath.parents_image}
      heading={label('app_str_tasks', 'Tasks')}
      page={today}
    >
      {(tasks) => (
        <>
          <TodaysTasks tasks={tasks.slice(0, MOST)}>{(task) => <ListOfTask siteId={id} task={task} />}</TodaysTasks>
          {tasks.length > MOST && (
            <PillButton className={styles.all} onClick={openAll}>
              {label('app_str_view_all', 'View all')}
            </PillButton>
          )}
        </>
      )}
    </Dashboard>
  );
}
