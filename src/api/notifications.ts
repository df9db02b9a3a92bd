import { keys } from './keys';
import { mobile, post } from './operation';

export const notificationList = post('notificationList', keys('page'), { headers: mobile });
/** Answers the member whom a notification is about. */
export const sendEnquiryToCustomer = post('sendEnquiryToCustomer', keys('message customer_id'));
