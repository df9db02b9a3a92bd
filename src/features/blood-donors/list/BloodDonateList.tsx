import { placeholder } from '@/components/ComingSoon';

/** `groupId` is "" for the donors of the whole club. */
export const BloodDonateList = placeholder<{
  isFromDeepLink: boolean;
  isFromGroup: boolean;
  openBloodGroupUpdate: boolean;
  groupId: string;
}>('Blood donors');
