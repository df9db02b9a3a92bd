import { ask } from '@/api/ask';
import { getAllPosts } from '@/api/posts';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import { TopShareButton, usePostCards } from '@/features/posts/shared';

/** What a member has posted. Without an id it is the signed-in member, who can write something new here. */
export function UserPost({ userId }: { userId: string }) {
  const user_id = userId || (globals.userID ?? '');
  const posts = usePagedList(user_id, async (page) => {
    const { data, loadMore } = await ask(getAllPosts, { user_id, limit: 10, page, isMyVillage: '' });
    return { items: data, more: hasMore(loadMore) };
  });
  const draw = usePostCards(posts);
  return (
    <PaginationListing
      list={posts}
      hasTallRows
      header={userId === '' && <TopShareButton onPosted={posts.refresh} />}
      placeholder={<HomePageLoadingShimmer />}
    >
      {draw}
    </PaginationListing>
  );
}
