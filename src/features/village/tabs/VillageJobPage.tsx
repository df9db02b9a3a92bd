import { useCallback } from 'react';
import { ask } from '@/api/ask';
import { type JobRow, jobList } from '@/api/jobs';
import { inVillage } from '@/api/village';
import { PaginationListing } from '@/components/PaginationListing';
import { JobItem } from '@/features/jobs/shared';
import { useVillageList } from './useVillageList';

export function VillageJobPage() {
  const jobs = useVillageList(
    async (page) => (await ask(inVillage(jobList), { title: '', site_id: '', page, isMyVillage: 1 })).data,
  );
  const { reload } = jobs;
  const draw = useCallback((job: JobRow) => <JobItem job={job} siteId="" onChange={reload} />, [reload]);
  return <PaginationListing list={jobs}>{draw}</PaginationListing>;
}
