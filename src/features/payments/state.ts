import { textOf } from '@/core/record';

export type PaymentState = 'pending' | 'paid' | 'failed';

const ENDS = new Map<string, PaymentState>([
  ['1', 'paid'],
  ['2', 'failed'],
]);

/** What has become of a payment, by its code. It is neither paid nor lost until the back end says so. */
export const paymentStateOf = (code: unknown): PaymentState => ENDS.get(textOf(code)) ?? 'pending';
