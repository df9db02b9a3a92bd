import type { PaymentData } from '@/api/payments';
import type { Problem } from '@/components/fields';
import { label } from '@/core/LanguageLabels';

/** Returns a saved bound as it was typed, or "" for none, which the back end stores as "0.00". */
export const boundOf = (saved: string): string => (Number(saved) > 0 ? saved : '');

/** What is wrong with a text as a sum of money. */
export const writingProblem = (amount: string): Problem =>
  !/^\d+(\.\d{1,2})?$/.test(amount) &&
  label('app_str_amount_unreadable', 'Please enter an amount such as 250 or 250.50');

/** What is wrong with a sum that a member wants to pay. */
export function paymentProblem(amount: string, collection: PaymentData): Problem {
  if (amount === '' || amount === '0') return label('app_str_amount_required', 'Amount is required');
  const smallest = boundOf(collection.minimum_payment_amount) || '0.01';
  const largest = boundOf(collection.maximum_payment_amount) || '10000000.00';
  const fits = Number(amount) >= Number(smallest) && Number(amount) <= Number(largest);
  return (
    writingProblem(amount) ||
    (!fits && `${label('app_str_minimum_amount_invalid', 'Please enter amount between')} ${smallest} & ${largest}`)
  );
}
