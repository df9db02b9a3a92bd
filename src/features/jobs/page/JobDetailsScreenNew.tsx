import { ask } from '@/api/ask';
import { jobDetails } from '@/api/jobs';
import { LoadedPage } from '@/components/LoadedPage';
import { ExtendedViewShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { JobPage, type OpenedJob } from './JobPage';

/** The page of a job, from a list, a link or a notification. */
export function JobDetailsScreenNew({ jobId, ...opened }: OpenedJob & { jobId: string }) {
  const page = useLoad(jobId, async () => (await ask(jobDetails, { job_vacancy_id: jobId })).data);
  if (page.data) return <JobPage {...opened} page={page} job={page.data} />;
  return (
    <Screen title={label('app_str_job_details', 'Job Details')}>
      <LoadedPage mayBeGone page={page} placeholder={<ExtendedViewShimmer />} />
    </Screen>
  );
}
