import { Bell, MapPin, Menu, Store } from 'lucide-react';
import { type RefObject, useEffect, useState } from 'react';
import { ask } from '@/api/ask';
import { getAllPosts, type Post } from '@/api/posts';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Bar, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { CustomTopButton, homeFeedRefresh, instructionDataNotifier, openMenu } from '@/features/dashboard/shared';
import { CommonBusinessListingScreen } from '@/features/directory';
import { InstructionBannerTop } from '@/features/links/shared';
import { NotificationList } from '@/features/notifications';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { PostRow } from './PostRow';
import styles from './PostsPage.module.css';

const draw = (post: Post) => <PostRow post={post} />;

/** The community's posts, plainly. */
export function PostsPage({ scrollRef }: { scrollRef?: RefObject<HTMLElement | null> }) {
  const feed = usePagedList('feed', async (page) => {
    const limit = page === 1 ? 20 : 10;
    const { data, loadMore } = await ask(getAllPosts, { user_id: '', limit, page, isMyVillage: '' });
    return { items: data, more: hasMore(loadMore) };
  });
  const { refresh } = feed;
  useEffect(() => homeFeedRefresh.subscribe(() => void refresh()), [refresh]);
  return (
    <>
      <TopBar />
      <main ref={scrollRef} className={styles.feed}>
        <InstructionBanner isFirstLoad={feed.isFirstLoad} />
        <PaginationListing list={feed} placeholder={<HomePageLoadingShimmer />} empty={<NoDataFound />}>
          {draw}
        </PaginationListing>
      </main>
    </>
  );
}

function TopBar() {
  const stack = useStack();
  const openBusinesses = (screenType: 'nearBy' | 'verifiedBusinesses') =>
    RouteGenerator.newPageWithouName(
      stack,
      <CommonBusinessListingScreen screenType={screenType} isFromGroup={false} groupId="" />,
    );
  return (
    <header className={styles.bar}>
      <CustomTopButton Icon={Menu} name={label('app_str_menu', 'Menu')} onClick={openMenu} />
      <h1>
        <span>{globals.app_name}</span>
      </h1>
      <CustomTopButton
        Icon={Store}
        name={label('app_str_home_tab_premium_businesses', 'Premium businesses')}
        onClick={() => openBusinesses('verifiedBusinesses')}
      />
      <CustomTopButton
        Icon={Bell}
        name={label('app_str_title_notifications', 'Notifications')}
        onClick={() => RouteGenerator.newPageWithouName(stack, <NotificationList />)}
      />
      <button type="button" className={styles.nearby} onClick={() => openBusinesses('nearBy')}>
        <MapPin size={16} aria-hidden="true" />
        {label('app_str_home_tab_near_by_businesses', 'Nearby')}
      </button>
    </header>
  );
}

/** What the club's office points at, until the member closes it. Its place is kept while it is on its way. */
function InstructionBanner({ isFirstLoad }: { isFirstLoad: boolean }) {
  const stack = useStack();
  const instruction = useObservable(instructionDataNotifier);
  const [isClosed, setIsClosed] = useState(false);
  const [keepsPlace, setKeepsPlace] = useState(false);
  // Posts on view don't move up when it turns out that there is nothing above them.
  if (!isFirstLoad && instruction === undefined && !keepsPlace) setKeepsPlace(true);
  if (isClosed || (instruction === null && !keepsPlace)) return null;
  return (
    <div className={styles.instruction}>
      {instruction === undefined && (
        <CustomShimmer>
          <Bar height={100} radius={8} />
        </CustomShimmer>
      )}
      {instruction && (
        <InstructionBannerTop
          instruction={instruction}
          onOpen={() => void RouteGenerator.navigateToInstructionScreen(stack, instruction)}
          onClose={() => setIsClosed(true)}
        />
      )}
    </div>
  );
}
