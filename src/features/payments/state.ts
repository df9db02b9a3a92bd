import { textOf } from '@/core/record';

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
