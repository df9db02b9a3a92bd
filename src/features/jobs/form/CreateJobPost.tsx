import { placeholder } from '@/components/ComingSoon';

/** Closes with "created". */
export const CreateJobPost = placeholder<{ siteId: string }>('Create Job Post', 'app_str_create_job_post');
