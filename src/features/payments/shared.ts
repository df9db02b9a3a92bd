import { numberOf, textOf } from '@/core/record';
import { Strings } from '@/core/Strings';

export type PaymentState = 'pending' | 'paid' | 'failed';

const STATES: Record<string, PaymentState> = { '0': 'pending', '1': 'paid', '2': 'failed', '4': 'pending' };

/**
 * What has become of a payment, by the first code that says it: the newest one comes first. A payment is
 * neither paid nor lost until the back end says so.
 */
export function paymentStateOf(...codes: unknown[]): PaymentState {
  const known = codes.map(textOf).find((code) => Object.hasOwn(STATES, code));
  return STATES[known ?? ''] ?? 'pending';
}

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
