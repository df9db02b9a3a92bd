import { list, looseFields, optional, type Read, record } from '@/core/record';
import { keys } from './keys';
import { commonResponse, mobile, post, replyWith } from './operation';

const notification = record({
  ...looseFields('id', 'user_id', 'activity_user_id', 'activity_user_business_id', 'activity_user_business_name'),
  ...looseFields('thread_id', 'business_id', 'business_slug', 'title', 'message', 'type', 'business_name', 'user_name'),
  ...looseFields('created_at', 'activity_user_name', 'activity_user_phone', 'activity_user_country_code'),
  ...looseFields('thread_title'),
});
export type Notifications = Read<typeof notification>;

/** `notificationsCount` counts those of all pages. */
export const getNotificationList = replyWith(
  optional(record({ ...looseFields('notificationsCount'), notifications: list(notification) })),
);
export type GetNotificationList = Read<typeof getNotificationList>;

export const notificationList = post('notificationList', keys('page'), {
  headers: mobile,
  reply: getNotificationList,
});
/** Answers the member whom a notification is about. */
export const sendEnquiryToCustomer = post('sendEnquiryToCustomer', keys('message customer_id'), {
  reply: commonResponse,
});
