/*
 * Loads one job by its id and passes it to the page that draws it. Until then, or after a refusal,
 * a cover page with grey bars takes its place.
 */
import { ask } from '@/api/ask';
import { jobDetails } from '@/api/jobs';
import { LoadCoverPage } from '@/components/placeholders/LoadCoverPage';
import { isRefused, useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { JobPage, type OpenedJob } from './JobPage';
import { LoadJob } from './LoadJob';

/** The page of a job, from a list, a link or a notification. */
export function JobDetailsScreenNew({ jobId, ...opened }: OpenedJob & { jobId: string }) {
  const page = useLoad(jobId, async () => (await ask(jobDetails, { job_vacancy_id: jobId })).data);
  // A refusal counts for more than data: a job that was loaded earlier is no longer shown.
  if (page.data && !isRefused(page)) return <JobPage {...opened} page={page} job={page.data} />;
  const name = label('app_str_job_details', 'Job Details');
  return (
    <LoadCoverPage page={page} height={200} name={name} title={name}>
      <LoadJob />
    </LoadCoverPage>
  );
}
