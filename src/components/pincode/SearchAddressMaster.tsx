/*
 * Filters an observed list of places by the typed text and hands the chosen entry to the caller.
 * Entries, loading and failure come from one observable, so the page redraws as they change. If
 * nothing matches and adding is allowed, the typed text itself can be chosen.
 */
import { CirclePlus } from 'lucide-react';
import { useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { type Observable, useObservable } from '@/core/observable';
import { useClose } from '@/navigation/hooks';
import { ChoiceList } from '../ChoiceList';
import { LoadFailed, NoDataFound } from '../Notice';
import { LoadSpinner } from '../placeholders/LoadSpinner';
import { SearchHeader } from '../places/SearchHeader';
import { Screen } from '../Screen';
import { useResultsTold } from '../useResultsTold';
import { usePausedText } from '../useSearch';
import type { AddressEntry } from './address';
import { type Choices, type Level, levelNames } from './addressLists';
import styles from './SearchAddressMaster.module.css';

interface SearchAddressMasterProps {
  level: Level;
  /**
   * Observed instead of passed as a plain list, so the page can be open while entries are still
   * loading.
   */
  choices: Observable<Choices>;
  /** Why there may be nothing to choose from. */
  empty?: string;
  /** Whether a name that matches nothing may be added by typing it. */
  isAddAllowed: boolean;
  onSelect: (entry: AddressEntry) => void;
}

/** The page on which a country, a state, a district or a city is chosen. */
export function SearchAddressMaster({ level, choices, empty, isAddAllowed, onSelect }: SearchAddressMasterProps) {
  const { entries, isLoading, failed } = useObservable(choices);
  const [search, setSearch] = useState('');
  const close = useClose();
  // The field keeps what was typed; matching and adding ignore spaces at the ends, so spaces alone
  // filter nothing.
  const typed = search.trim();
  // Matches anywhere in a name, in either case: "nag" keeps Nagpur and Jamnagar. `onChoose` gives
  // an index into this list, not into `entries`.
  const shown = entries.filter(({ name }) => name.toLowerCase().includes(typed.toLowerCase()));
  useResultsTold(usePausedText(typed), { items: shown, isLoading, failure: failed?.failure });

  function choose(entry: AddressEntry): void {
    // Listed and typed places both end here; a typed one carries the id "0".
    onSelect(entry);
    close();
  }

  // Entries stay in view beside the spinner or the failure notice. Adding is offered only after
  // loading has ended without failure, or a place could be added that is about to arrive.
  return (
    <>
      <SearchHeader
        title={levelNames[level]()}
        hint={label('app_str_search_here', 'Search here')}
        value={search}
        onChange={setSearch}
      />
      <Screen>
        <ChoiceList texts={shown.map(({ name }) => name)} onChoose={(index) => choose(shown[index]!)} />
        {isLoading && <LoadSpinner />}
        {failed && <LoadFailed failure={failed.failure} onRetry={failed.retry} />}
        {shown.length === 0 && !isLoading && !failed && isAddAllowed && (
          <div className={styles.none}>
            {typed && (
              <button type="button" className={styles.add} onClick={() => choose({ name: typed, id: '0' })}>
                <CirclePlus size={24} aria-label={label('app_str_add', 'Add')} />
                {typed}
              </button>
            )}
            <NoDataFound
              text={entries.length === 0 ? empty : undefined}
              hint={typed && hintFor(typed, entries.length > 0)}
            />
          </div>
        )}
      </Screen>
    </>
  );
}

/** Lists have their names in English letters. Whoever types others would add a place that is listed already. */
const hintFor = (typed: string, hasList: boolean): string =>
  hasList && /[\u0900-\u0aff]/.test(typed)
    ? label('app_str_city_not_found', 'Try another spelling in English letters, or only a part of the name')
    : label('app_str_add_typed_place', 'Tap the name above to add it');
