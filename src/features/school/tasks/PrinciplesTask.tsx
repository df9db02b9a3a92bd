/*
 * Loads the tasks of a class page by page and draws each with ListOfTask, from where a tap leads
 * on to the report for the task's subject.
 */
import { useCallback } from 'react';
import { ask } from '@/api/ask';
import { type TaskData, taskList } from '@/api/school';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { ListOfTask } from './ListOfTask';

/** All tasks of one class, newest first. */
export function PrinciplesTask({ siteId, schoolClass }: { siteId: string; schoolClass: string }) {
  // The key names both props that the request depends on. Another prop used in the request would
  // have to join it.
  const list = usePagedList([siteId, schoolClass], async (page) => {
    const { data, loadMore } = await ask(taskList, {
      site_id: siteId,
      user_id: '',
      class_name: schoolClass,
      is_filter_today: '',
      page,
    });
    return { items: data, more: hasMore(loadMore) };
  });
  // Stays the same function while siteId does, so a new render alone doesn't hand
  // PaginationListing a different way to draw its rows.
  const draw = useCallback((task: TaskData) => <ListOfTask siteId={siteId} task={task} />, [siteId]);
  return (
    <Screen title={label('app_str_task_list', 'Task List')}>
      <PaginationListing
        list={list}
        placeholder={<LoadTexts />}
        empty={<NoDataFound hint={label('app_str_tasks_hint', 'What the class has to do appears here')} />}
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}
