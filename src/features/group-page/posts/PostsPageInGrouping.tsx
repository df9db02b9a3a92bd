import type { Site } from '@/api/groups';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { TopShareButton } from '@/features/posts/shared';
import styles from './PostsPageInGrouping.module.css';
import { useGroupPosts } from './useGroupPosts';

/** The posts of a group, with the way to write one. It stands in the group's page, which scrolls. */
export function PostsPageInGrouping({ group }: { group: Site }) {
  const { list, draw } = useGroupPosts(group.id);
  const { id, created_by, visibility, is_joined_user: isJoined, is_post_moderate: postModerate } = group;
  const mayPost = created_by.id === globals.userID || visibility === 'Public' || isJoined;
  return (
    <>
      {mayPost && (
        <TopShareButton group={{ id, creatorId: created_by.id, postModerate, isJoined }} onPosted={list.refresh} />
      )}
      <PaginationListing list={list} placeholder={<HomePageLoadingShimmer />} empty={<NoPosts />}>
        {draw}
      </PaginationListing>
    </>
  );
}

const NoPosts = () => (
  <div className={styles.none}>
    <p>{label('app_str_posts_appear_here', "When you share posts. they'll appear here")}</p>
    <p>{label('app_str_share_first_post', 'Share your first post')}</p>
    <h2>{label('app_str_no_post_available', 'No Post Available!')}</h2>
  </div>
);
