import { expect, test } from 'vitest';
import { defaultAmountProblem, maximumProblem, minimumProblem } from './bounds';
import type { PaymentCollection } from './draft';

const draft = (minimum: string, maximum: string, typed = '', amounts: string[] = []) =>
  ({
    minimum_payment_amount: minimum,
    maximum_payment_amount: maximum,
    typed_amount: typed,
    default_payments: amounts,
  }) as PaymentCollection;

const TOO_LITTLE = 'Amount cannot be less than 1';
const MINIMUM_HIGH = 'Minimum amount cannot be greater than maximum amount';
const MAXIMUM_LOW = 'Maximum amount cannot be less then minimum amount';
const BELOW = 'Amount cannot be less than defined minimum amount.';
const ABOVE = 'Amount cannot be greater than defined maximum amount.';
const UNREADABLE = 'Please enter an amount such as 250 or 250.50';

test.each([
  ['', '', '', ''],
  ['100', '100', MINIMUM_HIGH, MAXIMUM_LOW],
  ['', '0', '', MAXIMUM_LOW],
  ['', '1', '', ''],
  ['0.4', '', TOO_LITTLE, ''],
  ['0.5', '', '', ''],
  ['1.2.3', '-5', UNREADABLE, UNREADABLE],
])('bounds "%s" and "%s"', (minimum, maximum, ofMinimum, ofMaximum) => {
  expect(minimumProblem(draft(minimum, maximum)) || '').toBe(ofMinimum);
  expect(maximumProblem(draft(minimum, maximum)) || '').toBe(ofMaximum);
});

test('no bound can be drawn inside the amounts on offer', () => {
  expect(minimumProblem(draft('150', '', '', ['100']))).toBe(BELOW);
  expect(maximumProblem(draft('', '50', '', ['100']))).toBe(ABOVE);
});

test.each([
  ['99.6', BELOW],
  ['100', ''],
  ['500', ''],
  ['500.01', ABOVE],
  ['250', 'Already added this amount.'],
  ['100.555', UNREADABLE],
])('the default amount %s', (typed, problem) => {
  expect(defaultAmountProblem(draft('100', '500', typed, ['250.20'])) || '').toBe(problem);
});
