import { placeholder } from '@/components/ComingSoon';

export const JobDetailsScreenNew = placeholder<{
  jobId: string;
  /** The group whose list led here. */
  siteId?: string;
  /** Who shared the link that led here. */
  referenceBy?: string;
}>('Job Details', 'app_str_job_details');
