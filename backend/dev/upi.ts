/*
 * Shows a payment page and ends the payment in the way chosen there. A GET lists `ENDS` as buttons
 * of one form. That form has no action, so its POST goes to the same address and the query still
 * carries the order and `state`. The POST settles the order if the end has an outcome, then
 * returns a page that broadcasts the answer.
 */
import { type Outcome, paymentsSeed } from '../data/payments';
import { languageOf } from '../language';
import { escaped, html } from '../markup';
import type { Store } from '../store';
import { type OwnText, textIn } from '../texts';

/**
 * `outcome` is what the store records, while `status` or `failure` is what the app hears. They are
 * apart because they may differ: `silent` is paid, yet the app gets `noResponse`.
 */
interface End {
  text: OwnText;
  outcome?: Outcome;
  /** What the app is told: the status of a response, or why there is none. */
  status?: 'success' | 'submitted' | 'failure';
  failure?: 'noResponse' | 'notInstalled' | 'cancelled';
}

const ENDS: Record<string, End> = {
  success: { text: 'Success', outcome: 'paid', status: 'success' },
  submitted: { text: 'Submitted', outcome: 'submitted', status: 'submitted' },
  failure: { text: 'Failure', outcome: 'declined', status: 'failure' },
  silent: { text: 'Paid, but no response', outcome: 'paid', failure: 'noResponse' },
  missing: { text: 'The app is missing', failure: 'notInstalled' },
  cancelled: { text: 'Cancel', failure: 'cancelled' },
};

/**
 * A failure is a bare string, anything else an object. For order `A1`, `submitted` shares the code
 * `U30` with `failure`, but has the transaction id `UPIA1`, where `failure` has none.
 */
function answerOf({ status, failure }: End, order: string) {
  if (failure) return failure;
  const responseCode = status === 'success' ? '00' : 'U30';
  const isPaid = status !== 'failure';
  return { status, responseCode, referenceId: order, transactionId: isPaid ? `UPI${order}` : '', approvalNo: '' };
}

/** Plays a UPI app. The app opens this page in a window of its own, and gets the result of the payment. */
export async function upi(request: Request, store: Store): Promise<Response> {
  const { searchParams } = new URL(request.url);
  const told = (name: string) => escaped(searchParams.get(name) ?? '');
  const order = searchParams.get('tn') ?? '';
  const lang = languageOf(request);
  if (request.method === 'POST') {
    const chosen = String((await request.formData()).get('end'));
    const end = Object.hasOwn(ENDS, chosen) ? ENDS[chosen] : undefined;
    if (!end) return new Response(null, { status: 400 });
    if (end.outcome) store.of(paymentsSeed).settle(order, end.outcome, 'UPI');
    const message = { kind: 'upi', state: searchParams.get('state'), answer: answerOf(end, order) };
    return html(
      `<title>${told('app')}</title><p>${textIn(lang, 'You can close this window.')}</p>
      <script>new BroadcastChannel('developer').postMessage(${JSON.stringify(message).replaceAll('<', '\\u003c')});</script>`,
      lang,
    );
  }
  const buttons = Object.entries(ENDS).map(
    ([name, { text }]) => `<p><button name="end" value="${name}">${textIn(lang, text)}</button></p>`,
  );
  return html(
    `<title>${told('app')}</title>
    <h1>₹ ${told('am')}</h1>
    <p>${textIn(lang, `to ${told('pn')} (${told('pa')})`)}</p>
    <p>${textIn(lang, 'This page stands in for a UPI app. Choose how the payment ends.')}</p>
    <form method="post">${buttons.join('')}</form>`,
    lang,
  );
}
