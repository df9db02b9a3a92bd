import { part, texts } from '@/core/record';
import { file, fileOrEmpty, fixed, type Kind, keys, nested, number, oneOf } from './keys';
import { commonResponse, get, olderUpload, post, replyWith } from './operation';

// An order at the payment gateway
export const sendPaygPaymentReq = post(
  'payg_payment_android',
  keys('plan_id user_id membership_type', { payment_type: oneOf('', 'upi') }),
);
export const payGpaymentAndroidForGroup = post(
  'payg_payment_android',
  keys('site_id amount', { type: fixed('group') }),
);
export const payGpaymentAndroidForEvent = post(
  'payg_payment_android',
  keys('event_id event_price', { type: fixed('event') }),
);
export const checkPaymentStatus = post('checkPaymentStatus', keys('order_id'));

// What came of it
export const sendPaygPaymentResponse = post('payg_payment_android_reponse', keys('user_id plan_id'), {
  reply: commonResponse,
});
export const sendPaygPaymentResponseForEvent = post(
  'payg_payment_android_reponse',
  keys('event_id user_id', { type: fixed('event') }),
);
export const sendPaygPaymentResponseForGroup = post(
  'payg_payment_android_reponse',
  keys('site_id', { type: fixed('group') }, 'user_id'),
);

// Premium membership
export const getCurrentSubscriptionPlan = get('getCurrentSubscriptionPlan');
export const getSubscriptionPlanList = get('getSubscriptionPlanList');
export const getMembershipPageDetails = get('getMembershipPageDetails', keys('application_id'), { token: false });

// What a group collects
/** Refused for a group that collects nothing. The `status` is "0" until the club has approved the collection, then "1". */
export const paymentDetails = post('paymentDetails', keys('site_id'), {
  reply: replyWith(part(texts('status', 'payment_button_name'))),
});
export const paymentTransactions = post(
  'paymentTransactions',
  keys('site_id user_id', {
    sortBy: oneOf('latest', 'old', 'atoz', 'ztoa', 'more', 'less'),
    page: number,
    limit: fixed('10'),
  }),
);
export const getGroupPaymentTopDonors = post(
  'getGroupPaymentTopDonors',
  keys('groupId', { type: oneOf('topDonors', 'recentPay') }),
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
);
