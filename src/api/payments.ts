import {
  isOn,
  type Loose,
  list,
  looseFields,
  type Read,
  type Reader,
  record,
  recordOrEmpty,
  rows,
  textOf,
  texts,
  UnreadableReply,
} from '@/core/record';
import { isWebAddress } from '@/core/webAddress';
import { file, fileOrEmpty, fixed, type Kind, keys, nested, number, oneOf } from './keys';
import { commonResponse, get, olderUpload, post, read, replyWith, succeeded } from './operation';

const order = record({
  ...looseFields('status', 'message'),
  /** The gateway's own page for this order; empty if there is none. */
  payment_status_up_link: (address: unknown) => (isWebAddress(textOf(address)) ? textOf(address) : ''),
  /** "upi://pay?pa=…&pn=…&tn=…": payee, their name and the reference; empty if no UPI app can pay the order. */
  payment_upi_link: textOf,
});
/** An order at the payment gateway. */
export type SendPayGPayment = Read<typeof order>;
/** Reads an order. Fails if there is no way to pay it, so that the member can ask for another one. */
const sendPayGPayment: Reader<SendPayGPayment> = (reply, at = '') => {
  const read = order(reply, at);
  const isPayable = read.payment_status_up_link !== '' || read.payment_upi_link !== '';
  if (succeeded(read) && !isPayable) throw new UnreadableReply(at, 'an order with a way to pay');
  return read;
};

export const sendPaygPaymentReq = post(
  'payg_payment_android',
  keys('plan_id user_id membership_type', { payment_type: oneOf('', 'upi') }),
  { again: 'harmless', reply: sendPayGPayment },
);
export const payGpaymentAndroidForGroup = post(
  'payg_payment_android',
  keys('site_id amount', { type: fixed('group') }),
  { again: 'harmless', reply: sendPayGPayment },
);
export const payGpaymentAndroidForEvent = post(
  'payg_payment_android',
  keys('event_id event_price', { type: fixed('event') }),
  { again: 'harmless', reply: sendPayGPayment },
);

/**
 * Makes a reply a success if it has what was asked for. Some replies tell the answer in their `status`, too, where 0
 * isn't a refusal.
 */
const answered =
  <T extends { status: Loose }>(reader: Reader<T>, isAnswer: (reply: T) => boolean): Reader<T> =>
  (reply, at) => {
    const read = reader(reply, at);
    return isAnswer(read) ? { ...read, status: 1 } : read;
  };

/** `PaymentStatus` is what became of the payment. */
export const checkPaymentStatus = read('checkPaymentStatus', keys('order_id'), {
  reply: answered(
    replyWith(recordOrEmpty(texts('PaymentStatus', 'OrderPaymentStatusText'))),
    ({ data }) => data.PaymentStatus !== '',
  ),
});

export const paymentFields = {
  ...texts('order_id', 'status', 'transaction_id', 'transaction_amount', 'payment_response_code'),
  ...texts('payment_response_text', 'payment_transaction_id', 'payment_method', 'payment_account', 'created_at'),
};
/**
 * The member's last order for an event, a group or a plan. The reply's `status` is 1 once it is paid. 0 and 2 are answers, too:
 * use `send`, since `ask` throws for them. Without an order all of `data` is empty.
 */
const paymentResponseModel = replyWith(recordOrEmpty(paymentFields));
export type PaymentReport = Read<typeof paymentResponseModel>;
export const sendPaygPaymentResponse = post('payg_payment_android_reponse', keys('user_id plan_id'), {
  again: 'harmless',
  reply: paymentResponseModel,
});
export const sendPaygPaymentResponseForEvent = post(
  'payg_payment_android_reponse',
  keys('event_id user_id', { type: fixed('event') }),
  { again: 'harmless', reply: paymentResponseModel },
);
export const sendPaygPaymentResponseForGroup = post(
  'payg_payment_android_reponse',
  keys('site_id', { type: fixed('group') }, 'user_id'),
  { again: 'harmless', reply: paymentResponseModel },
);

// Premium membership
/** `pendingStatus` is "2" for a plan that the member has asked for already. */
const subscriptionData = record(texts('id', 'type', 'price', 'pendingStatus'));
export type SubscriptionData = Read<typeof subscriptionData>;
export const getSubscriptionPlanList = get('getSubscriptionPlanList', {}, { reply: replyWith(rows(subscriptionData)) });

const planData = recordOrEmpty(
  texts('subscription_plan_id', 'name', 'price', 'logo_original', 'start_date', 'end_date'),
);
export type PlanData = Read<typeof planData>;
/** Whether the member has a plan; null if the reply doesn't say. */
const isCurrentPlan = (value: unknown): boolean | null => (textOf(value) === '' ? null : isOn(value));
export const getCurrentSubscriptionPlan = get(
  'getCurrentSubscriptionPlan',
  {},
  { reply: answered(replyWith(planData, { isCurrentPlan }), (reply) => reply.isCurrentPlan !== null) },
);
export const getMembershipPageDetails = get('getMembershipPageDetails', keys('application_id'), {
  token: false,
  reply: replyWith(recordOrEmpty(texts('top_description'))),
});

// What a group collects
/** Just the amounts, as they were typed. */
const amounts: Reader<string[]> = (value, at) => list(record(texts('amount')))(value, at).map(({ amount }) => amount);

const paymentData = recordOrEmpty({
  ...texts('status', 'purpose', 'payment_button_name', 'minimum_payment_amount', 'maximum_payment_amount'),
  default_payments: amounts,
  // Only the group's creator gets the fields below.
  ...texts('authorized_person_fname', 'authorized_person_lname', 'authorized_person_mobile'),
  ...texts('authorized_person_email', 'authorized_person_aadhar', 'authorized_person_panno', 'pan_holder_name'),
  ...texts('dateofbirth', 'pincode', 'bank_name', 'ifsc_code', 'account_no', 'branch_name', 'account_type', 'upiid'),
  ...texts('aadhar_front_fullurl', 'aadhar_back_fullurl', 'pan_fullurl', 'organization_proof_fullurl'),
});
/** What a group collects for, and who gets it. A minimum or maximum of "0.00" is no limit. */
export type PaymentData = Read<typeof paymentData>;
/**
 * What a group collects for. Refused if it collects nothing. The `status` is "1" once the club has approved it, else
 * "0".
 */
export const paymentDetails = read('paymentDetails', keys('site_id'), { reply: replyWith(paymentData) });

const payTransData = record({
  /** `OderKeyId` is the gateway's key; `status` is a payment's code, of which members read `status_message`. */
  ...texts('id', 'order_id', 'OderKeyId', 'status', 'status_message', 'payment_order_uniqid_id', 'transaction_amount'),
  ...texts('payment_response_text', 'payment_transaction_id', 'payment_method', 'payment_account', 'created_at'),
  /** Who paid; empty texts once they have left the club. */
  user: recordOrEmpty(texts('name', 'email', 'phone')),
});
export type PayTransData = Read<typeof payTransData>;
export const paymentTransactions = read(
  'paymentTransactions',
  keys('site_id user_id', {
    sortBy: oneOf('latest', 'old', 'atoz', 'ztoa', 'more', 'less'),
    page: number,
    limit: fixed('10'),
  }),
  { reply: replyWith(rows(payTransData)) },
);

const recentPaymentData = record({
  ...texts('transaction_amount', 'transactionDate'),
  user: recordOrEmpty({ ...texts('name', 'profile_url'), singlebusiness: recordOrEmpty(texts('name')) }),
});
export type RecentPaymentData = Read<typeof recentPaymentData>;
export const getGroupPaymentTopDonors = read(
  'getGroupPaymentTopDonors',
  keys('groupId', { type: oneOf('topDonors', 'recentPay') }),
  { reply: replyWith(rows(recentPaymentData)) },
);

/** The back end wants the first name under two keys. */
const firstName: Kind<never> = { from: ({ authorized_person_fname }) => authorized_person_fname };
export const groupPaymentAdd = olderUpload(
  'saveGroupPaymentInfo',
  keys(
    'is_payment_enable is_top_payees_donors is_recent_payees_donors site_id payment_button_name',
    'minimum_payment_amount maximum_payment_amount purpose',
    { authorized_person_name: firstName },
    'authorized_person_mobile authorized_person_email authorized_person_aadhar authorized_person_panno',
    'bank_name ifsc_code account_no branch_name account_type upiid authorized_person_fname authorized_person_lname',
    'pan_holder_name dateofbirth pincode',
    { default_payments: nested, aadhar_frontside: file, aadhar_backside: file, pancard: file },
    { organization_proof: fileOrEmpty },
  ),
  { again: 'harmless', reply: commonResponse },
);
