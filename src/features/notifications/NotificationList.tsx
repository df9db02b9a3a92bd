import { useState } from 'react';
import { ListEnd } from '@/components/ListEnd';
import { NoDataFound } from '@/components/Notice';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { numberOf, textOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import { ErrorState } from '@/core/states';
import { NotificationCubit } from './NotificationCubit';
import styles from './NotificationList.module.css';
import { NotificationRow } from './NotificationRow';

/** What happened around the member, newest first. */
export function NotificationList() {
  const [cubit] = useState(() => new NotificationCubit());
  const list = usePagedList('notifications', async (page) => {
    const outcome = await cubit.getNotifications(String(page));
    if (outcome instanceof ErrorState) throw new Failure(outcome.errorMsg);
    const { notifications, notificationsCount } = outcome.data;
    return { items: notifications, more: page * Strings.pagination_limit < numberOf(notificationsCount) };
  });
  const isEmpty = list.items.length === 0 && !list.more;
  return (
    <Screen title={label('app_str_title_notifications', 'Notifications')}>
      {list.isFirstLoad && <LoadBusinessListing />}
      {isEmpty && <NoDataFound />}
      {!list.isFirstLoad && !isEmpty && (
        <div className={styles.list}>
          {list.items.map((notification) => (
            <NotificationRow key={textOf(notification.id)} notification={notification} cubit={cubit} />
          ))}
          <ListEnd list={list} />
        </div>
      )}
    </Screen>
  );
}
