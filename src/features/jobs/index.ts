import { placeholder } from '@/components/ComingSoon';

export const JobDetailsScreenNew = placeholder<{
  jobId: string | number;
  title?: string;
  isOwnJob?: boolean;
  userId: string;
}>('Job');

/** The jobs of one group, or of the whole app without a group. */
export const JobListing = placeholder<{ siteId: string; hasBusiness: boolean }>('Jobs');

export const CreateJobPost = placeholder<{ siteId: string; isFromProfile?: boolean }>('New job');
