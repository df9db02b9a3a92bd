import { Apis } from '../../api/Apis';
import { type Notifications, notificationList } from '../../api/notifications';
import { succeeded } from '../../api/operation';
import { ListEnd } from '../../components/ListEnd';
import { NoDataFound } from '../../components/NoDataFound';
import { LoadBusinessListing } from '../../components/placeholders/placeholders';
import { Screen } from '../../components/Screen';
import { type Page, Refused, usePagedList } from '../../components/usePagedList';
import { label } from '../../core/LanguageLabels';
import { numberOf, textOf } from '../../core/record';
import { Strings } from '../../core/Strings';
import styles from './NotificationList.module.css';
import { NotificationRow } from './NotificationRow';

async function loadPage(page: number): Promise<Page<Notifications>> {
  const reply = await Apis.getApiClient().send(notificationList, { page: String(page) });
  if (!succeeded(reply) || !reply.data) throw new Refused(textOf(reply.message));
  const { notifications, notificationsCount } = reply.data;
  return { items: notifications, more: page * Strings.pagination_limit < numberOf(notificationsCount) };
}

/** What happened around the member, newest first. */
export function NotificationList() {
  const list = usePagedList('notifications', loadPage);
  const isEmpty = list.items.length === 0 && !list.more;
  return (
    <Screen title={label('app_str_title_notifications', 'Notifications')}>
      {list.isFirstLoad && <LoadBusinessListing />}
      {isEmpty && <NoDataFound />}
      {!list.isFirstLoad && !isEmpty && (
        <div className={styles.list}>
          {list.items.map((notification) => (
            <NotificationRow key={textOf(notification.id)} notification={notification} />
          ))}
          <ListEnd list={list} />
        </div>
      )}
    </Screen>
  );
}
