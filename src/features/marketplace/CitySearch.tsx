import { useEffect, useState } from 'react';
import { Apis } from '@/api/Apis';
import { succeeded } from '@/api/operation';
import { citySearch } from '@/api/places';
import { SearchHeader } from '@/components/places/SearchHeader';
import { Spinner } from '@/components/Spinner';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { list, looseFields, type Read, record, textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import styles from './CitySearch.module.css';

const cities = list(record(looseFields('id', 'city')));
type City = Read<typeof cities>[number];

/** A search starts after this many milliseconds without a further key, and needs more characters than this. */
const PAUSE = 1000;
const TOO_SHORT = 3;

async function findCities(cityName: string): Promise<City[]> {
  const reply = await Apis.getApiClient().send(citySearch, { cityName });
  if (succeeded(reply)) return cities(reply.data);
  MyApp.showSnackBar(textOf(reply.message));
  return [];
}

/** The page on which a city is searched for by its name; it closes with the first one tapped. */
export function CitySearch({ onCitySelected }: { onCitySelected: (name: string, id: string) => void }) {
  const close = useClose();
  const [text, setText] = useState('');
  const [rows, setRows] = useState<City[]>([]);
  const [isSearching, setSearching] = useState(false);

  useEffect(() => {
    if (text.length <= TOO_SHORT) return;
    let isWanted = true;
    const settle = (found: City[]) => {
      if (!isWanted) return;
      setRows(found);
      setSearching(false);
    };
    const timer = setTimeout(() => {
      setSearching(true);
      findCities(text).then(settle, (error) => {
        if (isWanted) MyApp.showSnackBar(failureText(error));
        settle([]);
      });
    }, PAUSE);
    return () => {
      isWanted = false;
      clearTimeout(timer);
      setSearching(false);
    };
  }, [text]);

  function choose({ city, id }: City): void {
    onCitySelected(textOf(city), textOf(id));
    close();
  }

  return (
    <>
      <SearchHeader hint={label('app_str_search_here', 'Search here')} value={text} onChange={setText} />
      <main className={styles.content}>
        {isSearching ? (
          <Spinner />
        ) : (
          rows.map((row) => (
            <button type="button" key={textOf(row.id)} className={styles.city} onClick={() => choose(row)}>
              {textOf(row.city)}
            </button>
          ))
        )}
      </main>
    </>
  );
}
