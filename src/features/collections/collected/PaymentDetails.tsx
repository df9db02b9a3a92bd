import { RotateCw } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import { checkPaymentStatus, type PayTransData } from '@/api/payments';
import { PillButton } from '@/components/PillButton';
import { Sheet } from '@/components/sheets';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { memberName } from '@/core/memberName';
import { paymentMoment } from '@/features/payments/shared';
import styles from './PaymentDetails.module.css';
import { canBeChecked } from './payment';

interface PaymentDetailsProps {
  payment: PayTransData;
  /** Called with the payment as the gateway knows it by now. */
  onChange: (payment: PayTransData) => void;
}

export function PaymentDetails({ payment: opened, onChange }: PaymentDetailsProps) {
  const [payment, setPayment] = useState(opened);
  const { user, status } = payment;
  const title = label('app_str_payment_details_of', 'Payment Details of');

  async function check(): Promise<void> {
    const reply = await fetchOrTell(() => ask(checkPaymentStatus, { order_id: payment.order_id }));
    if (!reply) return;
    const { PaymentStatus, OrderPaymentStatusText } = reply.data;
    const told = OrderPaymentStatusText && {
      status_message: OrderPaymentStatusText,
      payment_response_text: OrderPaymentStatusText,
    };
    const changed = { ...payment, ...told, status: PaymentStatus || status };
    setPayment(changed);
    onChange(changed);
  }

  const moment = paymentMoment(payment);
  const lines = [
    [label('app_str_unique_request_id', 'Unique Request Id'), payment.payment_order_uniqid_id],
    [label('app_str_order_amount', 'Order Amount'), payment.transaction_amount],
    [label('app_str_payment_order_id', 'Order Id'), payment.order_id],
    [
      label('app_str_order_status_text', 'Order Status Text'),
      <span key="status" className={styles.status} data-status={status}>
        {choiceText(payment.status_message)}
      </span>,
    ],
    [label('app_str_request_date_time', 'Request DateTime'), moment],
    [label('app_str_payment_transaction_id', 'Payment Transaction Id'), payment.payment_transaction_id],
    [label('app_str_payment_response_text', 'Payment Response Text'), choiceText(payment.payment_response_text)],
    [label('app_str_payment_method', 'Payment Method'), payment.payment_method],
    [label('app_str_payment_account', 'Payment Account'), payment.payment_account],
    [label('app_str_payer_first_name', 'First Name'), user.name],
    [label('app_str_payer_email', 'Email'), user.email],
    [label('app_str_payer_mobile_number', 'Mobile Number'), user.phone],
    [label('app_str_paid_date_time', 'Payment DateTime'), moment],
    [label('app_str_updated_date_time', 'Updated DateTime'), moment],
  ] as const;
  return (
    <Sheet label={title}>
      <div className={styles.head}>
        <h2>
          {title} <em>{memberName(user.name)}</em>
        </h2>
        {canBeChecked(payment) && (
          <PillButton Icon={RotateCw} onClick={check}>
            {label('app_str_check_payment_status', 'Check status')}
          </PillButton>
        )}
      </div>
      <dl className={styles.lines}>
        {lines.map(([name, value]) => (
          <div key={name}>
            <dt>{name} :</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
    </Sheet>
  );
}
