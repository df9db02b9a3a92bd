import { CircleQuestionMark } from 'lucide-react';
import { Notice } from '@/components/Notice';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';

interface UnansweredProps {
  onRetry: () => Promise<void>;
  /** For whoever knows that they haven't paid. */
  onUnpaid?: () => Promise<void>;
}

/** All that is on offer while nobody knows whether the member has paid. */
export const Unanswered = ({ onRetry, onUnpaid }: UnansweredProps) => (
  <Notice
    picture={<CircleQuestionMark size={48} strokeWidth={1.4} />}
    text={label(
      'app_str_payment_unanswered',
      'We don’t know yet whether your payment has arrived. Please don’t pay again before you know.',
    )}
  >
    <PillButton onClick={() => onRetry()}>{label('app_str_check_again', 'Check again')}</PillButton>
    {onUnpaid && (
      <PillButton onClick={() => onUnpaid()}>{label('app_str_payment_not_made', 'I haven’t paid yet')}</PillButton>
    )}
  </Notice>
);
