import { House, type LucideIcon, Newspaper, PencilLine, Search, UsersRound } from 'lucide-react';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { ask } from '@/api/ask';
import { getBrandingData } from '@/api/home';
import { doubtRefresh, renewViews } from '@/api/sendChange';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { forThisMember } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { Pref } from '@/core/Pref';
import { useRefreshed } from '@/core/Refresh';
import { isSignedIn } from '@/features/authentication/shared';
import { DiscoverList } from '@/features/directory';
import { GroupListTabs } from '@/features/groups';
import { fetchLinkedPages, openWhatComesIn } from '@/features/links/shared';
import { MarketPlacePage } from '@/features/marketplace';
import { PushNotificationService } from '@/features/notifications/shared';
import { BrandingBanner, WriteQuote } from '@/features/quotes';
import { homeWanted, leaveToFirst } from '@/navigation/home';
import { PlaceContext, useBackGuard, useOnTop } from '@/navigation/hooks';
import { fetchScreensWhileIdle } from '@/navigation/lazyScreen';
import { PageStack } from '@/navigation/PageStack';
import { showPage } from '@/navigation/RouteGenerator';
import { StackView } from '@/navigation/StackView';
import { lightHaptic } from '@/platform/device';
import { onResume } from '@/platform/lifecycle';
import styles from './DashboardScreen.module.css';
import { HomeBody } from './HomeBody';
import {
  hidepersistentTabControllerHome,
  homeFeedRefresh,
  loadHomePage,
  loadInstructionData,
  offerVerification,
  refreshBusiness,
} from './shared';
import { checkCommunity, setCurrentLocation } from './startChecks';
import { checkUserVerification } from './verification';

const EXIT_WINDOW = 2000;
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** The tabs, each with a stack of its own. Search and Banner open pages over the dashboard instead. */
type TabName = 'home' | 'market' | 'groups';
interface BarItem {
  text: string;
  Icon: LucideIcon;
  tab?: TabName;
  open?: () => ReactNode;
}

const barItems = (): BarItem[] => [
  { tab: 'home', text: label('app_str_bottombar_menu_item_home', 'Home'), Icon: House },
  { tab: 'market', text: label('app_str_market_place', 'Market place'), Icon: Newspaper },
  { text: label('app_str_home_tab_search', 'Search'), Icon: Search, open: () => <DiscoverList /> },
  { tab: 'groups', text: label('app_str_groups', 'Groups'), Icon: UsersRound },
  {
    text: label('app_str_bottombarbanner', 'Banner'),
    Icon: PencilLine,
    open: () => <WriteQuote openingSource="bottomTab" />,
  },
];

function startTab(page: ReactNode): PageStack {
  const stack = new PageStack();
  stack.reset(page);
  return stack;
}

async function showBrandingBanner(): Promise<void> {
  if (!(await Pref.canVisibleBrandingData())) return;
  const { data } = await forThisMember(ask(getBrandingData));
  void lightHaptic();
  showPage(<BrandingBanner data={data} />);
}

/** Runs all jobs at once. One that fails stops no other, and leaves everything as it was. */
const run = (...jobs: (() => Promise<unknown>)[]) => Promise.allSettled(jobs.map((job) => job()));

/** Renews what the device has stored of the member, which is as old as the pages. */
const refreshRecord = () => run(refreshBusiness, checkUserVerification);

/** Joins events that were paid for while the app was closed. Few members need that, so its code is fetched here. */
const joinPaidEvents = async () => (await import('@/features/payments/shared')).joinPaidEvents();

/** Fetches the code of screens not opened yet. They then open without a connection, too, as from links. */
async function fetchOtherScreens(): Promise<void> {
  await fetchScreensWhileIdle();
  await run(fetchLinkedPages);
}

/**
 * The page that signed-in members start on: the tabs, the bar to choose them, and the back button, which ends the app
 * when it is pressed twice.
 */
export function DashboardScreen({ isFromRegistration }: { isFromRegistration: boolean }) {
  const feed = useRef<HTMLElement>(null);
  const bar = useRef<HTMLElement>(null);
  const [tab, setTab] = useState<TabName>('home');
  const [tabs] = useState(() => ({
    home: startTab(<HomeBody feedRef={feed} onSkip={() => bar.current!.querySelector('button')!.focus()} />),
    market: startTab(<MarketPlacePage noBack />),
    groups: startTab(<GroupListTabs noBack />),
  }));
  const [visited] = useState(() => new Set<TabName>());
  visited.add(tab);
  const onTop = useOnTop();
  const barHidden = useObservable(hidepersistentTabControllerHome);
  const exitPending = useRef(false);

  useEffect(() => {
    const checkVerification = async () => {
      if ((await checkUserVerification()) && !isFromRegistration) offerVerification();
    };
    const news = [showBrandingBanner, loadHomePage, loadInstructionData];
    void run(checkVerification, checkCommunity, ...news, refreshBusiness, setCurrentLocation, openWhatComesIn)
      // These come last, so that they delay nothing that the dashboard needs.
      .then(() => run(joinPaidEvents, fetchOtherScreens));
    return onResume(async (away) => {
      // When a session ends by itself, the sign-in lies over the dashboard.
      if (!(await isSignedIn())) return;
      void run(checkVerification);
      // Choosing a photo counts as a return, too. After so short a time, hardly anything else has changed.
      if (away > MINUTE) void run(refreshBusiness, joinPaidEvents);
      if (away > HOUR) renewViews();
      // The back end sends the ages of posts as texts, which grow out of date.
      else if (away > HOUR / 2 && feed.current?.scrollTop === 0) homeFeedRefresh.raise();
    });
  }, [isFromRegistration]);
  useRefreshed(refreshRecord, doubtRefresh);
  useEffect(() => PushNotificationService.openTappedMessages(), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another tab is another page
  useEffect(() => MyApp.removePageMessages(), [tab]);
  useEffect(() => () => hidepersistentTabControllerHome.set(false), []);

  useBackGuard(() => {
    if (tabs[tab].back()) return true;
    if (tab !== 'home') {
      setTab('home');
      return true;
    }
    if (feed.current && feed.current.scrollTop > 0) {
      feed.current.scrollTop = 0;
      return true;
    }
    if (exitPending.current) return false;
    exitPending.current = true;
    setTimeout(() => {
      exitPending.current = false;
    }, EXIT_WINDOW);
    MyApp.showToast(label('app_str_press_back_again', 'Press again back button to exit.'));
    return true;
  });

  const showHome = useCallback(() => {
    setTab('home');
    leaveToFirst(tabs.home);
  }, [tabs]);
  useRefreshed(showHome, homeWanted);

  function press({ tab: pressed, open }: BarItem): void {
    if (open) showPage(open());
    else if (pressed === tab) {
      // On the first page, closes what lies over it: the home panel.
      leaveToFirst(tabs[tab], () => tabs[tab].back());
    } else if (pressed) setTab(pressed);
  }

  return (
    <>
      <div className={styles.tabs}>
        {[...visited].map((name) => (
          <div key={name} className={name === tab ? styles.tab : styles.otherTab} inert={name !== tab}>
            <PlaceContext value={{ stack: tabs[name], id: 0, onTop: onTop && name === tab }}>
              <StackView stack={tabs[name]} />
            </PlaceContext>
          </div>
        ))}
      </div>
      <nav ref={bar} className={barHidden ? styles.barHidden : styles.bar} inert={barHidden}>
        {barItems().map((item, index) => (
          <button
            type="button"
            key={item.text}
            className={index === 2 ? styles.middle : styles.item}
            aria-current={item.tab === tab ? 'page' : undefined}
            onClick={() => press(item)}
          >
            {/* The middle one is round, and reaches out of the bar. */}
            <item.Icon data-floor size={index === 2 ? 26 : 23} strokeWidth={item.tab === tab ? 2.4 : 1.9} />
            <span>{item.text}</span>
          </button>
        ))}
      </nav>
    </>
  );
}
