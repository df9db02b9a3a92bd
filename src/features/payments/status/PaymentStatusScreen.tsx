import { Share2 } from 'lucide-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { ask } from '@/api/ask';
import { checkPaymentStatus, type PaymentResponseModel } from '@/api/payments';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { Spinner } from '@/components/Spinner';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { act, withLoading } from '@/core/MyApp';
import { username } from '@/core/member';
import { textOf } from '@/core/record';
import { noteSettled } from '@/core/unsettledPayments';
import { useOnTop, useOpenPage } from '@/navigation/hooks';
import { TransactionReciept } from '..';
import { type Purchase, registerPayment, stateOfReport } from '../settlement';
import { paymentStateOf, transactionOf } from '../shared';
import { PaymentResult } from './PaymentResult';
import styles from './PaymentStatusScreen.module.css';

const PAUSE = 10_000;
/** So many checks come by themselves; afterwards the member asks for each. */
const CHECKS = 3;

interface PaymentStatusScreenProps {
  purchase: Purchase;
  /** Of the event or the group. */
  title: string;
  report: PaymentResponseModel;
  /**
   * For a payment from an earlier visit. A group takes any number of them; for an event it's offered once the payment
   * still hasn't arrived: perhaps nobody made it.
   */
  onPayAgain?: () => Promise<void>;
  /** The payment has arrived, and the member sees that. */
  onPaid?: () => void;
}

/** What has become of a payment. It goes on asking while that is open. */
export function PaymentStatusScreen({ purchase, title, report, onPayAgain, onPaid }: PaymentStatusScreenProps) {
  const { data } = report;
  const openPage = useOpenPage();
  const onTop = useOnTop();
  const [{ state, message, answer }, setOutcome] = useState({
    state: stateOfReport(report),
    message: textOf(report.message),
    answer: data.payment_response_text,
  });
  const [checks, setChecks] = useState(0);
  const [isAsking, setAsking] = useState(false);
  const isWaiting = state === 'pending' && checks < CHECKS;

  async function check(): Promise<void> {
    setAsking(true);
    try {
      const checked = (await ask(checkPaymentStatus, { order_id: data.order_id })).data;
      const { PaymentStatus, OrderPaymentStatusText: text } = checked;
      const next = paymentStateOf(PaymentStatus, data.status, report.status);
      // Whoever leaves earlier would find the event open to be paid.
      if (next === 'paid') {
        const registration = registerPayment(purchase, { ...data, status: PaymentStatus }, next);
        await withLoading(registration).catch(() => {});
      }
      setOutcome({ state: next, message: text || message, answer: text || answer });
    } finally {
      setAsking(false);
      setChecks((count) => count + 1);
    }
  }
  // The next check follows anyway, so a failed one isn't worth a message.
  const checkByItself = useEffectEvent(() => void check().catch(() => {}));
  useEffect(() => {
    if (!isWaiting || !onTop || isAsking) return;
    const timer = setTimeout(checkByItself, PAUSE);
    return () => clearTimeout(timer);
  }, [isWaiting, onTop, isAsking]);

  const isForGroup = purchase.type === 'group';
  const isPaid = state === 'paid';
  const noteSeen = useEffectEvent(() => {
    // A group takes any number of payments: whoever hasn't seen this one yet might make it a second time.
    if (isForGroup) void noteSettled(purchase);
    onPaid?.();
  });
  useEffect(() => {
    if (isPaid) noteSeen();
  }, [isPaid]);

  function openReceipt(): void {
    const transaction = transactionOf(data, username.value);
    openPage(<TransactionReciept transaction={transaction} />);
  }

  const isChecked = isWaiting || isAsking;
  return (
    <Screen
      title={label('app_str_payment_confirmation', 'Payment Confirmation')}
      actions={
        <span className={styles.corner}>
          {isChecked ? <Spinner size={24} /> : <img src={AssetPath.app_logo} alt="" height={32} />}
        </span>
      }
    >
      <div className={styles.page}>
        {state === 'pending' && (
          <PillButton
            className={isWaiting ? styles.later : styles.check}
            onClick={() => act(check, { mayLeave: true })}
          >
            {label('app_str_check_status', 'Check Status')}
          </PillButton>
        )}
        <PaymentResult title={title} state={state} payment={data} message={message} answer={answer} />
        {onPayAgain && (isForGroup || (state === 'pending' && checks > 0)) && (
          <PillButton className={styles.next} onClick={onPayAgain}>
            {isForGroup
              ? label('app_str_payment_another', 'Make another payment')
              : label('app_str_payment_not_made', 'I haven’t paid yet')}
          </PillButton>
        )}
        {isPaid && (
          <PillButton Icon={Share2} className={styles.next} onClick={openReceipt}>
            {label('app_str_share_payment_receipt', 'Share Payment Receipt')}
          </PillButton>
        )}
      </div>
    </Screen>
  );
}
