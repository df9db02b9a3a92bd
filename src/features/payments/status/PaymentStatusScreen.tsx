import { Share2 } from 'lucide-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { Note } from '@/components/Note';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { Spinner } from '@/components/Spinner';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { act, withLoading } from '@/core/MyApp';
import { username } from '@/core/member';
import { useOnTop, useOpenPage } from '@/navigation/hooks';
import { onResume } from '@/platform/lifecycle';
import { TransactionReciept } from '..';
import { checkOrder, forgetOrder, isCancelled, type Order, type Purchase, refusalToJoin, stateOf } from '../orders';
import { amountText, paidInVainText, transactionOf } from '../shared';
import { PaymentResult } from './PaymentResult';
import styles from './PaymentStatusScreen.module.css';

const PAUSE = 10_000;
/** How often the page checks the payment by itself. After that, there is a button for it. */
const CHECKS = 3;

interface PaymentStatusScreenProps {
  purchase: Purchase;
  /** The name of the event or the group. */
  title: string;
  order: Order;
  /** Whether the payment was begun before the member opened the checkout this time. */
  isEarlier: boolean;
  /** Why the member can't join the event that they have paid for, as the back end says it; empty if they can. */
  refusal: string;
  onPayAnew: () => unknown;
  /** Called when the payment has arrived and the member sees that. */
  onPaid?: () => void;
}

/** Shows what has become of a payment, and checks a pending one a few times. */
export function PaymentStatusScreen(props: PaymentStatusScreenProps) {
  const { purchase, title, isEarlier, onPayAnew, onPaid } = props;
  const openPage = useOpenPage();
  const onTop = useOnTop();
  const [order, setOrder] = useState(props.order);
  const [refusal, setRefusal] = useState(props.refusal);
  // For a payment that the member has cancelled, there are no checks by themselves.
  const [checks, setChecks] = useState(isCancelled(order) ? CHECKS : 0);
  const [isAsking, setAsking] = useState(false);
  const state = stateOf(order);
  const isPending = state === 'pending';
  /**
   * Whether the page began with a pending payment. The place of the button to check then stays, so that nothing moves.
   */
  const [wasPending] = useState(isPending);
  const isWaiting = isPending && checks < CHECKS;

  async function check(): Promise<void> {
    setAsking(true);
    try {
      const checked = await checkOrder(order);
      // Waits for this, so that the event is joined before the member can go back to it. It would offer to pay again.
      if (stateOf(checked) === 'paid') setRefusal(await withLoading(refusalToJoin(purchase, checked)));
      setOrder(checked);
    } finally {
      setAsking(false);
      setChecks((count) => count + 1);
    }
  }
  // A failure needs no message, since another check follows.
  const checkByItself = useEffectEvent(() => void check().catch(() => {}));
  useEffect(() => {
    if (!isWaiting || !onTop || isAsking) return;
    const timer = setTimeout(checkByItself, PAUSE);
    return () => clearTimeout(timer);
  }, [isWaiting, onTop, isAsking]);
  // While the member sees this page, nothing else asks what has become of the payment.
  const checkOnReturn = useEffectEvent(() => {
    if (isPending && onTop && !isAsking) checkByItself();
  });
  useEffect(() => onResume(checkOnReturn), []);

  const isForGroup = purchase.type === 'group';
  /** Whether this is an earlier payment to a group, of another amount than the member wants to pay now. */
  const isAnother = isForGroup && isEarlier && amountText(order.transaction_amount) !== amountText(purchase.amount);
  const isPaid = state === 'paid';
  const noteSeen = useEffectEvent(() => {
    // The payment is remembered until the member has seen its end. Otherwise they might pay the group twice. If it is
    // for an event and has arrived, it stays remembered, so that a second one is noticed.
    if (isForGroup || !isPaid) void forgetOrder(purchase, order);
    if (isPaid && !isAnother) onPaid?.();
  });
  useEffect(() => {
    if (!isPending && onTop) noteSeen();
  }, [isPending, onTop]);

  function openReceipt(): void {
    const transaction = transactionOf(order, username.value);
    openPage(<TransactionReciept transaction={transaction} />);
  }

  // An earlier payment for an event may never have been made if a check still finds nothing.
  const canPayAnew =
    state === 'failed' || isCancelled(order) || (isEarlier && (isForGroup || (isPending && checks > 0)));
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
        {isForGroup && isEarlier && state !== 'failed' && (
          <Note>{isAnother ? earlierText(order, purchase) : sameText(purchase)}</Note>
        )}
        {refusal && <Note>{`${refusal} ${paidInVainText()}`}</Note>}
        {wasPending && (
          <PillButton
            className={isWaiting || !isPending ? styles.later : styles.check}
            onClick={() => act(check, { backCancels: true })}
          >
            {label('app_str_check_status', 'Check Status')}
          </PillButton>
        )}
        <PaymentResult title={title} order={order} />
        {canPayAnew && (
          <PillButton isFilled={isAnother} className={styles.next} onClick={() => onPayAnew()}>
            {isPending && !isForGroup && !isCancelled(order)
              ? label('app_str_payment_not_made', 'I haven’t paid yet')
              : `${label('app_str_pay', 'Pay')} ${purchase.amount} ₹`}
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

const earlierText = (order: Order, { amount }: Purchase): string =>
  label(
    'app_str_payment_earlier',
    'This is an earlier payment of ₹\u00a0{earlier}. The ₹\u00a0{now} that you want to pay now aren’t paid yet.',
  )
    .replace('{earlier}', amountText(order.transaction_amount))
    .replace('{now}', amountText(amount));

const sameText = ({ amount }: Purchase): string =>
  label(
    'app_str_payment_earlier_same',
    'You have made this payment of ₹\u00a0{amount} before. Pay again only if you mean another one.',
  ).replace('{amount}', amountText(amount));
