import { Check, CirclePlus } from 'lucide-react';
import { useState } from 'react';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { namesIn } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { SearchHeader } from '../places/SearchHeader';
import { RowList } from '../RowList';
import { Screen } from '../Screen';
import { useResultsTold } from '../useResultsTold';
import { usePausedText } from '../useSearch';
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
  const wanted = search.trim();
  const shown = degrees.filter(({ name }) =>
    `${name} ${choiceText(name)}`.toLowerCase().includes(wanted.toLowerCase()),
  );
  useResultsTold(usePausedText(wanted), { items: shown });

  function change(list: Education[]): void {
    setDegrees(list);
    callback(list);
  }
  function add(): void {
    // The back end separates degrees by commas, so a typed comma means several.
    const added = [...new Set(namesIn(wanted))].filter((own) => !degrees.some(({ name }) => isSame(name, own)));
    if (added.length === 0) {
      MyApp.showSnackBar(label('app_str_already_added_education', 'Already added education'));
      return;
    }
    change([...degrees, ...added.map((name) => ({ name, selected: true }))]);
    close();
  }

  return (
    <>
      <SearchHeader
        title={label('app_str_education', 'Education')}
        hint={label('app_str_search_here', 'Search here')}
        value={search}
        onChange={setSearch}
      />
      <Screen>
        {wanted !== '' && (
          <RowList>
            <li>
              <button type="button" onClick={add}>
                <CirclePlus className={styles.add} size={24} aria-label={label('app_str_add', 'Add')} />
                {wanted}
              </button>
            </li>
          </RowList>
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
                {choiceText(degree.name)}
                {degree.selected && <Check className={styles.tick} size={20} aria-hidden="true" />}
              </button>
            </li>
          ))}
        </RowList>
      </Screen>
    </>
  );
}
