import { useCallback } from 'react';
import { ask } from '@/api/ask';
import { type JobRow, jobList } from '@/api/jobs';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { hasMore, type PagedList, usePagedList } from '@/components/usePagedList';
import { hasMoreUnlessZero } from '@/core/hasMoreUnlessZero';
import { LoadJobs } from './JobCard';
import { JobItem } from './JobItem';

/**
 * Loads the jobs of a group or, with an empty id, of the whole app. With a `title`, only jobs with these words in
 * theirs.
 */
export const useJobs = (site_id: string, title = ''): PagedList<JobRow> =>
  usePagedList({ site_id, title }, async (page) => {
    const { data, loadMore, total } = await ask(jobList, { title, page, site_id, isMyVillage: '' });
    return { items: data, total, more: title === '' ? hasMoreUnlessZero(loadMore) : hasMore(loadMore) };
  });

interface JobRowsProps {
  jobs: PagedList<JobRow>;
  siteId: string;
  /** Says what will stand here, or how to find more. */
  hint: string;
}

export function JobRows({ jobs, siteId, hint }: JobRowsProps) {
  const { reload } = jobs;
  const draw = useCallback((job: JobRow) => <JobItem job={job} siteId={siteId} onChange={reload} />, [siteId, reload]);
  return (
    <PaginationListing list={jobs} placeholder={<LoadJobs />} empty={<NoDataFound hint={hint} />}>
      {draw}
    </PaginationListing>
  );
}
