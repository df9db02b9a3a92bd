import { CircleQuestionMark } from 'lucide-react';
import { Refused } from '@/api/ask';
import { Notice } from '@/components/Notice';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import type { Order } from './orders';
import { amountText } from './shared';

const picture = <CircleQuestionMark size={48} strokeWidth={1.4} />;

/** Returns what the back end says about a failure; empty if it says nothing. */
export const reasonIn = (failure: unknown): string => (failure instanceof Refused ? failure.message : '');

interface UnansweredProps {
  /**
   * The back end's words on the failure, if it has any. The app's own would be "try again", and members would pay
   * twice.
   */
  reason?: string;
  onRetry: () => unknown;
  /** Called when the member says that they haven't paid. The back end may never know more. */
  onUnpaid: () => unknown;
}

/** Shown in place of the ways to pay while nobody knows whether the member has paid. */
export const Unanswered = ({ reason, onRetry, onUnpaid }: UnansweredProps) => (
  <Notice
    picture={picture}
    text={label(
      'app_str_payment_unanswered',
      'We don’t know yet whether your payment has arrived. Please don’t pay again before you know.',
    )}
    hint={reason}
  >
    <CheckAgain onRetry={onRetry} />
    <PillButton onClick={() => onUnpaid()}>{label('app_str_payment_not_made', 'I haven’t paid yet')}</PillButton>
  </Notice>
);

export const underWayText = (amount: string): string =>
  label('app_str_payment_maybe_under_way', 'Another payment, of ₹\u00a0{amount}, may be under way.').replace(
    '{amount}',
    amountText(amount),
  );

interface MaybeUnderWayProps {
  order: Order;
  onRetry: () => unknown;
  onPay: () => unknown;
}

/** Shown before the ways to pay if the member may be paying on another device. */
export const MaybeUnderWay = ({ order, onRetry, onPay }: MaybeUnderWayProps) => (
  <Notice picture={picture} text={underWayText(order.transaction_amount)}>
    <CheckAgain onRetry={onRetry} />
    <PillButton onClick={() => onPay()}>{label('app_str_pay_now', 'Pay now')}</PillButton>
  </Notice>
);

const CheckAgain = ({ onRetry }: { onRetry: () => unknown }) => (
  <PillButton onClick={() => onRetry()}>{label('app_str_check_again', 'Check again')}</PillButton>
);
