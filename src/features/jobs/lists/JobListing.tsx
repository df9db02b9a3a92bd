import { placeholder } from '@/components/ComingSoon';

/** The jobs of one group, or of the whole app without a group. */
export const JobListing = placeholder<{ siteId: string; hasBusiness: boolean }>('Job List', 'app_str_job_list');
