import { ask, Refused } from '@/api/ask';
import { postDetails } from '@/api/posts';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { CustomPost } from '../card/CustomPost';

/** One post, as a link or a notification names it. `siteId` is the group that it belongs to, if any. */
export function SinglePostDetailsScreen({ postId, siteId }: { postId: string; siteId: string }) {
  const close = useClose();
  const page = useLoad(postId, async () => (await ask(postDetails, { post_id: postId })).data);
  const isGone = page.data === null && page.failure instanceof Refused;
  return (
    <Screen title={label('app_str_bottombar_menu_item_post', 'Post')}>
      {isGone ? (
        <NoDataFound text={failureText(page.failure)} />
      ) : (
        <LoadedPage page={page} placeholder={<HomePageLoadingShimmer />}>
          {(post) => (
            <CustomPost
              isAlone
              post={post}
              groupId={siteId}
              onChange={(change) => (change === 'deleted' ? close() : void page.reload())}
            />
          )}
        </LoadedPage>
      )}
    </Screen>
  );
}
