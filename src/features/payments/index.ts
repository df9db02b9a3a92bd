import { lazyScreen } from '@/navigation/lazyScreen';

// Only the back end knows whether somebody has paid. `paymentStateOf` of `shared.ts` reads its codes. A payment that
// has begun stays stored on the device until the back end knows its end.

/** Shows the ways to pay, and then what has become of the payment. */
export const PaymentSelection = lazyScreen(() => import('./checkout/PaymentSelection'), 'PaymentSelection');
export const TransactionReciept = lazyScreen(() => import('./receipt/TransactionReciept'), 'TransactionReciept');
export const PremiumMember = lazyScreen(() => import('./premium/PremiumMember'), 'PremiumMember');
