import { useState } from 'react';
import { LoadedPage } from '@/components/LoadedPage';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { useClose, useOnTop } from '@/navigation/hooks';
import { CustomPost } from '../card/CustomPost';
import { loadPost, useRemovedPosts } from '../store';

/** The page of one post, opened by a link or a notification. `siteId` is the post's group, if any. */
export function SinglePostDetailsScreen({ postId, siteId }: { postId: string; siteId: string }) {
  const close = useClose();
  const isInUse = useOnTop();
  const [removals, setRemovals] = useState(0);
  const page = useLoad({ postId, removals }, () => loadPost(postId));
  useRemovedPosts((id) => {
    if (id !== page.data?.id) return;
    isInUse ? close() : setRemovals(removals + 1);
  });
  return (
    <Screen title={label('app_str_bottombar_menu_item_post', 'Post')}>
      <LoadedPage mayBeGone page={page} placeholder={<HomePageLoadingShimmer />}>
        {(post) => <CustomPost isAlone mayChange post={post} groupId={siteId} />}
      </LoadedPage>
    </Screen>
  );
}
