import { ChevronRight } from 'lucide-react';
import type { PayTransData } from '@/api/payments';
import { ListCard } from '@/components/ListCard';
import { RowButton } from '@/components/RowButton';
import { dateText } from '@/core/dates';
import { label } from '@/core/LanguageLabels';
import { memberName } from '@/core/memberName';
import { TransactionReciept } from '@/features/payments';
import { amountText, transactionOf } from '@/features/payments/shared';
import { useOpenPage } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import styles from './PaymentCard.module.css';
import { PaymentDetails } from './PaymentDetails';
import { isPaid, statusText } from './payment';

interface PaymentCardProps {
  payment: PayTransData;
  onChange: (payment: PayTransData) => void;
}

/** One payment. A tap anywhere opens its details. Whoever has paid finds the receipt, too. */
export function PaymentCard({ payment, onChange }: PaymentCardProps) {
  const openPage = useOpenPage();
  const { OderKeyId, payment_method, user } = payment;
  const openReceipt = () => {
    const transaction = transactionOf(payment, memberName(user.name));
    openPage(<TransactionReciept transaction={transaction} />);
  };
  return (
    <ListCard className={styles.card!}>
      <header>
        <p>
          {label('app_str_order_key_id', 'Order Key ID')} : <strong>{OderKeyId}</strong>
        </p>
        {isPaid(payment) && (
          <button type="button" className={styles.receipt} onClick={openReceipt}>
            {label('app_str_view_receipt', 'View Receipt')}
          </button>
        )}
      </header>
      <dl>
        <dt>{label('app_str_order_amount', 'Order Amount')} :</dt>
        <dd>{amountText(payment.transaction_amount) || '0.00'}</dd>
        <dt>{label('app_str_payment_type', 'Payment Type')} :</dt>
        <dd>{payment_method}</dd>
        <dt>{label('app_str_payment_date_time', 'Date & Time')} :</dt>
        <dd>{dateText(payment.created_at)}</dd>
      </dl>
      <footer>
        <span className={styles.status} data-status={payment.status}>
          {statusText(payment)}
        </span>
        <RowButton
          className={styles.details}
          aria-label={`${label('app_str_details', 'Details')}: ${OderKeyId}`}
          onClick={() => showSheet(<PaymentDetails payment={payment} onChange={onChange} />)}
        >
          {label('app_str_details', 'Details')}
          <ChevronRight size={18} aria-hidden="true" />
        </RowButton>
      </footer>
    </ListCard>
  );
}
