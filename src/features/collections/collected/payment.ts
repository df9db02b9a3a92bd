import type { PayTransData } from '@/api/payments';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { paymentStateOf } from '@/features/payments/shared';

/** The codes of pending payments: the gateway may know more about them by now. */
const PENDING = ['0', '4'];
export const canBeChecked = ({ status }: PayTransData): boolean => PENDING.includes(status);
export const isPaid = ({ status }: PayTransData): boolean => status === '1';

export const statusText = ({ status, status_message }: PayTransData): string =>
  choiceText(status_message) ||
  {
    paid: label('app_str_payment_paid', 'Paid'),
    pending: label('app_str_payment_pending', 'Pending'),
    failed: label('app_str_payment_failed', 'Failed'),
  }[paymentStateOf(status)];
