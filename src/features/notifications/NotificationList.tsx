import { useCallback, useState } from 'react';
import type { Notifications } from '@/api/notifications';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { useRenewed } from '@/components/useRenewed';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { numberOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import { NotificationCubit } from './NotificationCubit';
import { LoadNotifications, NotificationRow } from './NotificationRow';
import { notificationsRefresh } from './shared';

/** What happened around the member, newest first. */
export function NotificationList() {
  const [cubit] = useState(() => new NotificationCubit());
  const list = usePagedList('notifications', async (page) => {
    const { notifications, notificationsCount } = orFail(await cubit.getNotifications(String(page))).model.data;
    return { items: notifications, more: page * Strings.pagination_limit < numberOf(notificationsCount) };
  });
  useRenewed(list.reload, notificationsRefresh);
  const draw = useCallback((one: Notifications) => <NotificationRow notification={one} cubit={cubit} />, [cubit]);
  return (
    <Screen title={label('app_str_title_notifications', 'Notifications')}>
      <PaginationListing
        list={list}
        placeholder={<LoadNotifications />}
        empty={
          <NoDataFound
            hint={label('app_str_notifications_hint', 'What happens around you and your business appears here')}
          />
        }
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}
