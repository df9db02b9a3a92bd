import { placeholder } from '@/components/ComingSoon';

export const PaymentSelection = placeholder<{
  /** What the `id` names. */
  type: 'event' | 'group';
  id: string;
  amount: string;
  title: string;
  description: string;
}>('Payment', 'app_str_payment');
