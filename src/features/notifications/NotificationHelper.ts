import { list, looseFields, type Read, record, textOf } from '../../core/record';

const notification = record(
  looseFields(
    'id',
    'type',
    'title',
    'message',
    'created_at',
    'thread_id',
    'activity_user_id',
    'activity_user_business_id',
    'activity_user_business_name',
    'activity_user_phone',
    'activity_user_country_code',
  ),
);
export type Notifications = Read<typeof notification>;

export const notificationData = record({
  ...looseFields('notificationsCount'),
  notifications: list(notification),
});

/** Kinds that only tell something, or that a chat answers. */
const WITHOUT_CONTACT = ['0', '2', '5', '8'];

/** What a notification offers, by its type. */
export const NotificationHelper = {
  NOTIFICATION_TYPE_ADVERTISEMENT_ENQUIRY: 0,
  NOTIFICATION_TYPE_NEW_INQUIRY_RECIEVED: 2,
  NOTIFICATION_TYPE_ADVERTISEMENT_ENQUIRY_RESPONDED: 13,

  visibilityOfPhone: ({ type, activity_user_phone }: Notifications): boolean =>
    !WITHOUT_CONTACT.includes(textOf(type)) && textOf(activity_user_phone) !== '',

  visibilityOfBusinessButton: ({ type, activity_user_business_id }: Notifications): boolean =>
    !WITHOUT_CONTACT.includes(textOf(type)) && !['', '0'].includes(textOf(activity_user_business_id)),

  visibilityOfMessage: ({ type }: Notifications): boolean => textOf(type) === '3',
};
