import { dateText } from '@/core/dates';
import { numberOf } from '@/core/record';

export { extraPayments, registerIfPaid } from './orders';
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

interface Paid {
  created_at: string;
  order_id: string;
  transaction_amount: string;
  payment_method: string;
}

export const transactionOf = (payment: Paid, name: string): Transaction => ({
  pay_date: dateText(payment.created_at),
  order_id: payment.order_id,
  amount: payment.transaction_amount,
  pay_method: payment.payment_method,
  name,
});

/** "05-Jan-2024 10:20:30", as it was written, wherever the member is; nothing where the day isn't known. */
export function paymentMoment({ created_at }: { created_at: string }): string {
  const day = dateText(created_at);
  return day && `${day} ${created_at.slice(11, 19)}`.trim();
}

/** "100" as "100.00"; nothing for what is no number. */
export function amountText(amount: string): string {
  const rupees = numberOf(amount, Number.NaN);
  return Number.isNaN(rupees) ? '' : rupees.toFixed(2);
}
