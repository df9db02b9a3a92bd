import { useEffect, useState } from 'react';
import { ask, Refused } from '@/api/ask';
import { getLikedUsers, type LikedData } from '@/api/posts';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Screen } from '@/components/Screen';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { numberOf } from '@/core/record';
import { Person } from '@/features/profile/shared';
import { lightHaptic } from '@/platform/device';
import { changePost } from '../store';
import styles from './LikedUserList.module.css';
import { LoadPeople } from './LoadPeople';

const draw = ({ user }: LikedData) => <Person person={user} />;

/** The list of those who like a post. `likes` is their number until the back end has told the present one. */
export function LikedUserList({ postId, likes }: { postId: string; likes: number }) {
  const [total, setTotal] = useState(likes);
  const list = usePagedList(postId, async (page) => {
    const reply = await ask(getLikedUsers, { post_id: postId, page });
    const likes_count = numberOf(reply.total);
    setTotal(likes_count);
    changePost(postId, { likes_count });
    return { items: reply.data, more: hasMore(reply.loadMore) };
  });
  useEffect(() => void lightHaptic(), []);
  if (list.failure instanceof Refused) {
    return (
      <Screen title={label('app_str_likes', 'Likes')}>
        <NoDataFound text={failureText(list.failure)} />
      </Screen>
    );
  }
  return (
    <Screen title={label('app_str_likes', 'Likes')}>
      <header className={styles.head}>
        <h2>{label('app_str_liked_by', 'Liked by')}</h2>
        <p>
          {total} {total !== 1 ? label('app_str_likes', 'Likes') : label('app_str_like', 'Like')}
        </p>
      </header>
      <PaginationListing
        list={list}
        placeholder={<LoadPeople />}
        empty={<NoDataFound hint={label('app_str_no_likes', 'Whoever likes this post appears here')} />}
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}
