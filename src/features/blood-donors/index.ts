import { placeholder } from '@/components/ComingSoon';

export const BloodDonorProfile = placeholder<{ donorId: string; isDeepLink: boolean }>('Blood donor');

export const BloodDonateList = placeholder<{
  isFromDeepLink: boolean;
  isFromGroup: boolean;
  openBloodGroupUpdate: boolean;
  groupId: string;
}>('Blood donors');
