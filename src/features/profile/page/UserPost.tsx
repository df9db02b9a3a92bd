import { useCallback } from 'react';
import { ask } from '@/api/ask';
import { getAllPosts, type Post } from '@/api/posts';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import { CustomPost, TopShareButton } from '@/features/posts/shared';

/** What a member has posted. Without an id it is the signed-in member, who can write something new here. */
export function UserPost({ userId }: { userId: string }) {
  const user_id = userId || (globals.userID ?? '');
  const list = usePagedList(user_id, async (page) => {
    const { data, loadMore } = await ask(getAllPosts, { user_id, limit: 10, page, isMyVillage: '' });
    return { items: data, more: hasMore(loadMore) };
  });
  const { change, refresh } = list;
  const draw = useCallback(
    (post: Post) => (
      <CustomPost
        post={post}
        onChange={(what) => {
          if (what === 'deleted') change((posts) => posts.filter(({ id }) => id !== post.id));
          else void refresh();
        }}
      />
    ),
    [change, refresh],
  );
  return (
    <>
      {userId === '' && <TopShareButton onPosted={() => void refresh()} />}
      <PaginationListing list={list} placeholder={<HomePageLoadingShimmer />} empty={<NoDataFound />}>
        {draw}
      </PaginationListing>
    </>
  );
}
