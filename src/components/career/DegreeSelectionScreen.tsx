import { Check, CirclePlus } from 'lucide-react';
import { useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useClose } from '@/navigation/hooks';
import { SearchHeader } from '../places/SearchHeader';
import { RowList } from '../RowList';
import { Screen } from '../Screen';
import styles from './DegreeSelectionScreen.module.css';
import type { Education } from './options';

interface DegreeSelectionScreenProps {
  degreeList: readonly Education[];
  /** Gets the whole list after every change. */
  callback: (list: Education[]) => void;
}

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** The page on which degrees are ticked, and added where the list lacks one. */
export function DegreeSelectionScreen({ degreeList, callback }: DegreeSelectionScreenProps) {
  const close = useClose();
  const [degrees, setDegrees] = useState([...degreeList]);
  const [search, setSearch] = useState('');
  const shown = degrees.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));

  function change(list: Education[]): void {
    setDegrees(list);
    callback(list);
  }
  function add(): void {
    if (degrees.some(({ name }) => isSame(name, search))) {
      MyApp.showSnackBar(label('app_str_already_added_education', 'Already added education'));
      return;
    }
    change([...degrees, { name: search, selected: true }]);
    close();
  }

  return (
    <>
      <SearchHeader hint={label('app_str_search_here', 'Search here')} value={search} onChange={setSearch} />
      <Screen>
        {search.trim() !== '' && (
          <button type="button" className={styles.add} onClick={add}>
            <CirclePlus size={24} aria-label={label('app_str_add', 'Add')} />
            {search}
          </button>
        )}
        <RowList>
          {shown.map((degree) => (
            <li key={degree.name}>
              <button
                type="button"
                aria-pressed={degree.selected}
                onClick={() =>
                  change(degrees.map((one) => (one === degree ? { ...one, selected: !one.selected } : one)))
                }
              >
                {degree.name}
                {degree.selected && <Check className={styles.tick} size={20} aria-hidden="true" />}
              </button>
            </li>
          ))}
        </RowList>
      </Screen>
    </>
  );
}
