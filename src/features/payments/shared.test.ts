import { expect, test } from 'vitest';
import { paymentStateOf } from './shared';

test.each([
  [1, 'paid'],
  ['2', 'failed'],
  ['4', 'pending'],
  [3, 'pending'],
  [undefined, 'pending'],
])('the code %j means %s', (code, state) => {
  expect(paymentStateOf(code)).toBe(state);
});
