import { ChevronRight, MessageCircle, Phone, Store } from 'lucide-react';
import type { Notifications } from '@/api/notifications';
import { PillButton } from '@/components/PillButton';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { RowButton } from '@/components/RowButton';
import { RowIcon } from '@/components/RowIcon';
import { label } from '@/core/LanguageLabels';
import { numberOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { ChatPage } from '@/features/chat';
import { useOpenPage } from '@/navigation/hooks';
import { callNumber } from '@/platform/phoneNumbers';
import { writeMessage } from './message';
import type { NotificationCubit } from './NotificationCubit';
import { isAboutMessage, NotificationHelper } from './NotificationHelper';
import styles from './NotificationRow.module.css';

interface NotificationRowProps {
  notification: Notifications;
  cubit: NotificationCubit;
}

export function NotificationRow({ notification, cubit }: NotificationRowProps) {
  const openPage = useOpenPage();
  const { type, title, message, thread_id, created_at, activity_user_business_id } = notification;
  const hasChat = isAboutMessage(type) && thread_id !== '';
  const openChat = () => openPage(<ChatPage threadId={thread_id} />);
  const openBusiness = () =>
    openPage(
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
            <RowIcon Icon={ChevronRight} size={18} className={styles.chevron} />
          </RowButton>
        ) : (
          title
        )}
      </h2>
      <p className={styles.message}>{message}</p>
      <div className={styles.foot}>
        {NotificationHelper.visibilityOfPhone(notification) && (
          <PillButton
            onClick={() => callNumber(notification.activity_user_country_code, notification.activity_user_phone)}
          >
            <RowIcon Icon={Phone} size={16} />
            {label('app_str_call', 'Call')}
          </PillButton>
        )}
        {NotificationHelper.visibilityOfBusinessButton(notification) && (
          <PillButton onClick={openBusiness}>
            <RowIcon Icon={Store} size={16} />
            {label('app_str_view_business', 'View business')}
          </PillButton>
        )}
        {NotificationHelper.visibilityOfMessage(notification) && (
          <PillButton onClick={() => writeMessage(cubit, notification)}>
            <RowIcon Icon={MessageCircle} size={16} />
            {label('app_str_message', 'Message')}
          </PillButton>
        )}
        {numberOf(created_at) > 0 && <p className={styles.age}>{Strings.readTimestamp(numberOf(created_at))}</p>}
      </div>
    </article>
  );
}

/** Placeholder for a list of notifications. */
export const LoadNotifications = () => (
  <CustomShimmer>
    {repeat(8, (row) => (
      <div key={row} className={`${styles.row} ${styles.loading}`}>
        <Bar width={170} height={18} radius={8} />
        <Bar height={30} radius={8} />
        <Bar width={72} height={12} radius={8} />
      </div>
    ))}
  </CustomShimmer>
);
