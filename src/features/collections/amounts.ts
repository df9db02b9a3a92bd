import type { PaymentData } from '@/api/payments';
import type { Problem } from '@/components/fields';
import { label } from '@/core/LanguageLabels';

/** Whether a text is a sum of money: above 0, with two decimals at most. */
export const isAmount = (text: string): boolean => /^\d+(\.\d{1,2})?$/.test(text) && Number(text) > 0;

/** A saved bound as the member typed it; "0.00" is how the back end keeps that there is none. */
export const boundOf = (saved: string): string => (Number(saved) > 0 ? saved : '');

/** What is wrong with a sum that a member wants to pay. */
export function paymentProblem(amount: string, collection: PaymentData): Problem {
  if (amount === '' || amount === '0') return label('app_str_amount_required', 'Amount is required');
  const smallest = boundOf(collection.minimum_payment_amount) || '0.01';
  const largest = boundOf(collection.maximum_payment_amount) || '10000000.00';
  const fits = isAmount(amount) && Number(amount) >= Number(smallest) && Number(amount) <= Number(largest);
  return !fits && `${label('app_str_minimum_amount_invalid', 'Please enter amount between')} ${smallest} & ${largest}`;
}
