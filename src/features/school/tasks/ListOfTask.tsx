import type { TaskData } from '@/api/school';
import { choiceText } from '@/core/choiceText';
import { useOpenPage } from '@/navigation/hooks';
import { TaskReport } from './TaskReport';
import { TaskRow } from './TaskRow';

/** A task of a class. A tap leads to all tasks of that class in the subject. */
export function ListOfTask({ siteId, task }: { siteId: string; task: TaskData }) {
  const openPage = useOpenPage();
  const { class_name, subject_name, task_name } = task;
  const openReport = () => openPage(<TaskReport siteId={siteId} schoolClass={class_name} subject={subject_name} />);
  return <TaskRow title={choiceText(subject_name)} lines={[task_name]} onClick={openReport} />;
}
