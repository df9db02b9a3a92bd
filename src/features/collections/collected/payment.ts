import type { PayTransData } from '@/api/payments';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';

/** The codes of payments about which the gateway may know more by now. */
const UNSETTLED = ['0', '4'];
export const isUnsettled = ({ status }: PayTransData): boolean => UNSETTLED.includes(status);
export const isPaid = ({ status }: PayTransData): boolean => status === '1';

export const statusText = ({ status_message }: PayTransData): string =>
  status_message || label('app_str_payment_pending', 'Pending');

/** The day of a payment; nothing where the back end gives none. */
export function dayOf({ created_at }: PayTransData): string {
  const day = created_at.slice(0, 10);
  return /^\d{4}-\d\d-\d\d$/.test(day) ? Strings.getUserSideDate(day) : '';
}

/** Day and time as they were written, wherever the member is. */
export const momentOf = (payment: PayTransData): string =>
  `${dayOf(payment)} ${payment.created_at.slice(11, 19)}`.trim();
