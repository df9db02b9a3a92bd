import { Plus } from 'lucide-react';
import { useId } from 'react';
import { FilterChip } from '@/components/FilterChip';
import { TextBorderFields } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { starred } from '@/core/starred';
import { defaultAmountProblem, MOST_DEFAULT_AMOUNTS } from './bounds';
import { FieldHeading } from './DescribedField';
import type { StepProps } from './draft';
import styles from './setup.module.css';

/** The amounts that members can choose with one tap. */
export function DefaultAmounts({ value, onChange }: StepProps) {
  const id = useId();
  const { default_payments, typed_amount } = value;
  const hasRoom = default_payments.length < MOST_DEFAULT_AMOUNTS;
  const about = label(
    'app_str_default_payment_amount_description',
    'When members will do the payment they will get these default payment amount options to pay instantly. You can add a maximum of 4 options.',
  );
  function add(): void {
    if (typed_amount === '') return;
    // The message about the last amount no longer holds.
    MyApp.hideMessage();
    const problem = defaultAmountProblem(value);
    if (problem) MyApp.showSnackBar(problem);
    else onChange({ default_payments: [...default_payments, typed_amount], typed_amount: '' });
  }
  return (
    <div>
      <FieldHeading
        id={id}
        labelText={starred(label('app_str_default_payment_amount', 'Default Payment Amount'))}
        about={hasRoom ? `${about} ${label('app_str_default_amount_plus', 'Tap + to add each amount.')}` : about}
      />
      {hasRoom && (
        <TextBorderFields
          id={id}
          hint={label('app_str_enter_amount_here', 'Enter amount here')}
          value={typed_amount}
          onChange={(amount) => onChange({ typed_amount: amount })}
          onSubmitted={add}
          inputMode="decimal"
          enterKeyHint="done"
          maxLength={12}
          customValidator={(typed) =>
            default_payments.length === 0
              ? label('app_str_atleast_one_default_amount_required', 'At least one default amount is required')
              : typed !== '' && label('app_str_default_amount_not_added', 'Add this amount with +, or empty the field')
          }
          end={
            <IconButton name={label('app_str_add', 'Add')} onClick={add}>
              <Plus size={22} />
            </IconButton>
          }
        />
      )}
      {default_payments.length > 0 && (
        <div className={styles.amounts}>
          {default_payments.map((amount) => (
            <FilterChip
              key={amount}
              value={amount}
              onRemove={() => onChange({ default_payments: default_payments.filter((one) => one !== amount) })}
            />
          ))}
        </div>
      )}
    </div>
  );
}
