import { useState } from 'react';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { BorderlessStringTextField } from './fields';
import styles from './ListSelection.module.css';
import { NoDataFound } from './Notice';
import { RowList } from './RowList';
import { Screen } from './Screen';
import { useResultsTold } from './useResultsTold';
import { usePausedText } from './useSearch';

export interface ListEntry {
  /** Tells it from the others: two may read the same. */
  id: string;
  name: string;
}

interface ListSelectionProps<T extends ListEntry> {
  title: string;
  /** The page's name for screen readers, where it has no title. */
  name?: string;
  items: readonly T[];
  /** The id of the entry in force. */
  selected?: string;
  /** Gets the choice, once. */
  onSelect: (item: T) => void;
  /** Offers a search box, for long lists. */
  hasSearch?: boolean;
}

/** Entries made of texts alone, which are told apart by their place. */
export const entriesOf = (texts: readonly string[]): ListEntry[] =>
  texts.map((name, index) => ({ id: String(index), name }));

/** Entries for what is sent in English whatever the member reads; the id is what is sent. */
export const choicesFrom = (sent: readonly string[]): ListEntry[] => sent.map((id) => ({ id, name: choiceText(id) }));

/** A page to choose one entry from. */
export function ListSelection<T extends ListEntry>(props: ListSelectionProps<T>) {
  const { title, name, items, selected, onSelect, hasSearch } = props;
  const close = useClose();
  const [search, setSearch] = useState('');
  const wanted = search.trim().toLowerCase();
  const found = items.filter(({ name }) => name.toLowerCase().includes(wanted));
  useResultsTold(usePausedText(wanted), { items: found });
  const choose = (item: T) => {
    onSelect(item);
    close();
  };
  return (
    <Screen title={title} name={name}>
      {hasSearch && (
        <div className={styles.search}>
          <BorderlessStringTextField
            hint={label('app_str_search_here', 'Search here')}
            value={search}
            onChange={setSearch}
            autoComplete="off"
            enterKeyHint="search"
          />
        </div>
      )}
      {found.length === 0 ? (
        <NoDataFound />
      ) : (
        <RowList>
          {found.map((item) => (
            <li key={item.id}>
              <button type="button" aria-current={item.id === selected || undefined} onClick={() => choose(item)}>
                <span className={styles.mark} />
                {item.name}
              </button>
            </li>
          ))}
        </RowList>
      )}
    </Screen>
  );
}
