/*
 * Shows the tasks of one class and subject in a paged list with the Period form as its header. The
 * form keeps its own draft and hands two days to search, which either refreshes the list or sets a
 * new period. The period is part of the list's key and of its request.
 */
import { useState } from 'react';
import { ask } from '@/api/ask';
import { allTaskListDatewsie, type TaskData } from '@/api/school';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { useResultsTold } from '@/components/useResultsTold';
import { choiceText } from '@/core/choiceText';
import { dateText, orNothing } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';
import { anyDay, type Days, Period } from './Period';
import styles from './TaskReport.module.css';
import { TaskRow } from './TaskRow';

interface TaskReportProps {
  siteId: string;
  schoolClass: string;
  subject: string;
}

/** The tasks of a class in one subject, on all days or between two. */
export function TaskReport({ siteId, schoolClass, subject }: TaskReportProps) {
  // The days last searched for, not those being picked in the form. Both are empty at the start
  // and after "Clear".
  const [period, setPeriod] = useState(anyDay);
  const list = usePagedList([siteId, schoolClass, subject, period], async (page) => {
    const { data, loadMore } = await ask(allTaskListDatewsie, {
      site_id: siteId,
      class_name: schoolClass,
      subject_name: subject,
      date_from: period.from,
      date_to: period.to,
      page,
    });
    return { items: data, more: hasMore(loadMore) };
  });
  useResultsTold(period.from + period.to, list);
  // Compares the texts of the days, as equal days can come in different objects. "Clear" before
  // any search, for example, hands over two empty days that match the period, so the list is
  // refreshed.
  const search = ({ from, to }: Days) =>
    from === period.from && to === period.to ? list.refresh() : setPeriod({ from, to });
  // The replacements are functions because a plain string would have patterns such as "$&"
  // interpreted, and a subject or class name may contain a dollar sign.
  const title = label('app_str_task_report', '{subject} [Class - {class}]')
    .replace('{subject}', () => choiceText(subject))
    .replace('{class}', () => schoolClass);
  return (
    <Screen title={title}>
      <PaginationListing
        list={list}
        placeholder={<LoadTexts />}
        empty={<NoDataFound hint={label('app_str_tasks_hint', 'What the class has to do appears here')} />}
        header={<Period isNarrowed={period.from !== ''} onSearch={search} />}
      >
        {drawTask}
      </PaginationListing>
    </Screen>
  );
}

/**
 * Needs nothing from the component, so it stands outside and is the same function in every render.
 * An empty teacher name yields an empty line, which TaskRow drops.
 */
const drawTask = ({ task_name, user, created_at }: TaskData) => (
  <TaskRow
    title={task_name}
    lines={[
      user.name && label('app_str_task_teacher', 'Teacher - {name}').replace('{name}', () => user.name),
      choiceText(orNothing(Strings.dayOfTheWeek, created_at)),
    ]}
    end={<time className={styles.date}>{dateText(created_at)}</time>}
  />
);
