/*
 * Shows the village's jobs as a paged list, whose rows can have the whole list loaded again.
 */
import { useCallback } from 'react';
import { ask } from '@/api/ask';
import { type JobRow, jobList } from '@/api/jobs';
import { inVillage } from '@/api/village';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { label } from '@/core/LanguageLabels';
import { JobItem, LoadJobs } from '@/features/jobs/shared';
import { useVillageList } from './useVillageList';

export function VillageJobPage() {
  const jobs = useVillageList(
    async (page) => (await ask(inVillage(jobList), { title: '', site_id: '', page, isMyVillage: 1 })).data,
  );
  // Taken out of the list object so that the row drawer depends on this function alone. A row
  // calls it after a change, which is how a deleted job leaves the list.
  const { reload } = jobs;
  const draw = useCallback((job: JobRow) => <JobItem job={job} siteId="" onChange={reload} />, [reload]);
  const hint = label('app_str_village_jobs_hint', 'Jobs in your village appear here');
  return (
    <PaginationListing list={jobs} placeholder={<LoadJobs />} empty={<NoDataFound hint={hint} />}>
      {draw}
    </PaginationListing>
  );
}
