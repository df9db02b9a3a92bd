import { ask } from '@/api/ask';
import { blockedUserList, type UserData } from '@/api/profile';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { PillButton } from '@/components/PillButton';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { askToUnblock } from '../record/blocking';
import styles from './BlockedUserList.module.css';

/** The list of those whom the member has blocked. */
export function BlockedUserList() {
  const list = usePagedList('', async (page) => {
    const { data, loadMore } = await ask(blockedUserList, { page });
    return { items: data, more: hasMore(loadMore) };
  });
  const unblock = (member: UserData) =>
    askToUnblock(member, (isDone) => {
      if (isDone) list.change((members) => members.filter(({ id }) => id !== member.id));
      // Without this row, the next pages begin one row earlier. After a failure, the list may be old.
      if (!isDone || list.more) void list.reload();
    });
  return (
    <Screen title={label('app_str_blocked_users', 'Blocked Users')}>
      <PaginationListing
        list={list}
        placeholder={<LoadMembers />}
        empty={<NoDataFound hint={label('app_str_blocked_hint', 'Members whom you block appear here')} />}
      >
        {(member) => (
          <div className={styles.member}>
            {member.name}
            <PillButton onClick={() => unblock(member)}>{label('app_str_unblock', 'Unblock')}</PillButton>
          </div>
        )}
      </PaginationListing>
    </Screen>
  );
}

const LoadMembers = () => (
  <CustomShimmer>
    {repeat(8, (row) => (
      <div key={row} className={styles.member}>
        <Bar width={130} height={16} radius={8} />
        <Bar width={108} height={44} radius={24} />
      </div>
    ))}
  </CustomShimmer>
);
