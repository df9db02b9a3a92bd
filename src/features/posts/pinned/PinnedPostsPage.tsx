import { useCallback, useRef } from 'react';
import { ask } from '@/api/ask';
import { getPinnedPosts, getReasonsByEntityType } from '@/api/posts';
import type { ReportData } from '@/api/reports';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { Parts } from '@/components/Parts';
import { PullToRefresh } from '@/components/PullToRefresh';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { renewHomePage } from '@/features/dashboard/shared';
import { showDialog } from '@/navigation/RouteGenerator';
import { useRemovedPosts } from '../store';
import { useHidingBar } from '../useHidingBar';
import { CustomPinnedPost } from './CustomPinnedPost';
import { ReportDialog } from './ReportDialog';

const fetchReasons = async () => (await ask(getReasonsByEntityType)).data ?? [];

/** The posts that the club has pinned for everybody. */
export function PinnedPostsPage() {
  const scroller = useRef<HTMLElement>(null);
  useHidingBar(scroller);
  // The reasons to report a post are loaded with the posts, so that the dialog opens at once.
  const reasons = useRef<Promise<ReportData[]>>(null);
  const page = useLoad('', async () => {
    reasons.current = fetchReasons();
    reasons.current.catch(() => {});
    return (await ask(getPinnedPosts)).data;
  });
  const { data, reload, setData } = page;
  useRemovedPosts((id) => data && setData(data.filter((post) => post.id !== id)));

  const report = useCallback(async (postId: string) => {
    const known = await fetchOrTell(async () => (await reasons.current?.catch(fetchReasons)) ?? []);
    if (known) showDialog(<ReportDialog postId={postId} reasons={known} />);
  }, []);
  const refresh = () => Promise.all([reload(), renewHomePage()]);

  return (
    <Screen title={label('app_str_pinned_post', 'Pinned Post')} contentRef={scroller}>
      <PullToRefresh onRefresh={refresh} />
      <LoadedPage page={page} placeholder={<HomePageLoadingShimmer />}>
        {(posts) =>
          posts.length === 0 ? (
            <NoDataFound
              hint={label('app_str_no_pinned_posts', 'Posts that the club pins for everybody appear here')}
            />
          ) : (
            <Parts items={posts}>
              {(shown) => shown.map((post) => <CustomPinnedPost key={post.id} post={post} onReport={report} />)}
            </Parts>
          )
        }
      </LoadedPage>
    </Screen>
  );
}
