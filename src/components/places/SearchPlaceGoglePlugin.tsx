import { MapPin } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { getLatLong, getSuggestion } from '@/api/searchPlaces';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { useClose } from '@/navigation/hooks';
import { LoadFailed, NoDataFound, Notice } from '../Notice';
import { Screen } from '../Screen';
import { Spinner } from '../Spinner';
import { useResultsTold } from '../useResultsTold';
import { usePausedText } from '../useSearch';
import { SearchHeader } from './SearchHeader';
import styles from './SearchPlaceGoglePlugin.module.css';
import type { FoundPlace } from './searchPlace';

type Prediction = Awaited<ReturnType<typeof getSuggestion>>['predictions'][number];

/** These outlive the page: opened again, it shows the last search. */
const searchText = memberValue('');
const answeredText = memberValue('');
const placesList = memberValue<Prediction[] | null>(null);

/** The page on which a place is searched for. It closes with the JSON text of a `FoundPlace`. */
export function SearchPlaceGoglePlugin() {
  const search = useObservable(searchText);
  const predictions = useObservable(placesList);
  const [chosen, setChosen] = useState<Prediction | null>(null);
  const [failure, setFailure] = useState<unknown>(null);
  const question = useRef(0);
  const close = useClose<string>();
  const isOpen = useRef(true);
  useResultsTold(usePausedText(search), { items: answeredText.value === search ? predictions : null, failure });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once, for what was typed last time
  useEffect(() => {
    isOpen.current = true;
    // The page was closed before the last reply came, so it asks again.
    if (answeredText.value !== searchText.value) void find(searchText.value);
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function find(text: string): Promise<void> {
    searchText.set(text);
    const asked = ++question.current;
    const isWanted = () => isOpen.current && asked === question.current;
    setFailure(null);
    try {
      const reply = await getSuggestion(text);
      if (!isWanted()) return;
      placesList.set(reply.predictions);
      answeredText.set(text);
    } catch (error) {
      if (isWanted()) setFailure(error);
    }
  }

  async function choose(prediction: Prediction): Promise<void> {
    setChosen(prediction);
    try {
      const { result } = await getLatLong(prediction.place_id);
      const { lat, lng } = result.geometry.location;
      const code = result.address_components.findLast(({ types }) => types.includes('postal_code'));
      const place: FoundPlace = { ...prediction.structured_formatting, lat, lng, pincode: code?.long_name ?? '' };
      close(JSON.stringify(place));
    } catch (error) {
      if (!isOpen.current) return;
      setChosen(null);
      MyApp.showFailure(error);
    }
  }

  return (
    <>
      <SearchHeader
        title={label('app_str_search_place', 'Place')}
        hint={label('app_str_search_place_here', 'Search place here')}
        value={search}
        onChange={(text) => void find(text)}
      />
      <Screen>
        {failure !== null && <LoadFailed failure={failure} onRetry={() => find(search)} />}
        {predictions?.map((prediction) => (
          <button
            type="button"
            key={prediction.place_id}
            className={styles.place}
            disabled={chosen !== null}
            onClick={() => void choose(prediction)}
          >
            <span className={styles.name}>{prediction.structured_formatting.main_text}</span>
            <span className={styles.area}>{prediction.structured_formatting.secondary_text}</span>
            {prediction === chosen && <Spinner size={22} />}
          </button>
        ))}
        {search === '' && failure === null && !predictions?.length && (
          <Notice
            picture={<MapPin size={48} strokeWidth={1.4} />}
            text={label('app_str_search_place_hint', 'Find a street, a building or a town')}
          />
        )}
        {predictions?.length === 0 && search !== '' && failure === null && (
          <NoDataFound hint={label('app_str_try_other_place', 'Try the name of the street or the town')} />
        )}
      </Screen>
    </>
  );
}
