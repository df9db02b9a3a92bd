import type { ReactNode } from 'react';
import { Portrait } from '@/components/Portrait';
import { AssetPath } from '@/core/AssetPath';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { profileImage, username } from '@/core/member';
import { useObservable } from '@/core/observable';
import { isCancelled, type Order, stateOf } from '../orders';
import { amountText, type PaymentState, paymentMoment } from '../shared';
import styles from './PaymentResult.module.css';

interface PaymentResultProps {
  /** The event or the group that was paid for. */
  title: string;
  order: Order;
}

/** What has become of a payment, with its details. */
export function PaymentResult({ title, order }: PaymentResultProps) {
  const state = stateOf(order);
  const { picture, heading, description, badge } = looks[isCancelled(order) ? 'cancelled' : state]();
  const name = useObservable(username);
  const portrait = useObservable(profileImage);
  const amount = amountText(order.transaction_amount);
  return (
    <section className={`${styles.result} ${styles[state]}`}>
      <img src={picture} alt="" width={100} />
      {/* Screen readers begin with this heading, and read it again if a check changes it. */}
      <h2 aria-live="polite" tabIndex={-1} data-autofocus>
        {heading || choiceText(order.message)}
      </h2>
      <p className={styles.description}>{description}</p>
      <Line name={label('app_str_payment_for', 'Payment for')}>{title}</Line>
      <Line name={label('app_str_transaction_num', 'Transaction Number')}>
        <span className={styles.number}>{order.transaction_id}</span>
      </Line>
      <Line name={label('app_str_payment_date_time', 'Date & Time')}>{paymentMoment(order)}</Line>
      <Line name={label('app_str_payment_method', 'Payment Method')}>{order.payment_method}</Line>
      <div className={styles.payer}>
        <Portrait src={portrait} />
        <p>
          <strong>{name}</strong>
          {order.payment_account}
        </p>
        <p className={styles.badges}>
          <span>{heading ? badge : choiceText(order.payment_response_text) || badge}</span>
          {amount && <span>{amount}</span>}
        </p>
      </div>
    </section>
  );
}

type Look = Record<'picture' | 'heading' | 'description' | 'badge', string>;
const looks: Record<PaymentState | 'cancelled', () => Look> = {
  pending: () => ({
    picture: AssetPath.payment_pending,
    heading: '',
    description: label(
      'app_str_payment_desc_pending',
      'Your payment is under processing\nDetails of transaction are included below',
    ),
    badge: label('app_str_payment_pending', 'Pending'),
  }),
  cancelled: () => ({
    picture: AssetPath.paument_fail,
    heading: label('app_str_payment_cancelled', 'Payment cancelled'),
    description: label('app_str_payment_desc_cancelled', 'No money has arrived.'),
    badge: label('app_str_payment_not_paid', 'Not paid'),
  }),
  failed: () => ({
    picture: AssetPath.paument_fail,
    heading: '',
    description: label(
      'app_str_payment_desc_failed',
      'Your payment is failed\nDetails of transaction are included below',
    ),
    badge: '',
  }),
  paid: () => ({
    picture: AssetPath.payment_success,
    heading: label('app_str_payment_successful', 'Payment Successful'),
    description: label(
      'app_str_payment_desc',
      'Your payment has been processed\nDetails of transaction are included below',
    ),
    badge: label('app_str_payment_paid', 'Paid'),
  }),
};

/** A detail of the payment. Left out if it isn't known. */
const Line = ({ name, children }: { name: string; children: ReactNode }) =>
  children && (
    <p className={styles.line}>
      {name} : {children}
    </p>
  );
