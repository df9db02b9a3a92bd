/*
 * Lists one member's posts page by page. `usePagedList` runs the loader, `usePostCards` makes the
 * function that draws the posts, and `PaginationListing` brings both together with the placeholder
 * and the hint.
 */
import { ask } from '@/api/ask';
import { getAllPosts } from '@/api/posts';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { TopShareButton, usePostCards } from '@/features/posts/shared';

/** The posts of a member. Without an id, those of the signed-in member, with the button to write another one. */
export function UserPost({ userId }: { userId: string }) {
  // Only the request gets the filled-in id. `userId` itself stays empty for the signed-in member,
  // and the header and the hint below depend on that.
  const user_id = userId || (globals.userID ?? '');
  // Asks for ten posts at a time; `loadMore` in the answer tells whether another page follows.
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
      empty={
        <NoDataFound
          hint={
            userId === ''
              ? label('app_str_own_posts_hint', 'What you post appears here')
              : label('app_str_posts_hint', 'What this member posts appears here')
          }
        />
      }
    >
      {draw}
    </PaginationListing>
  );
}
