import { CirclePlus } from 'lucide-react';
import { useState } from 'react';
import { AssetPath } from '../../core/AssetPath';
import { label } from '../../core/LanguageLabels';
import { type Observable, useObservable } from '../../core/observable';
import { useClose } from '../../navigation/hooks';
import { SearchHeader } from '../places/SearchHeader';
import { Spinner } from '../Spinner';
import type { AddressEntry } from './address';
import type { Choices } from './addressLists';
import styles from './SearchAddressMaster.module.css';

interface SearchAddressMasterProps {
  choices: Observable<Choices>;
  /** Whether a name that matches nothing may be added by typing it. */
  isAddAllowed: boolean;
  /** Gets the choice, once. */
  onSelect: (entry: AddressEntry) => void;
}

/** The page on which a country, a state, a district or a city is chosen. */
export function SearchAddressMaster({ choices, isAddAllowed, onSelect }: SearchAddressMasterProps) {
  const { entries, isLoading } = useObservable(choices);
  const [search, setSearch] = useState('');
  const close = useClose();
  const wanted = search.trim().toLowerCase();
  const shown = entries.filter(({ name }) => name.toLowerCase().includes(wanted));

  function choose(entry: AddressEntry): void {
    onSelect(entry);
    close();
  }

  return (
    <>
      <SearchHeader hint={label('app_str_search_here', 'Search here')} value={search} onChange={setSearch} />
      <main className={styles.content}>
        {shown.length > 0 && (
          <ul>
            {shown.map((entry) => (
              <li key={`${entry.id} ${entry.name}`}>
                <button type="button" className={styles.entry} onClick={() => choose(entry)}>
                  {entry.name}
                </button>
              </li>
            ))}
          </ul>
        )}
        {isLoading && (
          <div className={styles.loading}>
            <Spinner />
          </div>
        )}
        {shown.length === 0 && !isLoading && isAddAllowed && (
          <div className={styles.none}>
            {wanted && (
              <button type="button" className={styles.add} onClick={() => choose({ name: search.trim(), id: '0' })}>
                <CirclePlus size={24} aria-label={label('app_str_add', 'Add')} />
                {search.trim()}
              </button>
            )}
            <img src={AssetPath.no_record_found} alt="" height={100} />
          </div>
        )}
      </main>
    </>
  );
}
