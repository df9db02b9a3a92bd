import type { JobDetails } from '@/api/jobs';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useClose } from '@/navigation/hooks';
import { JobForm } from './JobForm';
import { draftOf } from './jobDraft';

interface UpdateJobPostProps {
  job: JobDetails;
  /** The group whose list led here, for a record that doesn't name its own. */
  siteId?: string;
}

/** The form for changes to a job. Closes with "updated". */
export function UpdateJobPost({ job, siteId = '' }: UpdateJobPostProps) {
  const close = useClose<'updated'>();
  return (
    <JobForm
      title={label('app_str_update_job_post', 'Update Job Post')}
      submitText={label('app_str_update_now', 'Update Now')}
      start={draftOf(job, siteId)}
      onSaved={() => {
        MyApp.showSuccess(label('app_str_job_updated_successfully', 'Job post updated successfully'));
        close('updated');
      }}
    />
  );
}
