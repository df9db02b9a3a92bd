/*
 * Reads the last searches from Pref once, when it appears, and draws a row for each. A row with an
 * id leads straight to its entry through openEntry, while one without an id hands its text and
 * kind to onSearch, so that the parent runs the search again.
 */
import { Clock3, Search } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Notice } from '@/components/Notice';
import { RoundNetworkImage } from '@/components/pictures/tiles';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import { Pref, type RecentData } from '@/core/Pref';
import { textOf } from '@/core/record';
import { useStack } from '@/navigation/hooks';
import { BoldTextPortion } from './BoldTextPortion';
import { inKind, isKind, type Tab } from './kinds';
import { openEntry } from './openEntry';
import { RowSection } from './RowSection';
import { SearchRow } from './SearchRow';

interface RecentSearchesProps {
  onSearch: (query: string, kind: Tab) => void;
}

/** The last searches, newest first: an entry that was opened, or a text that was searched for in one kind. */
export function RecentSearches({ onSearch }: RecentSearchesProps) {
  // Null means that the list is still being read. It is kept apart from an empty list so that the
  // hint doesn't flash up before the entries.
  const [entries, setEntries] = useState<RecentData[] | null>(null);
  // The void matters: React takes what an effect returns for its clean-up, and a promise is none.
  useEffect(() => void Pref.getRecentBusiness().then(setEntries), []);
  if (!entries) return null;
  if (entries.length === 0) {
    const hint = label('app_str_search_hint', 'Find businesses, places, people and categories');
    return <Notice picture={<Search size={48} strokeWidth={1.4} />} text={hint} />;
  }
  // The store is cleared first, so if that fails the rows stay on the screen.
  async function clear(): Promise<void> {
    await Pref.setString(Pref.recentSearches2, '');
    setEntries([]);
  }
  return (
    <RowSection
      title={label('app_str_recent', 'Recent')}
      action={<TextButton onClick={clear}>{label('app_str_clear', 'Clear')}</TextButton>}
    >
      <ul>
        {entries.map((entry) => (
          <RecentRow key={textOf(entry.name)} entry={entry} onSearch={onSearch} />
        ))}
      </ul>
    </RowSection>
  );
}

function RecentRow({ entry, onSearch }: { entry: RecentData; onSearch: RecentSearchesProps['onSearch'] }) {
  const stack = useStack();
  const [name, id, kind, picture] = [entry.name, entry.business_id, entry.type, entry.url].map(textOf);
  // A row needs a name to show and a kind that the search knows; otherwise it draws nothing.
  if (!name || !isKind(kind)) return null;

  if (id) {
    return (
      <SearchRow
        Icon={Clock3}
        end={<RoundNetworkImage image={picture ?? ''} />}
        onOpen={() => openEntry(stack, { kind, id, name, picture: picture ?? '' })}
      >
        <b>{name}</b>
      </SearchRow>
    );
  }
  // Categories are found by their slug.
  const query = kind === 'category' ? name.toLowerCase().replaceAll(' ', '-') : name;
  // The name is shown as it was stored, but the search gets the changed query: "Real Estate" as a
  // category is searched for as "real-estate".
  return (
    <SearchRow Icon={Clock3} end={<Search size={18} aria-hidden="true" />} onOpen={() => onSearch(query, kind)}>
      <BoldTextPortion text={`${name} ${inKind(kind)}`} query={name} />
    </SearchRow>
  );
}
