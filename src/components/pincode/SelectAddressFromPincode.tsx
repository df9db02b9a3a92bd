import { MapPin } from 'lucide-react';
import { Refused } from '@/api/ask';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { ChoiceList } from '../ChoiceList';
import { LoadedPage } from '../LoadedPage';
import { NoDataFound, Notice } from '../Notice';
import { LoadSpinner } from '../placeholders/LoadSpinner';
import { SearchHeader } from '../places/SearchHeader';
import { Screen } from '../Screen';
import { useResultsTold } from '../useResultsTold';
import { useSearch } from '../useSearch';
import { type AddressEntry, COMPLETE, placesOf, storedPincode } from './address';

const SHORTEST = 2;

/** Returns the places of a pincode, or a text that says why it has none. It throws only if another try may help. */
async function search(typed: string): Promise<AddressEntry[] | string> {
  const pincode = storedPincode(typed);
  try {
    return await placesOf(pincode);
  } catch (error) {
    if (!(error instanceof Refused)) throw error;
    const isBeingTyped = pincode.length < COMPLETE;
    return isBeingTyped ? label('app_str_empty_pincode', 'Please enter a pincode of 6 digits') : failureText(error);
  }
}

const getAddress = ({ address }: AddressEntry): string =>
  [address?.district, address?.state, address?.country].filter(Boolean).join(', ');

/** Names a place by its own name and its address, since the addresses of a pincode's places are alike. */
const getChoice = (place: AddressEntry): string =>
  [place.name !== place.address?.district && place.name, getAddress(place)].filter(Boolean).join(', ');

/** Gets the address, the location id, and the place's name with its address. */
export type OnPlace = (address: string, locationId: string, name: string) => void;

/** The page on which a place is found by its pincode. */
export function SelectAddressFromPincode({ onSelect }: { onSelect: OnPlace }) {
  const close = useClose();
  const { text, setText, question, found } = useSearch(search, SHORTEST);
  const places = found.data;
  useResultsTold(question, typeof places === 'string' ? { items: [], none: places } : { items: places });

  function choose(place: AddressEntry): void {
    void lightHaptic();
    onSelect(getAddress(place), place.id, getChoice(place));
    close();
  }

  return (
    <>
      <SearchHeader
        title={label('app_str_search_pincode', 'Search pincode')}
        hint={label('app_str_enter_pincode_here', 'Enter pincode here')}
        inputMode="numeric"
        value={text}
        onChange={setText}
      />
      <Screen>
        {question === '' && (
          <Notice
            picture={<MapPin size={48} strokeWidth={1.4} />}
            text={label('app_str_pincode_hint', 'Type a pincode to find its places')}
          />
        )}
        {question !== '' && (
          <LoadedPage page={found} placeholder={<LoadSpinner />}>
            {(places) => {
              if (typeof places === 'string') {
                return <Notice picture={<MapPin size={48} strokeWidth={1.4} />} text={places} />;
              }
              if (!places?.length)
                return <NoDataFound hint={label('app_str_try_other_pincode', 'Try another pincode')} />;
              return <ChoiceList texts={places.map(getChoice)} onChoose={(index) => choose(places[index]!)} />;
            }}
          </LoadedPage>
        )}
      </Screen>
    </>
  );
}
