import { Check } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import type { PaymentData } from '@/api/payments';
import { Fields, Form } from '@/components/Form';
import { LabelledField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { label } from '@/core/LanguageLabels';
import { plain } from '@/core/starred';
import { PaymentSelection } from '@/features/payments';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { paymentProblem } from '../amounts';
import styles from './PayGroupScreen.module.css';

export interface PayTabProps {
  groupId: string;
  groupName: string;
  collection: PaymentData;
}

interface PayGroupScreenProps extends PayTabProps {
  /** Further fields. */
  children?: ReactNode;
}

/** A payment to a group: one of the amounts on offer, or the member's own. */
export function PayGroupScreen({ groupId, groupName, collection, children }: PayGroupScreenProps) {
  const openPage = useOpenPage();
  const close = useClose();
  const [amount, setAmount] = useState('');
  const { purpose, default_payments } = collection;
  const pay = () => {
    const checkout = { type: 'group', id: groupId, amount, title: groupName, description: purpose } as const;
    // Closes after the payment: back at the amount, members would think that it is still to be paid.
    openPage(<PaymentSelection {...checkout} onPaid={() => close()} />);
  };
  return (
    <Form className={styles.form} onSubmit={pay}>
      <Fields>
        <div>
          <h2>{plain(label('app_str_purpose_collection_funds', 'Purpose of Collecting funds *'))}</h2>
          <p className={styles.purpose}>{purpose}</p>
        </div>
        {default_payments.length > 0 && (
          <div>
            <h3>{label('app_str_choose_amount', 'Choose an amount')}</h3>
            <Amounts amounts={default_payments} chosen={amount} onChoose={setAmount} />
          </div>
        )}
        <LabelledField
          labelText={label('app_str_custom_amount', 'Custom amount')}
          hint={label('app_str_enter_amount_here', 'Enter amount here')}
          value={amount}
          onChange={setAmount}
          inputMode="decimal"
          maxLength={12}
          customValidator={(typed) => paymentProblem(typed, collection)}
        />
        {children}
      </Fields>
      <div className={styles.footer}>
        <SocialButton type="submit" text={`${label('app_str_pay', 'Pay')} ${amount} ₹`} />
      </div>
    </Form>
  );
}

interface AmountsProps {
  amounts: readonly string[];
  chosen: string;
  onChoose: (amount: string) => void;
}

const Amounts = ({ amounts, chosen, onChoose }: AmountsProps) => (
  <div className={styles.amounts}>
    {amounts.map((amount) => (
      <button
        type="button"
        key={amount}
        aria-label={`₹ ${amount}`}
        aria-pressed={amount === chosen}
        onClick={() => onChoose(amount)}
      >
        {amount}
        {amount === chosen && <Check className={styles.tick} size={24} strokeWidth={3} aria-hidden="true" />}
      </button>
    ))}
  </div>
);
