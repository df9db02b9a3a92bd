import { CircleQuestionMark } from 'lucide-react';
import { Refused } from '@/api/ask';
import { Notice } from '@/components/Notice';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import type { Order } from './orders';
import { amountText } from './shared';

const picture = <CircleQuestionMark size={48} strokeWidth={1.4} />;

/** The back end's words in a failure; empty where it has said nothing. */
export const reasonIn = (failure: unknown): string => (failure instanceof Refused ? failure.message : '');

interface UnansweredProps {
  /** The back end's own words, if it has any. Those of the app would say "try again", and whoever has just paid pay again. */
  reason?: string;
  onRetry: () => unknown;
  /** For whoever knows that they haven't paid: the back end may never tell more. */
  onUnpaid: () => unknown;
}

/** Stands in the place of the ways to pay while nobody knows whether the member has paid. */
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

/** Stands before the ways to pay where the member may be paying on another device. */
export const MaybeUnderWay = ({ order, onRetry, onPay }: MaybeUnderWayProps) => (
  <Notice picture={picture} text={underWayText(order.transaction_amount)}>
    <CheckAgain onRetry={onRetry} />
    <PillButton onClick={() => onPay()}>{label('app_str_pay_now', 'Pay now')}</PillButton>
  </Notice>
);

const CheckAgain = ({ onRetry }: { onRetry: () => unknown }) => (
  <PillButton onClick={() => onRetry()}>{label('app_str_check_again', 'Check again')}</PillButton>
);
