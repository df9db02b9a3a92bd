/*
 * Searches for cities by name as the member types and reports the one chosen. The typed text
 * becomes a question, the question is kept as `cityName`, and that name is the key under which
 * results load. Until there is a first name, the page shows a hint or a loading placeholder; after
 * that, the results or a notice that nothing was found.
 */
import { Search } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import { citySearch } from '@/api/places';
import { ChoiceList } from '@/components/ChoiceList';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound, Notice } from '@/components/Notice';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { SearchHeader } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useResultsTold } from '@/components/useResultsTold';
import { useSearchText } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';

/**
 * The hint in `NothingYet` says "four letters" in words, so it has to change together with this
 * number.
 */
const SHORTEST = 4;

/** The page on which a city is searched for by its name; it closes with the first one tapped. */
export function CitySearch({ onCitySelected }: { onCitySelected: (name: string, id: string) => void }) {
  const close = useClose();
  const { text, setText, question } = useSearchText(SHORTEST);
  // The results stay while the member empties the field for another name.
  const [cityName, setCityName] = useState('');
  // Sets state while rendering, which React allows for a component's own state. The comparison
  // with `cityName` ends it after one more render; an empty question leaves the last name in
  // place.
  if (question !== '' && question !== cityName) setCityName(question);
  const cities = useLoad(cityName, async () => (cityName === '' ? null : (await ask(citySearch, { cityName })).data));
  useResultsTold(question, { items: cities.data });
  return (
    <>
      <SearchHeader
        title={label('app_str_marketplace_select_city', 'Select City')}
        hint={label('app_str_search_here', 'Search here')}
        value={text}
        onChange={setText}
      />
      <Screen>
        {cityName === '' ? (
          <NothingYet isTyped={text.trim().length >= SHORTEST} />
        ) : (
          <LoadedPage page={cities} placeholder={<LoadTexts />}>
            {(found) =>
              found?.length ? (
                <ChoiceList
                  texts={found.map(({ city }) => city)}
                  onChoose={(index) => {
                    // The list's texts are made from `found` in the same order, so the index fits
                    // both.
                    onCitySelected(found[index]!.city, found[index]!.id);
                    close();
                  }}
                />
              ) : (
                <NoDataFound
                  hint={label(
                    'app_str_city_not_found',
                    'Try another spelling in English letters, or only a part of the name',
                  )}
                />
              )
            }
          </LoadedPage>
        )}
      </Screen>
    </>
  );
}

/**
 * Three letters show the hint. With four, the question may not have followed the text yet, so the
 * placeholder stands in until it does.
 */
function NothingYet({ isTyped }: { isTyped: boolean }) {
  if (isTyped) return <LoadTexts />;
  const hint = label('app_str_city_search_hint', 'Type at least four letters of the city’s name');
  return <Notice picture={<Search size={48} strokeWidth={1.4} />} text={hint} />;
}
