import { Search } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import { getCityListBySearch, type PlaceData } from '@/api/places';
import { inVillage } from '@/api/village';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound, Notice } from '@/components/Notice';
import { LoadSpinner } from '@/components/placeholders/LoadSpinner';
import { SearchHeader } from '@/components/places/SearchHeader';
import { RowList } from '@/components/RowList';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useResultsTold } from '@/components/useResultsTold';
import { useSearchText } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import styles from './LocationSelectionScreen.module.css';
import { addressOf } from './village';

const SHORTEST = 3;

interface LocationSelectionScreenProps {
  /** Returns whether the place could be taken. The page stays open until one is. */
  onLocationSelected: (place: PlaceData) => Promise<boolean>;
}

/** The page on which a city, town or village is found by its name. */
export function LocationSelectionScreen({ onLocationSelected }: LocationSelectionScreenProps) {
  const close = useClose();
  const { text, setText, question } = useSearchText(SHORTEST);
  // The results stay while the member empties the field for another name.
  const [asked, setAsked] = useState('');
  if (question !== '' && question !== asked) setAsked(question);
  const found = useLoad(asked, async () =>
    asked === '' ? null : (await ask(inVillage(getCityListBySearch), { searchText: asked })).data,
  );
  useResultsTold(question, { items: found.data });

  async function choose(place: PlaceData): Promise<void> {
    if (await onLocationSelected(place)) close();
  }

  const wanted = text.trim();
  const isAnswer = asked !== '' && (wanted === asked || !!found.data?.length);

  return (
    <>
      <SearchHeader
        title={label('app_str_search_location', 'Search Location')}
        hint={label('app_str_search_here', 'Search here')}
        value={text}
        onChange={setText}
      />
      <Screen>
        {!isAnswer && <NothingYet isTyped={wanted.length >= SHORTEST} />}
        {isAnswer && (
          <LoadedPage page={found} placeholder={<LoadSpinner />}>
            {(places) =>
              places?.length ? (
                <RowList>
                  {places.map((place) => (
                    <li key={textOf(place.id)}>
                      <button type="button" className={styles.place} onClick={() => choose(place)}>
                        {textOf(place.city)}
                        <span>{addressOf(place.tehsil, place.district, place.state)}</span>
                      </button>
                    </li>
                  ))}
                </RowList>
              ) : (
                <NoDataFound hint={label('app_str_try_other_village', 'Try another spelling, or a place nearby')} />
              )
            }
          </LoadedPage>
        )}
      </Screen>
    </>
  );
}

function NothingYet({ isTyped }: { isTyped: boolean }) {
  if (isTyped) return <LoadSpinner />;
  const hint = label('app_str_village_search_hint', 'Type at least three letters of the place’s name');
  return <Notice picture={<Search size={48} strokeWidth={1.4} />} text={hint} />;
}
