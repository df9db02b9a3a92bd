import { placeholder } from '@/components/ComingSoon';

/** Closes with "update" once the collection has been sent. */
export const AddGeneralDetails = placeholder<{
  groupId: string;
  isEnabled: boolean;
  showRecent: boolean;
  showTop: boolean;
}>('Payment collection');
