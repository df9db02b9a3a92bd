import { placeholder } from '@/components/ComingSoon';

export const PaymentCollectionScreen = placeholder<{ isCreator: boolean; groupId: string }>('Collected payments');
