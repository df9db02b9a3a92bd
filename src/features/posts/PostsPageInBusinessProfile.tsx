/*
 * Lists the posts of one member in a single load, drawn with the same cards as the home feed.
 * Unlike that feed it neither shows stored posts first nor holds the rows in place, and it doesn't
 * listen for the home refresh itself. A member on their own profile also gets the share button and
 * another hint when the list is empty.
 */
import { ask } from '@/api/ask';
import { getAllPosts } from '@/api/posts';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { TopShareButton } from './header/TopShareButton';
import { usePostCards } from './usePostCards';

/** All posts of a member. Above their own stands the button to write another one. */
export function PostsPageInBusinessProfile({ userId }: { userId: string }) {
  // One request with a limit of 500 stands for the whole list, and more is false so that scrolling
  // asks for no second page.
  const posts = usePagedList(userId, async () => {
    const { data } = await ask(getAllPosts, { user_id: userId, limit: '500', page: '1', isMyVillage: '' });
    return { items: data, more: false };
  });
  const draw = usePostCards(posts);
  // Both ids are strings and compared strictly, so a numeric id would never match. Being the owner
  // also hands the list's refresh to the share button.
  const isOwn = userId === globals.userID;
  return (
    <PaginationListing
      list={posts}
      hasTallRows
      header={isOwn && <TopShareButton onPosted={posts.refresh} />}
      placeholder={<HomePageLoadingShimmer />}
      empty={
        <NoDataFound
          text={label('app_str_no_post_available', 'No post available!')}
          hint={
            isOwn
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
