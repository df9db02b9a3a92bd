import { placeholder } from '@/components/ComingSoon';

export const PaymentSelection = placeholder<{
  type: string;
  id: string;
  amount: string;
  title: string;
  description: string;
}>('Payment');
export const PremiumMember = placeholder('Premium membership');
export const TransactionReciept = placeholder<{ transaction: object }>('Receipt');
