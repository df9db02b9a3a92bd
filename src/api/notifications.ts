/*
 * Describes how a page of notifications is asked for and read, and how a member answers one with
 * an enquiry. The reader of the list stands apart from its operation, so it can also be used
 * alone.
 */
import { looseFields, type Read, record, rows, texts } from '@/core/record';
import { keys } from './keys';
import { commonResponse, mobile, post, read, replyWith } from './operation';

const notification = record({
  ...texts('id', 'user_id', 'activity_user_id', 'activity_user_business_id', 'activity_user_business_name'),
  ...texts('thread_id', 'business_id', 'business_slug', 'title', 'message', 'business_name', 'user_name'),
  ...texts('activity_user_name', 'activity_user_phone', 'activity_user_country_code', 'thread_title'),
  ...looseFields('type', 'created_at'),
});
/**
 * A single row, in spite of the plural.
 */
export type Notifications = Read<typeof notification>;

/** `notificationsCount` counts those of all pages. */
export const getNotificationList = replyWith(
  record({ ...looseFields('notificationsCount'), notifications: rows(notification) }),
);
/**
 * The whole reply: the count and the rows stand in its `data`, which is null for a refusal that
 * can't be read.
 */
export type GetNotificationList = Read<typeof getNotificationList>;

export const notificationList = read('notificationList', keys('page'), {
  headers: mobile,
  reply: getNotificationList,
});
/** Answers the member whom a notification is about. */
export const sendEnquiryToCustomer = post('sendEnquiryToCustomer', keys('message customer_id'), {
  again: 'unclear',
  reply: commonResponse,
});
