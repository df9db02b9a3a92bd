/*
 * Puts the news lists into tabs, with search and settings in the bar and the button for authors
 * floating above. The tabs follow the observed categories, so they change when those do. Choosing
 * other settings raises newsRefresh, to which the lists in the tabs respond by loading again, so
 * this screen passes them nothing itself.
 */
import { Search, SlidersHorizontal } from 'lucide-react';
import { type ReactNode, useRef } from 'react';
import { IconButton } from '@/components/IconButton';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { AssetPath } from '@/core/AssetPath';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { NewsSettings } from '..';
import { newsCategories, newsRefresh } from '../shared';
import { AuthorButton } from './AuthorButton';
import styles from './NewsDashboard.module.css';
import { BreakingNews, HomeNews, NewsList } from './NewsList';
import { SearchNewsScreen } from './SearchNewsScreen';

/** The news in tabs. Home and the breaking news are there at once, the categories join them. */
export function NewsDashboard() {
  // Filled by Screen and read by AuthorButton, which stands outside the screen but has to know the
  // element that scrolls.
  const scroller = useRef<HTMLElement>(null);
  // May be empty at first. The two fixed tabs don't depend on it, so there is something to read
  // even if the categories never come.
  const categories = useObservable(newsCategories);
  const title = label('app_str_discover_news', 'Discover News');
  // Builds the entry for one tab. Home has the id '' and the breaking news '-1', while the others
  // use their category_id, so all of them share one set of ids.
  const tab = (id: string, name: string, list: ReactNode) => ({
    id,
    title: name,
    content: <div className={styles.list}>{list}</div>,
  });
  return (
    <>
      <Screen title={title} actions={<Actions />} contentRef={scroller}>
        {globals.application_id === '1' && <img src={AssetPath.news_logo} alt="" className={styles.logo} />}
        <div className={styles.tabs}>
          <Tabs
            inScroller
            noSwipe
            label={title}
            tabs={[
              tab('', label('app_str_bottombar_menu_item_home', 'Home'), <HomeNews />),
              tab('-1', label('app_str_break_news', 'Breaking News'), <BreakingNews />),
              ...categories.map(({ category_id, name }) =>
                tab(category_id, name, <NewsList category_id={category_id} />),
              ),
            ]}
          />
        </div>
      </Screen>
      <AuthorButton scroller={scroller} />
    </>
  );
}

function Actions() {
  const openPage = useOpenPage();
  // The haptic isn't awaited, so the page opens without waiting for it.
  function search(): void {
    void lightHaptic();
    openPage(<SearchNewsScreen />);
  }
  function choose(): void {
    void lightHaptic();
    // The settings close with a result only if the news should be loaded again. Leaving them in
    // another way gives none, and the lists stay as they are.
    openPage<'refresh'>(<NewsSettings />, {
      callback: (result) => result && newsRefresh.raise(),
    });
  }
  return (
    <>
      <IconButton name={label('app_str_home_tab_search', 'Search')} onClick={search}>
        <Search size={22} />
      </IconButton>
      <IconButton name={label('app_str_settings', 'Settings')} onClick={choose}>
        <SlidersHorizontal size={22} />
      </IconButton>
    </>
  );
}
