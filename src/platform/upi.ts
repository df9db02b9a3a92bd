import { isPhone } from './device';
import { onResume } from './lifecycle';
import { openOutside } from './links';
import { playedAnswer } from './played';

/** An app that pays by UPI. A phone lists none of them: its one entry lets the system offer what is there. */
export interface UpiApp {
  /** Nothing where the system offers the apps. */
  name: string;
}

export interface UpiRequest {
  /** The UPI address of who gets the money, with one "@". */
  payee: string;
  payeeName: string;
  reference: string;
  /** In rupees. */
  amount: string;
}

/** What the app said; a part that it left out is empty. */
export interface UpiResponse {
  status: 'success' | 'failure' | 'submitted' | 'other';
  transactionId: string;
  responseCode: string;
  referenceId: string;
  approvalNo: string;
}

/** Why there is no response. After `noResponse` the money may have left all the same. */
export type UpiFailure = 'noApps' | 'notInstalled' | 'cancelled' | 'noResponse' | 'invalid' | 'unknown';

export const isUpiFailure = (end: UpiResponse | UpiFailure): end is UpiFailure => typeof end === 'string';

export function installedUpiApps(): UpiApp[] {
  if (isPhone) return [{ name: '' }];
  return __DEVELOPER_PAGES__ ? [{ name: 'Sample Pay' }, { name: 'Sample Bank' }] : [];
}

const LEAST = 1;
const MOST = 100_000;

/** UPI takes whole paise, and neither less nor more than this. */
function isPayable({ payee, amount }: UpiRequest): boolean {
  const isAmount = /^\d+(\.\d{1,2})?$/.test(amount) && Number(amount) >= LEAST && Number(amount) <= MOST;
  return isAmount && /^[^@\s]+@[^@\s]+$/.test(payee);
}

/** Pays in one of the apps, and settles once the member is back from it. */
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
  // An iPhone may tell that the member has left before it says that the app has opened.
  const back = comingBack();
  try {
    // Some of the apps show a "+" for a blank as it stands.
    const opened = await openOutside(`upi://pay?${new URLSearchParams(link)}`.replaceAll('+', '%20'));
    if (!opened) return 'noApps';
  } catch {
    return 'unknown';
  }
  await back;
  return 'noResponse';
}

/** An app that covers this one hides it; the system's list of apps only takes its focus. */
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
