import { Apis } from '@/api/Apis';
import { ask, Refused } from '@/api/ask';
import { eventPayment, joinEvent } from '@/api/events';
import {
  type PaymentResponseModel,
  payGpaymentAndroidForEvent,
  payGpaymentAndroidForGroup,
  type SendPayGPayment,
  sendPaygPaymentResponseForEvent,
  sendPaygPaymentResponseForGroup,
} from '@/api/payments';
import { RequestFailed } from '@/api/transport';
import { globals } from '@/core/globals';
import { LocData } from '@/core/LocData';
import { forThisMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { isUnsettled, noteSettled } from '@/core/unsettledPayments';
import { changeEvent } from '@/features/events/shared';
import { type PaymentState, paymentStateOf } from './state';

/** What is paid for: the fee of an event, or something for a group. */
export interface Purchase {
  type: 'event' | 'group';
  /** Of the event or the group. */
  id: string;
  amount: string;
}

export function orderPayment({ type, id, amount }: Purchase): Promise<SendPayGPayment> {
  if (type === 'group') return ask(payGpaymentAndroidForGroup, { site_id: id, amount });
  // Joining an event tells where the member is; by then it is known, if it can be.
  new LocData().getLocationData().catch(() => {});
  return ask(payGpaymentAndroidForEvent, { event_id: id, event_price: amount });
}

export const stateOfReport = ({ status, data }: PaymentResponseModel): PaymentState =>
  paymentStateOf(data.status, status);

/**
 * Finds out what has become of the member's last order, whichever way they took to pay it, and registers them for
 * a paid event. A failure means that nobody knows: they may have paid.
 */
export async function settlePayment(purchase: Purchase, { isCancelled = false } = {}): Promise<PaymentResponseModel> {
  const report = await reportOf(purchase);
  if (!isKnown(report)) throw new Refused(report);
  await settle(purchase, report, isCancelled);
  return report;
}

/**
 * What the member began to pay for the same thing before, where the app was ended or nobody could tell what became of
 * it. Null where they can pay now. It fails as `settlePayment` does.
 */
export async function earlierPayment(purchase: Purchase): Promise<PaymentResponseModel | null> {
  if (!(await isUnsettled(purchase))) return null;
  const report = await settlePayment(purchase);
  return stateOfReport(report) === 'failed' ? null : report;
}

/**
 * For the page of an event: registers who has paid for it here, where that failed or the payment came late. The answer
 * is what has become of the payment; null where there is none left to ask about.
 */
export async function finishPayment(event: Pick<Purchase, 'id' | 'amount'>): Promise<PaymentState | null> {
  const purchase = { ...event, type: 'event' } as const;
  if (!(await isUnsettled(purchase))) return null;
  const report = await reportOf(purchase);
  if (!isKnown(report)) return null;
  const state = stateOfReport(report);
  if (state === 'paid') await registerPayment(purchase, report.data, state);
  return state;
}

async function settle(purchase: Purchase, report: PaymentResponseModel, isCancelled = false): Promise<void> {
  const state = stateOfReport(report);
  const isUntouched = isCancelled && state === 'pending' && report.data.payment_method === '';
  if (state === 'failed' || isUntouched) await noteSettled(purchase);
  // That changes nothing about the payment, so the member isn't told: the event's page makes up for it.
  await registerPayment(purchase, report.data, state).catch(() => {});
}

async function reportOf({ type, id }: Purchase): Promise<PaymentResponseModel> {
  const user_id = await Pref.getString(Pref.userId);
  const client = Apis.getApiClient();
  // Pending and failed payments are answers, too.
  return forThisMember(
    type === 'event'
      ? client.send(sendPaygPaymentResponseForEvent, { event_id: id, user_id })
      : client.send(sendPaygPaymentResponseForGroup, { site_id: id, user_id }),
  );
}

/** Without an order the back end only says so. */
const isKnown = ({ data }: PaymentResponseModel): boolean => data.order_id !== '';

type Payment = PaymentResponseModel['data'];

/** Notes what was paid for an event, and joins it once that has arrived. A payment to a group needs nothing more. */
export async function registerPayment(purchase: Purchase, payment: Payment, state: PaymentState): Promise<void> {
  if (purchase.type === 'group') return;
  const noted = notePayment(purchase, payment);
  if (state !== 'paid') {
    noted.catch(() => {});
    return;
  }
  try {
    // Where no answer comes, joining would be waited for in vain, too; the event's page makes up for both.
    await noted.catch((failure) => {
      if (failure instanceof RequestFailed && failure.kind === 'timeout') throw failure;
    });
    await join(purchase, payment);
    await noteSettled(purchase);
    changeEvent(purchase.id, { isUserAttendees: true });
  } finally {
    // Whoever has gone back to the event meanwhile isn't asked to pay again.
    changeEvent(purchase.id, { userPaymentStatus: true });
  }
}

async function notePayment({ id, amount }: Purchase, payment: Payment): Promise<void> {
  const { name, email, phone } = await Pref.getUserData();
  await ask(eventPayment, {
    event_id: id,
    payment_type: 'upi',
    amount,
    payment_method: payment.payment_method || 'online',
    payment_reseponse_code: payment.payment_response_code,
    payment_transaction_id: payment.payment_transaction_id,
    payment_account: payment.payment_account || textOf(name),
    payment_status: payment.status,
    email: textOf(email),
    phone: textOf(phone),
    order_id: payment.order_id,
    ...position(),
  });
}

const join = ({ id, amount }: Purchase, { payment_transaction_id }: Payment) =>
  ask(joinEvent, {
    status: 'joined',
    event_id: id,
    payment_transaction_id,
    amount,
    payment_status: 'success',
    ...position(),
  });

/** Nobody who has paid waits for a new one. */
const position = () => ({ latitude: globals.currentLatitude, longitude: globals.currentLongitude });
