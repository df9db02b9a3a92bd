import { placeholder } from '@/components/ComingSoon';

export const JobDetailsScreenNew = placeholder<{
  jobId: string;
  siteId?: string;
  /** Who shared the link that led here. */
  referenceBy?: string;
}>('Job');

/** The jobs of one group, or of the whole app without a group. */
export const JobListing = placeholder<{ siteId: string; hasBusiness: boolean }>('Jobs');

export const CreateJobPost = placeholder<{ siteId: string; isFromProfile?: boolean }>('New job');
