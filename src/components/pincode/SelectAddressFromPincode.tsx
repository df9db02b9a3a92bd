import type { LocationData } from '@/api/places';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { ChoiceList } from '../ChoiceList';
import { LoadedPage } from '../LoadedPage';
import { NoDataFound } from '../Notice';
import { LoadSpinner } from '../placeholders/LoadSpinner';
import { SearchHeader } from '../places/SearchHeader';
import { Screen } from '../Screen';
import { useSearch } from '../useSearch';
import { placesOf } from './address';

const SHORTEST = 2;

function getAddress({ district, state, country_name }: LocationData): string {
  return [district, state, country_name].map(textOf).filter(Boolean).join(', ');
}

/** A pincode has several places, and their addresses read alike. */
function getChoice(place: LocationData): string {
  const city = textOf(place.city);
  const address = getAddress(place);
  return city === '' || city === textOf(place.district) ? address : `${city}, ${address}`;
}

/** The page on which a place is found by its pincode. */
export function SelectAddressFromPincode({ onSelect }: { onSelect: (address: string, locationId: string) => void }) {
  const close = useClose();
  const { text, setText, question, found } = useSearch(placesOf, SHORTEST);

  function choose(place: LocationData): void {
    lightHaptic().catch(() => {});
    onSelect(getAddress(place), textOf(place.location_id));
    close();
  }

  return (
    <>
      <SearchHeader
        hint={label('app_str_enter_pincode_here', 'Enter pincode here')}
        inputMode="numeric"
        value={text}
        onChange={setText}
      />
      <Screen>
        {question !== '' && (
          <LoadedPage page={found} placeholder={<LoadSpinner />}>
            {(places) =>
              places?.length ? (
                <ChoiceList texts={places.map(getChoice)} onChoose={(index) => choose(places[index]!)} />
              ) : (
                <NoDataFound />
              )
            }
          </LoadedPage>
        )}
      </Screen>
    </>
  );
}
