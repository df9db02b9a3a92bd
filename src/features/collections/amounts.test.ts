/*
 * Checks which amounts `paymentProblem` accepts between a collection's bounds.
 */
import { expect, test } from 'vitest';
import type { PaymentData } from '@/api/payments';
import { paymentProblem } from './amounts';

const collection = (minimum: string, maximum: string) =>
  ({ minimum_payment_amount: minimum, maximum_payment_amount: maximum }) as PaymentData;

test.each([
  ['50.00', '500.00', ['50', '50.01', '500'], ['0', '49.99', '500.01', '50.555']],
  ['0.00', '0.00', ['0.01', '10000000'], ['', '0', '10000001']],
])('between %s and %s', (minimum, maximum, taken, refused) => {
  const isTaken = (amount: string) => !paymentProblem(amount, collection(minimum, maximum));
  expect([...taken, ...refused].filter(isTaken)).toEqual(taken);
});
