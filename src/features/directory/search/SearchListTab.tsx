/*
 * Holds the chosen tab, the filter and the loading flag for the results of one query. The query
 * and filter together form the question that the tabs load by, and the tab in use reports back
 * through onLoading. Tapping the search box closes the page, which leads back to the one below it.
 */
import { useState } from 'react';
import { SearchBar } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { ActiveFilter, type BusinessFilter, everywhere, FilterButton } from '../BusinessFilter';
import { type Tab, tabList, tabName } from './kinds';
import { AllResults, KindResults } from './ResultLists';
import { SearchBoxButton } from './SearchBoxButton';
import styles from './SearchListTab.module.css';

/** Everything that a search finds, with a tab for each kind. */
export function SearchListTab({ query, kind }: { query: string; kind: Tab }) {
  const close = useClose();
  // The kind only sets the first tab; after that the state is the page's own.
  const [tab, setTab] = useState(kind);
  const [filter, setFilter] = useState(everywhere);
  // True from the start, so that no other tab can be chosen before the first one has reported.
  const [isLoading, setLoading] = useState(true);
  const results = { question: { query, ...filter }, onLoading: setLoading };

  /** Opens another tab, unless a request is under way: only one runs at a time. */
  function choose(next: Tab): void {
    if (isLoading) return;
    void lightHaptic();
    setTab(next);
  }
  function applyFilter(next: BusinessFilter): void {
    // Results under a new filter begin at the tab for all kinds, whichever tab was open before.
    setFilter(next);
    setTab('all');
  }

  // The key on Tabs changes with the city or state, so React discards the old tabs along with
  // their loaded lists and scroll of pages.
  return (
    <>
      <SearchBar
        title={label('app_str_search_results', 'Results')}
        action={<FilterButton filter={filter} onFilter={applyFilter} />}
      >
        <SearchBoxButton text={query} onClick={() => close()} />
      </SearchBar>
      <ActiveFilter filter={filter} onFilter={applyFilter} />
      <Screen fills>
        <div className={styles.tabs} data-loading={isLoading}>
          <Tabs
            hasChips
            // Another filter loads all tabs anew.
            key={`${filter.city} ${filter.state}`}
            label={label('app_str_search_results', 'Results')}
            tabs={tabList.map((id) => ({
              id,
              title: tabName(id),
              content:
                id === 'all' ? <AllResults {...results} onViewAll={setTab} /> : <KindResults {...results} kind={id} />,
            }))}
            selected={tab}
            onSelect={(id) => choose(id as Tab)}
          />
        </div>
      </Screen>
    </>
  );
}
