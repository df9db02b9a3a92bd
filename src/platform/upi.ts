import { isPhone } from './device';
import { onResume } from './lifecycle';
import { openOutside } from './links';
import { playedAnswer } from './played';

/** An app that pays by UPI. On phones there is one entry without a name: the system then lists the real apps. */
export interface UpiApp {
  /** Empty if the system lists the apps. */
  name: string;
}

export interface UpiRequest {
  /** The UPI address of the payee, as "name@bank". */
  payee: string;
  payeeName: string;
  reference: string;
  /** In rupees. */
  amount: string;
}

/** The UPI app's response. Values that it left out are empty. */
export interface UpiResponse {
  status: 'success' | 'failure' | 'submitted' | 'other';
  transactionId: string;
  responseCode: string;
  referenceId: string;
  approvalNo: string;
}

/** Why there is no response. After `noResponse`, the money may have been sent all the same. */
export type UpiFailure = 'noApps' | 'notInstalled' | 'cancelled' | 'noResponse' | 'invalid' | 'unknown';

export const isUpiFailure = (end: UpiResponse | UpiFailure): end is UpiFailure => typeof end === 'string';

export function installedUpiApps(): UpiApp[] {
  if (isPhone) return [{ name: '' }];
  return __DEVELOPER_PAGES__ ? [{ name: 'Sample Pay' }, { name: 'Sample Bank' }] : [];
}

const LEAST = 1;
const MOST = 100_000;

/** Whether UPI accepts the payee and the amount: it takes whole paise, between `LEAST` and `MOST` rupees. */
function isPayable({ payee, amount }: UpiRequest): boolean {
  const isAmount = /^\d+(\.\d{1,2})?$/.test(amount) && Number(amount) >= LEAST && Number(amount) <= MOST;
  return isAmount && /^[^@\s]+@[^@\s]+$/.test(payee);
}

/** Opens one of the apps to pay, and waits until the member is back from it. */
export async function payByUpi(app: UpiApp, request: UpiRequest): Promise<UpiResponse | UpiFailure> {
  if (!isPayable(request)) return 'invalid';
  const { payee: pa, payeeName: pn, reference: tn } = request;
  const link = { pa, pn, tn, am: Number(request.amount).toFixed(2), cu: 'INR' };
  if (!isPhone) {
    const answer = playedAnswer<UpiResponse | UpiFailure>('upi', { ...link, app: app.name });
    return answer.then(
      (told) => told ?? 'cancelled',
      () => 'noApps',
    );
  }
  // Listens before the app opens: an iPhone may report the return before it reports the opening.
  const back = comingBack();
  try {
    // Some UPI apps would show a "+" instead of a blank.
    const opened = await openOutside(`upi://pay?${new URLSearchParams(link)}`.replaceAll('+', '%20'));
    if (!opened) return 'noApps';
  } catch {
    return 'unknown';
  }
  await back;
  return 'noResponse';
}

/** Waits until the member is back in this app. Other apps hide it; the system's list of apps only takes its focus. */
function comingBack(): Promise<void> {
  return new Promise((resolve) => {
    const finish = () => {
      stopWaiting();
      removeEventListener('focus', finish);
      resolve();
    };
    const stopWaiting = onResume(finish);
    addEventListener('focus', finish);
  });
}
