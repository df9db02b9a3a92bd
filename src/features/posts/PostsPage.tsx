/*
 * Builds the home feed. A page of posts goes from the backend through loadPage into the paged
 * list, and from there through the card renderer to the screen. The first page has extra duties:
 * it renews the number of pinned posts, is stored on the device, and on later loads renews the
 * rest of Home. The scroller is shared by the bar, the row keeper, the floating button and the
 * refresh, so all of them must get the same ref.
 */
import { Bell, MapPin, Menu, Pin, Quote, Store } from 'lucide-react';
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { ask } from '@/api/ask';
import { getAllPosts, getPinnedPosts } from '@/api/posts';
import { FloatingButton } from '@/components/FloatingButton';
import { PaginationListing } from '@/components/PaginationListing';
import { HomePageLoadingShimmer } from '@/components/placeholders/placeholders';
import { useIsScrollingDown } from '@/components/useIsScrollingDown';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { CustomTopButton, homeFeedRefresh, openMenu, renewHomePage } from '@/features/dashboard/shared';
import { CommonBusinessListingScreen } from '@/features/directory';
import { NotificationList } from '@/features/notifications';
import { WriteQuote } from '@/features/quotes';
import { useOpenPage } from '@/navigation/hooks';
import { PageTitle } from '@/navigation/PageTitle';
import { PinnedPostsPage } from '.';
import { BreakingNews } from './header/BreakingNews';
import { TopShareButton } from './header/TopShareButton';
import { NoPosts } from './NoPosts';
import styles from './PostsPage.module.css';
import { readStoredPosts, storePosts } from './storedPosts';
import { usePostCards } from './usePostCards';
import { useSteadyRows } from './useSteadyRows';

interface PostsPageProps {
  scrollRef?: RefObject<HTMLElement | null>;
  /** Whether something lies over the posts, but not over the bar and the news above them. */
  isCovered?: boolean;
}

/** The home feed. It begins with the posts stored last time; new ones take their place when they come. */
export function PostsPage({ scrollRef, isCovered }: PostsPageProps) {
  const openPage = useOpenPage();
  const ownRef = useRef<HTMLElement>(null);
  // A parent that needs the scroll position passes its own ref. Otherwise the page keeps one for
  // itself.
  const scroller = scrollRef ?? ownRef;
  const [pinned, setPinned] = useState(0);
  // Only the number of pinned posts is kept. If the request fails, the last number stands.
  const countPinned = () => ask(getPinnedPosts).then(({ data }) => setPinned(data.length));

  /**
   * Whether the posts have been loaded before. From then on, loading them anew also renews the rest of Home, which the
   * dashboard has loaded at the start.
   */
  const isRenewed = useRef(false);
  // The side requests aren't awaited and their failures are swallowed, so they can neither delay
  // nor fail the feed.
  const loadPage = async (page: number) => {
    const isFirst = page === 1;
    if (isFirst) countPinned().catch(() => {});
    if (isFirst && isRenewed.current) renewHomePage().catch(() => {});
    // Set before the posts are asked for, so a retry after a failed first load already renews the
    // rest of Home.
    isRenewed.current = true;
    const question = { user_id: '', limit: isFirst ? 20 : 10, page, isMyVillage: '' };
    const { data, loadMore } = await ask(getAllPosts, question);
    // Reached only once the request has succeeded, so a failure leaves the stored posts as they
    // were. Later pages aren't stored.
    if (isFirst) storePosts(data).catch(() => {});
    return { items: data, more: hasMore(loadMore) };
  };
  // Keeps the card being read at its place on the screen when posts are added or reordered above
  // it.
  const holdRows = useSteadyRows(scroller);
  // The id is what tells posts apart, so one that slips from one page to the next while the member
  // scrolls isn't shown twice.
  const feed = usePagedList('feed', loadPage, ({ id }) => id, readStoredPosts, holdRows);
  const draw = usePostCards(feed);

  // Taken out of the feed so that the effect depends on this function alone and not on the whole
  // list object.
  const { refresh } = feed;
  // What subscribe returns is handed to React as the effect's cleanup, so it must stay the arrow
  // function's result.
  useEffect(
    () =>
      homeFeedRefresh.subscribe(() => {
        // A new post stands at the top.
        scroller.current?.scrollTo(0, 0);
        void refresh();
      }),
    [scroller, refresh],
  );

  // While covered, the posts are inert: they stay visible but take neither taps nor focus. The
  // floating button lies outside that element, so it has to be left out separately.
  return (
    <>
      <main ref={scroller} className={styles.feed}>
        <TopBar scroller={scroller} />
        <BreakingNews />
        <div inert={isCovered}>
          <PaginationListing
            list={feed}
            header={<TopShareButton />}
            placeholder={<HomePageLoadingShimmer />}
            empty={<NoPosts />}
            hasTallRows
          >
            {draw}
          </PaginationListing>
        </div>
      </main>
      {pinned > 0 && !isCovered && (
        <FloatingButton
          scroller={scroller}
          Icon={Pin}
          text={label('app_str_pinned_post', 'Pinned Post')}
          onClick={() => openPage(<PinnedPostsPage />)}
        />
      )}
    </>
  );
}

/** The bar above the feed. It hides while the member scrolls on. */
function TopBar({ scroller }: { scroller: RefObject<HTMLElement | null> }) {
  const openPage = useOpenPage();
  const isHidden = useIsScrollingDown(scroller);
  // Returns a handler. The page's element is created when the bar renders, but the page mounts
  // only on a tap.
  const open = (page: ReactNode) => () => openPage(page);
  // Both business buttons open the same screen outside of any group. Only the type differs.
  const businesses = (screenType: 'nearBy' | 'verifiedBusinesses') =>
    open(<CommonBusinessListingScreen screenType={screenType} isFromGroup={false} groupId="" />);
  return (
    <header className={styles.bar} data-hidden={isHidden}>
      <CustomTopButton Icon={Menu} name={label('app_str_menu', 'Menu')} onClick={openMenu} />
      <PageTitle>
        <span>{globals.app_name}</span>
      </PageTitle>
      <CustomTopButton
        Icon={Quote}
        name={label('app_str_create_banner', 'Create Banner')}
        onClick={open(<WriteQuote openingSource="postPage" isPostModerate />)}
      />
      <CustomTopButton
        Icon={Store}
        name={label('app_str_home_tab_premium_businesses', 'Premium businesses')}
        onClick={businesses('verifiedBusinesses')}
      />
      <CustomTopButton
        Icon={Bell}
        name={label('app_str_title_notifications', 'Notifications')}
        onClick={open(<NotificationList />)}
      />
      <button type="button" className={styles.nearby} onClick={businesses('nearBy')}>
        <MapPin size={16} aria-hidden="true" />
        {label('app_str_home_tab_near_by_businesses', 'Nearby')}
      </button>
    </header>
  );
}
