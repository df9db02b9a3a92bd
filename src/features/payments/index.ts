import { lazyScreen } from '@/navigation/lazyScreen';

// Only the back end knows whether somebody has paid: `paymentStateOf` of `shared.ts` reads its codes, and a begun
// payment stays noted until it has said so.

/** Takes the money, and shows what came of it. */
export const PaymentSelection = lazyScreen(() => import('./checkout/PaymentSelection'), 'PaymentSelection');
export const TransactionReciept = lazyScreen(() => import('./receipt/TransactionReciept'), 'TransactionReciept');
export const PremiumMember = lazyScreen(() => import('./premium/PremiumMember'), 'PremiumMember');
