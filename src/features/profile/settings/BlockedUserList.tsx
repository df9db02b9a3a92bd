import { ask } from '@/api/ask';
import { blockedUserList, type UserData } from '@/api/profile';
import { PaginationListing } from '@/components/PaginationListing';
import { PillButton } from '@/components/PillButton';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { askToUnblock } from '../record/blocking';
import styles from './BlockedUserList.module.css';

/** Whom the member has blocked. */
export function BlockedUserList() {
  const list = usePagedList('', async (page) => {
    const { data, loadMore } = await ask(blockedUserList, { page });
    return { items: data, more: hasMore(loadMore) };
  });
  const unblock = (member: UserData) =>
    askToUnblock(member, (isDone) => {
      if (isDone) list.change((members) => members.filter(({ id }) => id !== member.id));
      // Without this row the later pages have moved up by one; after a refusal the list may be old.
      if (!isDone || list.more) void list.reload();
    });
  return (
    <Screen title={label('app_str_blocked_users', 'Blocked Users')}>
      <PaginationListing list={list} placeholder={<LoadTexts />}>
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
