import { Funnel } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { openBusinessFilter } from '../BusinessFilterScreen';
import { type Tab, tabList, tabName } from './kinds';
import { AllResults, KindResults } from './ResultLists';
import { SearchBar, SearchBoxButton } from './SearchBar';
import styles from './SearchListTab.module.css';

/** Everything that a search finds, with a tab for each kind. */
export function SearchListTab({ query, kind }: { query: string; kind: Tab }) {
  const close = useClose();
  // Tabs stay as they were left; a tab's results are asked for when it is first opened.
  const [{ tab, opened }, setTabs] = useState({ tab: kind, opened: [kind] });
  const [filter, setFilter] = useState({ city: '', state: '', changes: 0 });
  const [isLoading, setLoading] = useState(true);
  const { city, state, changes } = filter;

  const show = (next: Tab) => setTabs((before) => ({ tab: next, opened: [...new Set([...before.opened, next])] }));

  function applyFilter(newCity: string, newState: string): void {
    setFilter({ city: newCity, state: newState, changes: changes + 1 });
    setTabs({ tab: 'all', opened: ['all'] });
  }

  return (
    <>
      <SearchBar
        action={
          <button
            type="button"
            className={styles.filter}
            aria-label={label('app_str_filter', 'Filter')}
            onClick={() => {
              void lightHaptic();
              openBusinessFilter({ initialCity: city, initialState: state, onFilter: applyFilter });
            }}
          >
            <Funnel size={22} />
          </button>
        }
      >
        <SearchBoxButton text={query} onClick={() => close()} />
      </SearchBar>
      <Chips tab={tab} isLoading={isLoading} onChoose={show} />
      <div className={styles.tabs}>
        {opened.map((one) => {
          const isShown = one === tab;
          const results = { question: { query, city, state }, isShown, onLoading: setLoading };
          return (
            <main key={`${changes} ${one}`} className={isShown ? styles.tab : styles.otherTab} inert={!isShown}>
              {one === 'all' ? <AllResults {...results} onViewAll={show} /> : <KindResults {...results} kind={one} />}
            </main>
          );
        })}
      </div>
    </>
  );
}

interface ChipsProps {
  tab: Tab;
  isLoading: boolean;
  onChoose: (tab: Tab) => void;
}

/** One request runs at a time, so the chips wait for it. */
function Chips({ tab, isLoading, onChoose }: ChipsProps) {
  const row = useRef<HTMLElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another tab has another chip
  useEffect(() => {
    row.current?.querySelector('[aria-current]')?.scrollIntoView({ inline: 'center', block: 'nearest' });
  }, [tab]);

  function choose(next: Tab): void {
    if (isLoading) return;
    void lightHaptic();
    onChoose(next);
  }

  return (
    <nav ref={row} className={styles.chips}>
      {tabList.map((one) => (
        <button
          type="button"
          key={one}
          aria-current={one === tab ? 'page' : undefined}
          aria-disabled={isLoading}
          onClick={() => choose(one)}
        >
          {tabName(one)}
        </button>
      ))}
    </nav>
  );
}
