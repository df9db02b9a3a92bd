import { ask } from '@/api/ask';
import type { Site } from '@/api/groups';
import { getAllGroupingPosts } from '@/api/posts';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import { Refresh, useRefreshed } from '@/core/Refresh';
import { NoPosts, TopShareButton, usePostCards } from '@/features/posts/shared';

/** Raised when the member comes back from making a banner, which may be in the group now. */
export const groupPostsRefresh = new Refresh();

/** The posts of a group, with the button to write one. They come all at once, and scroll with the group's page. */
export function PostsPageInGrouping({ group }: { group: Site }) {
  const { id, created_by, visibility, is_joined_user: isJoined, is_post_moderate: postModerate } = group;
  const posts = usePagedList(id, async () => {
    const { data } = await ask(getAllGroupingPosts, { site_id: id });
    return { items: data, more: false };
  });
  const { refresh } = posts;
  useRefreshed(refresh, groupPostsRefresh);
  const draw = usePostCards(posts, { groupId: id });
  const mayPost = created_by.id === globals.userID || visibility === 'Public' || isJoined;
  return (
    <PaginationListing
      list={posts}
      hasTallRows
      header={
        mayPost && (
          <TopShareButton group={{ id, creatorId: created_by.id, postModerate, isJoined }} onPosted={refresh} />
        )
      }
      placeholder={<HomePageLoadingShimmer />}
      empty={<NoPosts />}
    >
      {draw}
    </PaginationListing>
  );
}
