/*
 * Shows an order with a button for each outcome, records the pressed one with the order, and sends
 * the browser back to the app. GET and POST share one address, so the form needs no action and
 * keeps the order in the query.
 */
import { type Outcome, paymentsSeed } from '../data/payments';
import { languageOf } from '../language';
import { escaped, html } from '../markup';
import type { Store } from '../store';
import { type OwnText, textIn } from '../texts';

/**
 * Both the buttons and the accepted outcomes come from here: an outcome without an entry is
 * refused.
 */
const CHOICES: Partial<Record<Outcome, OwnText>> = { paid: 'Pay', later: 'Pay later', declined: 'Decline' };

/**
 * Plays the payment gateway. Like real ones, it leads back to the same page whether or not the payment worked: the app
 * has to ask for the result.
 */
export async function payment(request: Request, store: Store): Promise<Response> {
  const { searchParams, origin } = new URL(request.url);
  const order = store.of(paymentsSeed).find(searchParams.get('order'));
  if (!order) return new Response(null, { status: 404 });
  if (request.method === 'POST') {
    const outcome = String((await request.formData()).get('outcome')) as Outcome;
    // The cast above checks nothing. A form without an outcome gives the text 'null', which stops
    // here before the order is settled.
    if (!Object.hasOwn(CHOICES, outcome)) return new Response(null, { status: 400 });
    store.of(paymentsSeed).settle(order.id, outcome, 'Card');
    // Status 303 makes the browser fetch the next page with GET instead of repeating the POST.
    return new Response(null, { status: 303, headers: { location: `${origin}/payment/success?order=${order.id}` } });
  }
  const lang = languageOf(request);
  const buttons = Object.entries(CHOICES).map(
    ([outcome, text]) => `<p><button name="outcome" value="${outcome}">${textIn(lang, text)}</button></p>`,
  );
  const about = 'This page stands in for the payment gateway. What you pay later arrives after a while.';
  return html(
    `<title>${textIn(lang, 'Payment gateway')}</title>
    <h1>₹ ${escaped(String(order.amount))}</h1>
    <p>${textIn(lang, about)}</p>
    <form method="post">${buttons.join('')}</form>`,
    lang,
  );
}
