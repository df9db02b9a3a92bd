import { expect, test } from 'vitest';
import { paymentStateOf } from './shared';

test.each([
  [[1], 'paid'],
  [['2'], 'failed'],
  [['4', 1], 'pending'],
  [[undefined, '', 2, 1], 'failed'],
  [[3, null, 'true'], 'pending'],
  [['toString', 1], 'paid'],
  [[], 'pending'],
])('the codes %j mean %s', (codes, state) => {
  expect(paymentStateOf(...codes)).toBe(state);
});
