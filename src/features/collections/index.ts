import { placeholder } from '@/components/ComingSoon';

export const AddGeneralDetails = placeholder<{
  groupId: string;
  isEnabled: boolean;
  showRecent: boolean;
  showTop: boolean;
}>('Payment collection');
export const PaymentCollectionScreen = placeholder<{ isCreator: boolean; groupId: string }>('Collected payments');
export const RecurringPayScreen = placeholder<{ groupId: string; groupName: string }>('Pay');
