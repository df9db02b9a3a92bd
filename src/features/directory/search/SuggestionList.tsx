/*
 * Turns the suggestions for a text into a group per kind and remembers what the member picks.
 * Entries are converted by toEntry, and a tap stores them in Pref before openEntry shows them. The
 * last row of a group stores the text itself and then searches for it within that kind, so both
 * sorts of pick can turn up in RecentSearches.
 */
import { Building2, LayoutGrid, type LucideIcon, MapPin, Search, UsersRound } from 'lucide-react';
import type { FoundEntry, Suggestions } from '@/api/directory';
import { Parts } from '@/components/Parts';
import { RoundNetworkImage } from '@/components/pictures/tiles';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import { Pref } from '@/core/Pref';
import { useStack } from '@/navigation/hooks';
import { BoldTextPortion } from './BoldTextPortion';
import { type Entry, toEntry } from './entries';
import { inKinds, type Kind, type Tab } from './kinds';
import { openEntry } from './openEntry';
import { SearchRow } from './SearchRow';
import styles from './SuggestionList.module.css';

interface SuggestionListProps {
  found: Suggestions;
  query: string;
  onSearch: (query: string, kind: Tab) => void;
}

/** What matches the text so far: a section for each kind, with a button for all matches of that kind. */
export function SuggestionList({ found, query, onSearch }: SuggestionListProps) {
  const { businessList, placeList, personList, categoryList } = found;
  // The order here is the order on the screen. Each icon marks the closing row of its group, while
  // the entries above it have a magnifier.
  const groups: [Kind, LucideIcon, FoundEntry[]][] = [
    ['business', Building2, businessList],
    ['place', MapPin, placeList],
    ['person', UsersRound, personList],
    ['category', LayoutGrid, categoryList],
  ];
  // A kind without matches gets no group, and so no row to search in it either. The button for
  // everything stands below the groups in any case, and its search isn't stored by this list.
  return (
    <>
      {groups.map(
        ([kind, Icon, entries]) =>
          entries.length > 0 && (
            <SuggestionGroup
              key={kind}
              kind={kind}
              Icon={Icon}
              entries={entries.map(toEntry(kind))}
              query={query}
              onSearch={() => onSearch(query, kind)}
            />
          ),
      )}
      <TextButton className={styles.viewAll} onClick={() => onSearch(query, 'all')}>
        {label('app_str_view_all', 'View all')}
      </TextButton>
    </>
  );
}

interface SuggestionGroupProps {
  kind: Kind;
  Icon: LucideIcon;
  entries: Entry[];
  query: string;
  onSearch: () => void;
}

function SuggestionGroup({ kind, Icon, entries, query, onSearch }: SuggestionGroupProps) {
  const stack = useStack();

  // Waits until the entry is stored, so that it is among the recent ones by the time its page
  // opens. The id is stored too, which lets RecentSearches open the entry directly later on.
  async function open(entry: Entry): Promise<void> {
    const { id, name, picture } = entry;
    await Pref.addToSearchBusiness({ name, business_id: id, type: kind, url: picture });
    openEntry(stack, entry);
  }

  // Stores what was typed, not an entry. For "cafe" among the places, the name is "cafe" and the
  // type "place", which is all that RecentSearches needs to repeat the search.
  async function openAll(): Promise<void> {
    await Pref.addToSearchBusiness({ name: query, business_id: '', type: kind, url: '' });
    onSearch();
  }

  // The row for all matches is inside Parts, after the entries, so it stays right below however
  // many are shown. Its text repeats the query, which puts that part in bold.
  return (
    <Parts items={entries}>
      {(shown) => (
        <ul className={styles.group}>
          {shown.map((entry) => (
            <SearchRow
              key={entry.id}
              Icon={Search}
              end={<RoundNetworkImage image={entry.picture} />}
              onOpen={() => void open(entry)}
            >
              <BoldTextPortion text={entry.name} query={query} />
            </SearchRow>
          ))}
          <SearchRow Icon={Icon} onOpen={() => void openAll()}>
            <BoldTextPortion text={`${query} ${inKinds(kind)}`} query={query} />
          </SearchRow>
        </ul>
      )}
    </Parts>
  );
}
