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
import { globals } from '@/core/globals';
import { LocData } from '@/core/LocData';
import { forThisMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { changeEvent } from '@/features/events/shared';
import { type PaymentState, paymentStateOf } from './shared';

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
export async function settlePayment(purchase: Purchase): Promise<PaymentResponseModel> {
  const report = await reportOf(purchase);
  if (report.data.order_id === '') throw new Refused(report);
  await registerPayment(purchase, report.data, stateOfReport(report));
  return report;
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

type Payment = PaymentResponseModel['data'];

/**
 * Notes what was paid for an event, and joins it once that has arrived. A failure changes nothing about the payment,
 * so the member isn't told: the event's page makes up for it.
 */
export async function registerPayment(purchase: Purchase, payment: Payment, state: PaymentState): Promise<void> {
  if (purchase.type !== 'event') return;
  await notePayment(purchase, payment).catch(() => {});
  if (state !== 'paid') return;
  const isJoined = await join(purchase, payment).then(
    () => true,
    () => false,
  );
  // Whoever has gone back to the event meanwhile isn't asked to pay again.
  changeEvent(purchase.id, { userPaymentStatus: true, ...(isJoined && { isUserAttendees: true }) });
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
