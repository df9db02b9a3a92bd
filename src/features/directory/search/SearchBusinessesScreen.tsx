import { X } from 'lucide-react';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { CustomLinearLoading } from '@/components/CustomLinearLoading';
import { BorderlessStringTextField } from '@/components/fields';
import { Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { Pref, type RecentData } from '@/core/Pref';
import { useOnTop, useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import type { Suggestions } from './entries';
import type { Tab } from './kinds';
import { RecentSearches } from './RecentSearches';
import { QrCodeButton, SearchBar } from './SearchBar';
import barStyles from './SearchBar.module.css';
import styles from './SearchBusinessesScreen.module.css';
import { SearchListTab } from './SearchListTab';
import { SuggestionList } from './SuggestionList';
import { PAUSE, SHORTEST, useSuggestions } from './useSuggestions';

/** Suggests entries of the directory while the member types, and shows the last searches before that. */
export function SearchBusinessesScreen() {
  const stack = useStack();
  const field = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  const [{ text, searchData, isLoading, hasAsked }, setText] = useSuggestions();
  const [stored, loadRecent] = useRecentSearches();
  const recentList = hasAsked ? [] : stored;
  const isRecordEmpty = recentList.length === 0 && hasNoMatch(searchData);

  useEffect(() => {
    if (text === '') loadRecent();
  }, [text, loadRecent]);

  /** Coming back from the results, the member finds in the field what they were for. */
  function openResults(query: string, kind: Tab): void {
    setText(query);
    RouteGenerator.newPageWithouName(stack, <SearchListTab query={query} kind={kind} />);
  }

  const submit = useSubmission(text.length >= SHORTEST && !isRecordEmpty, () => openResults(text, 'all'));

  function empty(): void {
    setText('');
    field.current?.focus();
  }

  return (
    <>
      <SearchBar>
        <BorderlessStringTextField
          ref={field}
          hint={label('app_str_search_here', 'Search here')}
          value={text}
          onChange={setText}
          onSubmitted={submit}
          autoFocus
          autoComplete="off"
          enterKeyHint="done"
        />
        {text === '' ? (
          <QrCodeButton />
        ) : (
          <button type="button" className={barStyles.icon} aria-label={label('app_str_clear', 'Clear')} onClick={empty}>
            <X size={20} />
          </button>
        )}
      </SearchBar>
      <div className={styles.progress}>{isLoading && <CustomLinearLoading />}</div>
      <Screen>
        <RecentSearches entries={recentList} onSearch={openResults} onCleared={loadRecent} />
        {searchData && !isRecordEmpty && <SuggestionList found={searchData} query={text} onSearch={openResults} />}
        <p role="status" className={styles.none}>
          {isRecordEmpty && label('app_str_no_result_found_msg', 'Sorry, no results found for your search term!')}
        </p>
      </Screen>
    </>
  );
}

/** Whether every list came, and came empty. */
function hasNoMatch(found: Suggestions | null): boolean {
  if (!found) return false;
  const { businessList, placeList, categoryList, personList } = found;
  return [businessList, placeList, categoryList, personList].every((entries) => entries?.length === 0);
}

function useRecentSearches(): [RecentData[], load: () => void] {
  const [entries, setEntries] = useState<RecentData[]>([]);
  const load = useCallback(() => void Pref.getRecentBusiness().then(setEntries), []);
  return [entries, load];
}

/** Sends a finished text after the pause in which it may turn out that nothing matches, or another page opens. */
function useSubmission(isPossible: boolean, send: () => void): () => void {
  const [isWaiting, setWaiting] = useState(false);
  const onTop = useOnTop();
  const finish = useEffectEvent(() => {
    setWaiting(false);
    if (isPossible && onTop) send();
  });
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => finish(), PAUSE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return () => isPossible && setWaiting(true);
}
