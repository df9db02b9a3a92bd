import type { Notifications } from '@/api/notifications';
import { textOf } from '@/core/record';

/** The types of notifications that offer no contact: they only tell something, or a chat answers them. */
const WITHOUT_CONTACT = ['0', '2', '5', '8'];

/** What a notification offers, by its type. */
export const NotificationHelper = {
  NOTIFICATION_TYPE_ADVERTISEMENT_ENQUIRY: 0,
  NOTIFICATION_TYPE_NEW_INQUIRY_RECIEVED: 2,
  NOTIFICATION_TYPE_ADVERTISEMENT_ENQUIRY_RESPONDED: 13,

  visibilityOfPhone: ({ type, activity_user_phone }: Notifications): boolean =>
    !WITHOUT_CONTACT.includes(textOf(type)) && activity_user_phone !== '',

  visibilityOfBusinessButton: ({ type, activity_user_business_id }: Notifications): boolean =>
    !WITHOUT_CONTACT.includes(textOf(type)) && !['', '0'].includes(activity_user_business_id),

  visibilityOfMessage: ({ type }: Notifications): boolean => textOf(type) === '3',
};

const ABOUT_MESSAGES: unknown[] = [
  NotificationHelper.NOTIFICATION_TYPE_ADVERTISEMENT_ENQUIRY,
  NotificationHelper.NOTIFICATION_TYPE_NEW_INQUIRY_RECIEVED,
  NotificationHelper.NOTIFICATION_TYPE_ADVERTISEMENT_ENQUIRY_RESPONDED,
];
/** Whether a notification tells of a message in a chat. `type` is its number. */
export const isAboutMessage = (type: unknown): boolean => ABOUT_MESSAGES.includes(type);
