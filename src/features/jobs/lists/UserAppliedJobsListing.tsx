/*
 * Lists the jobs that a member has applied for, page by page, as cards that open the job. What
 * each request brings goes through the paged list into the listing, which gives the items to the
 * draw function. The site id takes part twice: it narrows the request, and it goes on to the page
 * that a card opens.
 */
import { useCallback } from 'react';
import { ask } from '@/api/ask';
import { type JobInfo, jobApplyList } from '@/api/jobs';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { hasMoreUnlessZero } from '@/core/hasMoreUnlessZero';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { JobDetailsScreenNew } from '..';
import { JobCard, LoadJobs } from './JobCard';

/** The jobs that the member has applied for, in a group or with an empty id in the whole app. */
export function UserAppliedJobsListing({ siteId }: { siteId: string }) {
  const stack = useStack();
  const jobs = usePagedList(siteId, async (page) => {
    const { data, loadMore } = await ask(jobApplyList, { page, site_id: siteId });
    // The listing works with a yes or no, so the reply's own sign for further pages is turned into
    // one here.
    return { items: data, more: hasMoreUnlessZero(loadMore) };
  });
  // Stays the same function between renders until the stack or the site changes.
  const draw = useCallback(
    ({ job_vacancy, job_vacancy_id, user }: JobInfo) => (
      <JobCard
        job={job_vacancy}
        poster={user.name}
        onOpen={() =>
          RouteGenerator.newPageWithouName(stack, <JobDetailsScreenNew jobId={job_vacancy_id} siteId={siteId} />)
        }
      />
    ),
    [stack, siteId],
  );
  return (
    <Screen title={label('app_str_my_job_list', 'My Applied Jobs')}>
      <PaginationListing
        list={jobs}
        placeholder={<LoadJobs isShort />}
        empty={<NoDataFound hint={label('app_str_applied_jobs_hint', 'Jobs that you apply for appear here')} />}
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}
