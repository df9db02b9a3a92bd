import { Plus, Search } from 'lucide-react';
import { Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { CustomTopButton } from '@/features/dashboard/shared';
import { useOpenPage } from '@/navigation/hooks';
import { showPage } from '@/navigation/RouteGenerator';
import { CreateJobPost } from '..';
import styles from './JobListing.module.css';
import { JobRows, useJobs } from './JobRows';
import { SearchResultJobsList } from './SearchResultJobsList';
import { UserAppliedJobsListing } from './UserAppliedJobsListing';

interface JobListingProps {
  /** Empty for the jobs of the whole app. */
  siteId: string;
  /** Whether the member has a business. Those who have one post jobs, the others apply for them. */
  hasBusiness: boolean;
}

export function JobListing({ siteId, hasBusiness }: JobListingProps) {
  const openPage = useOpenPage();
  const jobs = useJobs(siteId);
  const search = () =>
    openPage(<SearchResultJobsList siteId={siteId} />, {
      // Jobs can be edited and deleted there, too.
      callback: jobs.reload,
    });
  const post = () =>
    showPage<'created'>(<CreateJobPost siteId={siteId} />, {
      callback: (result) => result && jobs.refresh(),
    });
  const actions = (
    <>
      {hasBusiness && <CustomTopButton Icon={Plus} name={label('app_str_new_job', 'New job')} onClick={post} />}
      <CustomTopButton Icon={Search} name={label('app_str_home_tab_search', 'Search')} onClick={search} />
      {!hasBusiness && (
        <button
          type="button"
          className={styles.applied}
          onClick={() => openPage(<UserAppliedJobsListing siteId={siteId} />)}
        >
          {label('app_str_applied', 'Applied')}
        </button>
      )}
    </>
  );
  return (
    <Screen title={label('app_str_job_list', 'Job List')} actions={actions}>
      <JobRows jobs={jobs} siteId={siteId} hint={label('app_str_jobs_hint', 'Jobs that members post appear here')} />
    </Screen>
  );
}
