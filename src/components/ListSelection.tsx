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
  /** Tells the entry from others with the same name. */
  id: string;
  name: string;
}

interface ListSelectionProps<T extends ListEntry> {
  title: string;
  /** The page's name for screen readers, where it has no title. */
  name?: string;
  items: readonly T[];
  /** The id of the chosen entry. */
  selected?: string;
  onSelect: (item: T) => void;
  /** Offers a search box, for long lists. */
  hasSearch?: boolean;
}

/** Makes entries of texts. Their ids are their places in the list, since two texts may be the same. */
export const entriesOf = (texts: readonly string[]): ListEntry[] =>
  texts.map((name, index) => ({ id: String(index), name }));

/** Makes entries of texts that are sent in English. The id is sent, the name is in the member's language. */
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
