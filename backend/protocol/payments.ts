/*
 * Declares the requests for payments: orders at the gateway and their results, the premium
 * membership, and the collections of a group. An order and the report of its result are separate
 * calls. Both kinds exist for a membership, a group and an event.
 */
import { get, older, open, post } from './notation';

/**
 * The orders share one path, as do the results. `type=group` or `type=event` marks what is paid
 * for, and a membership has no `type`. `payment_type=|upi` takes an empty text or "upi". In
 * `groupPaymentAdd`, `organization_proof` may be an empty text, a file or missing, which needs two
 * words in the notation.
 */
export const protocol = [
  // Orders at the gateway, and their results
  post('sendPaygPaymentReq', 'payg_payment_android', 'plan_id user_id membership_type payment_type=|upi'),
  post('payGpaymentAndroidForGroup', 'payg_payment_android', 'site_id amount type=group'),
  post('payGpaymentAndroidForEvent', 'payg_payment_android', 'event_id event_price type=event'),
  post('checkPaymentStatus', 'checkPaymentStatus', 'order_id'),
  post('sendPaygPaymentResponse', 'payg_payment_android_reponse', 'user_id plan_id'),
  post('sendPaygPaymentResponseForEvent', 'payg_payment_android_reponse', 'event_id user_id type=event'),
  post('sendPaygPaymentResponseForGroup', 'payg_payment_android_reponse', 'site_id type=group user_id'),

  // Premium membership
  get('getCurrentSubscriptionPlan', 'getCurrentSubscriptionPlan'),
  get('getSubscriptionPlanList', 'getSubscriptionPlanList'),
  get('getMembershipPageDetails', 'getMembershipPageDetails', 'application_id', open),

  // Collections of a group
  post('paymentDetails', 'paymentDetails', 'site_id'),
  post(
    'paymentTransactions',
    'paymentTransactions',
    'site_id user_id sortBy=latest|old|atoz|ztoa|more|less page# limit=10',
  ),
  post('getGroupPaymentTopDonors', 'getGroupPaymentTopDonors', 'groupId type=topDonors|recentPay'),
  older.form(
    'groupPaymentAdd',
    'saveGroupPaymentInfo',
    `is_payment_enable=0|1 is_top_payees_donors=0|1 is_recent_payees_donors=0|1 site_id payment_button_name?
     minimum_payment_amount? maximum_payment_amount? purpose? authorized_person_name? authorized_person_mobile?
     authorized_person_email? authorized_person_aadhar? authorized_person_panno? bank_name? ifsc_code? account_no?
     branch_name? account_type? upiid? authorized_person_fname? authorized_person_lname? pan_holder_name? dateofbirth?
     pincode? default_payments{} organization_proof=? @aadhar_frontside @aadhar_backside @pancard
     @organization_proof?`,
  ),
];
