import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useClose } from '@/navigation/hooks';
import { JobForm } from './JobForm';
import { newJob } from './jobDraft';

/** A job of a group; with an empty id it is the whole club's. Closes with "created". */
export function CreateJobPost({ siteId }: { siteId: string }) {
  const close = useClose<'created'>();
  return (
    <JobForm
      title={label('app_str_create_job_post', 'Create Job Post')}
      submitText={label('app_str_submit', 'Submit')}
      start={newJob(siteId)}
      onSaved={() => {
        MyApp.showSuccess(label('app_str_job_created_successfully', 'Job post created successfully'));
        close('created');
      }}
    />
  );
}
