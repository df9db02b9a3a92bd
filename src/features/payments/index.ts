import { door } from '@/navigation/door';

export const PaymentSelection = door(() => import('./checkout/PaymentSelection'), 'PaymentSelection');
export const TransactionReciept = door(() => import('./receipt/TransactionReciept'), 'TransactionReciept');
export const PremiumMember = door(() => import('./premium/PremiumMember'), 'PremiumMember');
