/*
 * Shows the village's posts below a button for writing one, and stores each loaded page in the
 * local database on the way. The cards get the whole list object, while the button gets its
 * refresh, so that a new post appears without leaving the page.
 */
import { ask } from '@/api/ask';
import { getAllPosts } from '@/api/posts';
import { inVillage } from '@/api/village';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { label } from '@/core/LanguageLabels';
import { LocalDatabase } from '@/core/LocalDatabase';
import { CreatePost, usePostCards } from '@/features/posts/shared';
import { useVillageList } from './useVillageList';
import styles from './VillagePostPage.module.css';

const database = new LocalDatabase();

/** The posts of the member's village, with the button to write one. */
export function VillagePostPage() {
  const posts = useVillageList(async (page) => {
    const { data } = await ask(inVillage(getAllPosts), { user_id: '', limit: '10', page, isMyVillage: '1' });
    // Each post is stored as JSON under its own id. The writes aren't waited for, so the rows
    // don't have to wait for the database.
    for (const post of data) void database.addVillagePostData(post.id, JSON.stringify(post));
    return data;
  });
  const draw = usePostCards(posts, { isInVillage: true });
  return (
    <PaginationListing
      list={posts}
      hasTallRows
      header={
        <div className={styles.header}>
          <CreatePost onPosted={posts.refresh} />
        </div>
      }
      placeholder={<HomePageLoadingShimmer />}
      empty={<NoDataFound hint={label('app_str_village_posts_hint', 'Posts from your village appear here')} />}
    >
      {draw}
    </PaginationListing>
  );
}
