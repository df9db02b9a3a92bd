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
import { TransactionReciept } from '..';
import { checkOrder, forgetOrder, isCancelled, type Order, type Purchase, register, stateOf } from '../orders';
import { amountText, transactionOf } from '../shared';
import { PaymentResult } from './PaymentResult';
import styles from './PaymentStatusScreen.module.css';

const PAUSE = 10_000;
/** So many checks come by themselves; afterwards the member asks for each. */
const CHECKS = 3;

interface PaymentStatusScreenProps {
  purchase: Purchase;
  /** Of the event or the group. */
  title: string;
  order: Order;
  /** It was begun before the member chose what to pay now. */
  isEarlier: boolean;
  onPayAnew: () => unknown;
  /** The payment has arrived, and the member sees that. */
  onPaid?: () => void;
}

/** What has become of a payment. It goes on asking while that is open. */
export function PaymentStatusScreen(props: PaymentStatusScreenProps) {
  const { purchase, title, isEarlier, onPayAnew, onPaid } = props;
  const openPage = useOpenPage();
  const onTop = useOnTop();
  const [order, setOrder] = useState(props.order);
  // Nobody waits for what they have cancelled.
  const [checks, setChecks] = useState(isCancelled(order) ? CHECKS : 0);
  const [isAsking, setAsking] = useState(false);
  const state = stateOf(order);
  const isPending = state === 'pending';
  /** The button to check stays in its place, so that nothing moves once the payment has arrived. */
  const [wasPending] = useState(isPending);
  const isWaiting = isPending && checks < CHECKS;

  async function check(): Promise<void> {
    setAsking(true);
    try {
      const checked = await checkOrder(order);
      // Whoever leaves earlier would find the event open to be paid.
      if (stateOf(checked) === 'paid') await withLoading(register(purchase, checked)).catch(() => {});
      setOrder(checked);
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
  /** What the member wants to pay now isn't paid by an earlier payment to a group, unless they came to look for that. */
  const isAnother = isForGroup && isEarlier && amountText(order.transaction_amount) !== amountText(purchase.amount);
  const isPaid = state === 'paid';
  const noteSeen = useEffectEvent(() => {
    // A group takes any number of payments: whoever hasn't seen this one yet might make it a second time.
    if (isForGroup) void forgetOrder(purchase, order);
    if (!isAnother) onPaid?.();
  });
  useEffect(() => {
    if (isPaid && onTop) noteSeen();
  }, [isPaid, onTop]);

  function openReceipt(): void {
    const transaction = transactionOf(order, username.value);
    openPage(<TransactionReciept transaction={transaction} />);
  }

  // An event's payment may not have been made at all if it still hasn't arrived after a check.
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
        {isForGroup && isEarlier && <Note>{isAnother ? earlierText(order, purchase) : sameText(purchase)}</Note>}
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
