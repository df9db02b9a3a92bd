import { textOf } from '@/core/record';

export type PaymentState = 'pending' | 'paid' | 'failed';

const ENDS = new Map<string, PaymentState>([
  ['1', 'paid'],
  ['2', 'failed'],
]);

/** Returns what has become of a payment, from the back end's code. Any unknown code means that it is pending. */
export const paymentStateOf = (code: unknown): PaymentState => ENDS.get(textOf(code)) ?? 'pending';
