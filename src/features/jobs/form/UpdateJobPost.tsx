import type { JobDetails } from '@/api/jobs';
import { placeholder } from '@/components/ComingSoon';

/** Closes with "updated". */
export const UpdateJobPost = placeholder<{
  job: JobDetails;
  /** The group whose list led here, for a record that doesn't name its own. */
  siteId?: string;
}>('Update Job Post', 'app_str_update_job_post');
