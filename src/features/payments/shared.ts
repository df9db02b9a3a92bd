import { numberOf } from '@/core/record';
import { Strings } from '@/core/Strings';

export { finishPayment } from './settlement';
export { type PaymentState, paymentStateOf } from './state';

/** What a receipt shows. */
export interface Transaction {
  /** As members read it. */
  pay_date: string;
  order_id: string;
  amount: string;
  pay_method: string;
  /** Who paid. */
  name: string;
}

/** "2024-01-05T10:20:30" as "05-Jan-2024"; nothing for what is no date. */
export function paymentDate(created: string): string {
  try {
    return Strings.getUserSideDate(created);
  } catch {
    return '';
  }
}

/** "100" as "100.00"; nothing for what is no number. */
export function amountText(amount: string): string {
  const rupees = numberOf(amount, Number.NaN);
  return Number.isNaN(rupees) ? '' : rupees.toFixed(2);
}
