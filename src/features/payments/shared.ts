import { dateText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { numberOf } from '@/core/record';

export { extraPayments, failedPaymentText, joinPaidEvents, registerIfPaid } from './orders';
export { type PaymentState, paymentStateOf } from './state';

/** The texts of a receipt. */
export interface Transaction {
  /** The date as members read it. */
  pay_date: string;
  order_id: string;
  amount: string;
  pay_method: string;
  /** The name of the member who has paid. */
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

/**
 * Returns the time of a payment as "05-Jan-2024 10:20:30", whatever the member's time zone; empty if the day isn't
 * known.
 */
export function paymentMoment({ created_at }: { created_at: string }): string {
  const day = dateText(created_at);
  return day && `${day} ${created_at.slice(11, 19)}`.trim();
}

/** For members who have paid for an event that has no place for them. */
export const paidInVainText = (): string =>
  label(
    'app_str_event_paid_in_vain',
    'You have paid for this event, but haven’t joined it. Please ask the organisers.',
  );

/** Returns "100" as "100.00"; empty if it is no number. */
export function amountText(amount: string): string {
  const rupees = numberOf(amount, Number.NaN);
  return Number.isNaN(rupees) ? '' : rupees.toFixed(2);
}
