import { label } from '@/core/LanguageLabels';
import { withLoading } from '@/core/MyApp';
import {
  isUpiFailure,
  payByUpi,
  type UpiApp,
  type UpiFailure,
  type UpiRequest,
  type UpiResponse,
} from '@/platform/upi';

/** Reads the payment from an order's UPI link. */
export function upiRequestOf(link: string, amount: string): UpiRequest {
  const query = new URLSearchParams(link.slice(link.indexOf('?') + 1));
  const told = (name: string) => query.get(name) ?? '';
  return { payee: told('pa'), payeeName: told('pn'), reference: told('tn'), amount };
}

/** Opens the app to pay in, and waits for its answer. "noResponse" if the member stops waiting: they may have paid. */
export const payInApp = (app: UpiApp, request: UpiRequest): Promise<UpiResponse | UpiFailure> =>
  withLoading(payByUpi(app, request), { backCancels: true }).catch(() => 'noResponse' as const);

/** After these failures, it is certain that no money has left. */
const UNPAID: UpiFailure[] = ['noApps', 'notInstalled', 'cancelled', 'invalid'];

/** Whether money may have left, so that the back end has to be asked. */
export const mayHavePaid = (end: UpiResponse | UpiFailure): boolean =>
  isUpiFailure(end) ? !UNPAID.includes(end) : end.status !== 'failure';

export function upiFailureText(end: UpiResponse | UpiFailure): string {
  switch (end) {
    case 'noApps':
      return label('app_str_not_found_upi_app', 'No apps found to handle transaction.');
    case 'notInstalled':
      return label('app_str_upi_not_installed', 'Requested app not installed on device');
    case 'cancelled':
      return label('app_str_upi_cancelled', 'You cancelled the transaction');
    case 'invalid':
      return label('app_str_upi_invalid', 'Requested app cannot handle the transaction');
    default:
      return label('app_str_payment_transaction_failed', 'Payment transaction failed');
  }
}
