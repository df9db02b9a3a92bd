import { useState } from 'react';
import { Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { withLoading } from '@/core/MyApp';
import { useClose } from '@/navigation/hooks';
import { isUpiFailure, type UpiApp, type UpiFailure, type UpiRequest, type UpiResponse } from '@/platform/upi';
import { AmountRow } from '../AmountRow';
import { mayHavePaid, payInApp, upiFailureText } from './request';
import { UpiApps } from './UpiApps';
import styles from './UpiPayment.module.css';

interface UpiPaymentProps {
  request: UpiRequest;
  /** Whether the member still has to pay. Asked before an app opens; if not, the page closes. */
  isStillToPay: () => Promise<boolean>;
  /** Called with true before an app opens in which the member may pay, and with false if they surely haven't. */
  onTry: (mayHavePaid: boolean) => Promise<void>;
}

/** The page to pay in a UPI app. Closes once the member may have paid. After a failure, they can try another app. */
export function UpiPayment({ request, isStillToPay, onTry }: UpiPaymentProps) {
  const close = useClose();
  const [failure, setFailure] = useState<UpiResponse | UpiFailure | null>(null);

  async function pay(app: UpiApp): Promise<void> {
    setFailure(null);
    if (!(await withLoading(isStillToPay()))) return close();
    await onTry(true);
    const end = await payInApp(app, request);
    if (mayHavePaid(end)) return close();
    await onTry(false);
    setFailure(end);
  }
  return (
    <Screen title="UPI">
      <div className={styles.page}>
        <AmountRow name={request.payeeName} amount={`₹ ${request.amount}`} />
        <UpiApps onChoose={pay} />
        {failure && (
          <section role="alert" className={styles.failure}>
            <h2>{upiFailureText(failure)}</h2>
            {!isUpiFailure(failure) && <Response {...failure} />}
          </section>
        )}
      </div>
    </Screen>
  );
}

/** The details that the member's bank asks for if a payment has failed. */
function Response({ transactionId, responseCode, referenceId, status, approvalNo }: UpiResponse) {
  const rows = [
    [label('app_str_upi_transaction_id', 'Transaction Id'), transactionId],
    [label('app_str_upi_response_code', 'Response Code'), responseCode],
    [label('app_str_upi_reference_id', 'Reference Id'), referenceId],
    [label('app_str_upi_status', 'Status'), status.toUpperCase()],
    [label('app_str_upi_approval_no', 'Approval No'), approvalNo],
  ];
  return (
    <dl>
      {rows.map(([name, value]) => (
        <div key={name}>
          <dt>{name}: </dt>
          <dd>{value || 'N/A'}</dd>
        </div>
      ))}
    </dl>
  );
}
