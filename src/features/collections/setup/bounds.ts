import type { Problem } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import { writingProblem } from '../amounts';
import type { PaymentCollection } from './draft';

export const MOST_DEFAULT_AMOUNTS = 4;

/** Rounds to whole rupees: amounts that are the same then count as equal. */
const whole = (amount: string): number => Math.round(Number(amount));

const tooLittle = () => label('app_str_amount_cannot_zero', 'Amount cannot be less than 1');
const belowMinimum = () =>
  label(
    'app_str_amount_cannot_be_less_then_defined_minimum_amount',
    'Amount cannot be less than defined minimum amount.',
  );
const aboveMaximum = () =>
  label(
    'app_str_amount_cannot_be_less_then_defined_maximum_amount',
    'Amount cannot be greater than defined maximum amount.',
  );

export function minimumProblem(draft: PaymentCollection): Problem {
  const { minimum_payment_amount: minimum, maximum_payment_amount: maximum, default_payments } = draft;
  if (minimum === '') return null;
  if (writingProblem(minimum)) return writingProblem(minimum);
  if (whole(minimum) === 0) return tooLittle();
  if (maximum !== '' && whole(minimum) >= whole(maximum)) {
    return label('app_str_minimum_amount_cannot_be_greater', 'Minimum amount cannot be greater than maximum amount');
  }
  return default_payments.some((amount) => Number(amount) < Number(minimum)) && belowMinimum();
}

export function maximumProblem(draft: PaymentCollection): Problem {
  const { minimum_payment_amount: minimum, maximum_payment_amount: maximum, default_payments } = draft;
  if (maximum === '') return null;
  if (writingProblem(maximum)) return writingProblem(maximum);
  if (whole(maximum) <= whole(minimum)) {
    return label(
      'app_str_maximum_amount_cannot_be_less_then_minimum_amount',
      'Maximum amount cannot be less then minimum amount',
    );
  }
  return default_payments.some((amount) => Number(amount) > Number(maximum)) && aboveMaximum();
}

/** What is wrong with the default amount that is about to be added. */
export function defaultAmountProblem(draft: PaymentCollection): Problem {
  const { typed_amount: amount, default_payments } = draft;
  const { minimum_payment_amount: minimum, maximum_payment_amount: maximum } = draft;
  if (writingProblem(amount)) return writingProblem(amount);
  if (whole(amount) === 0) return tooLittle();
  if (minimum !== '' && Number(amount) < Number(minimum)) return belowMinimum();
  if (maximum !== '' && Number(amount) > Number(maximum)) return aboveMaximum();
  return (
    default_payments.some((one) => whole(one) === whole(amount)) &&
    label('app_str_already_added_this_amount', 'Already added this amount.')
  );
}
