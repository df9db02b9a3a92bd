import { ChevronRight, MessageCircle, Phone, Store } from 'lucide-react';
import type { Notifications } from '@/api/notifications';
import { RowButton } from '@/components/RowButton';
import { label } from '@/core/LanguageLabels';
import { numberOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { ChatPage } from '@/features/chat';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { callNumber } from '@/platform/phoneNumbers';
import { writeMessage } from './message';
import type { NotificationCubit } from './NotificationCubit';
import { NotificationHelper } from './NotificationHelper';
import styles from './NotificationRow.module.css';

const ANSWERED_IN_CHAT: unknown[] = [
  NotificationHelper.NOTIFICATION_TYPE_ADVERTISEMENT_ENQUIRY,
  NotificationHelper.NOTIFICATION_TYPE_NEW_INQUIRY_RECIEVED,
  NotificationHelper.NOTIFICATION_TYPE_ADVERTISEMENT_ENQUIRY_RESPONDED,
];

interface NotificationRowProps {
  notification: Notifications;
  cubit: NotificationCubit;
}

export function NotificationRow({ notification, cubit }: NotificationRowProps) {
  const stack = useStack();
  const { type, title, message, thread_id, created_at, activity_user_business_id } = notification;
  const hasChat = ANSWERED_IN_CHAT.includes(type) && thread_id !== '';
  const openChat = () => RouteGenerator.newPageWithouName(stack, <ChatPage threadId={thread_id} />);
  const openBusiness = () =>
    RouteGenerator.newPageWithouName(
      stack,
      <TabbedBusinessProfile
        isOtherUser
        businessId={activity_user_business_id}
        name={notification.activity_user_business_name}
      />,
    );

  return (
    <article className={styles.row}>
      <h2>
        {hasChat ? (
          <RowButton className={styles.open} onClick={openChat}>
            {title}
            <ChevronRight size={18} />
          </RowButton>
        ) : (
          title
        )}
      </h2>
      <p className={styles.message}>{message}</p>
      <div className={styles.foot}>
        {NotificationHelper.visibilityOfPhone(notification) && (
          <button
            type="button"
            onClick={() => callNumber(notification.activity_user_country_code, notification.activity_user_phone)}
          >
            <Phone size={16} />
            {label('app_str_call', 'Call')}
          </button>
        )}
        {NotificationHelper.visibilityOfBusinessButton(notification) && (
          <button type="button" onClick={openBusiness}>
            <Store size={16} />
            {label('app_str_view_business', 'View business')}
          </button>
        )}
        {NotificationHelper.visibilityOfMessage(notification) && (
          <button type="button" onClick={() => writeMessage(cubit, notification)}>
            <MessageCircle size={16} />
            {label('app_str_message', 'Message')}
          </button>
        )}
        {numberOf(created_at) > 0 && <p>{Strings.readTimestamp(numberOf(created_at))}</p>}
      </div>
    </article>
  );
}
