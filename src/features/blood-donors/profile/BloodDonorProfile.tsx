import { placeholder } from '@/components/ComingSoon';

/** What a list of donors shows already; `phone` begins with the dialling code. */
export interface ShownDonor {
  phone: string;
  bloodGroup: string;
  name: string;
  profileUrl: string;
}

/** Without `donor`, as from a link, the page loads the profile of `donorId`. */
export const BloodDonorProfile = placeholder<{ donorId: string; isDeepLink: boolean; donor?: ShownDonor }>(
  'Blood donor',
);
