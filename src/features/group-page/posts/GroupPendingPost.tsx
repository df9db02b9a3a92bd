import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { useGroupPosts } from './useGroupPosts';

/** The posts of a group that wait for its administrator. */
export function GroupPendingPost({ siteId }: { siteId: string }) {
  const { list, draw } = useGroupPosts(siteId, { isPending: true });
  return (
    <Screen title={label('app_str_pending_post', 'Pending Post')}>
      <PaginationListing list={list} placeholder={<HomePageLoadingShimmer />} empty={<NoDataFound />}>
        {draw}
      </PaginationListing>
    </Screen>
  );
}
