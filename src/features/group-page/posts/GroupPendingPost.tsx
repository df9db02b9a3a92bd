/*
 * Loads the waiting posts in one request and shows them as a screen of their own. `usePagedList`
 * holds the result, `usePostCards` turns it into the function that draws each row, and
 * `PaginationListing` puts placeholder, rows or hint on view.
 */
import { ask } from '@/api/ask';
import { getAllPosts } from '@/api/groupPage';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { usePostCards } from '@/features/posts/shared';

/** The posts of a group that its administrator still has to approve. They come all at once. */
export function GroupPendingPost({ siteId }: { siteId: string }) {
  const posts = usePagedList(siteId, async () => {
    const { data } = await ask(getAllPosts, { site_id: siteId });
    // The request carries no page number, so asking for more would only bring the same posts
    // again.
    return { items: data, more: false };
  });
  const draw = usePostCards(posts, { groupId: siteId, isPending: true });
  return (
    <Screen title={label('app_str_pending_post', 'Pending Post')}>
      <PaginationListing
        list={posts}
        hasTallRows
        placeholder={<HomePageLoadingShimmer />}
        empty={
          <NoDataFound hint={label('app_str_pending_posts_hint', 'Posts that wait for your approval appear here.')} />
        }
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}
