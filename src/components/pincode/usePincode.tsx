import { useEffect } from 'react';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useOpenPage } from '@/navigation/hooks';
import { type Address, type AddressEntry, COMPLETE, countryChoices, inCity, type PincodeProps } from './address';
import { type Level, levelsBelow } from './addressLists';
import { SearchAddressMaster } from './SearchAddressMaster';
import { useLookUp } from './useLookUp';

/** Says what has to be chosen first, as a state before its districts. Undefined if nothing is missing. */
function missingAbove(level: Level, { state, district }: Address): string | undefined {
  if (level === 'country') return undefined;
  if (level !== 'state' && state === '') return label('app_str_state_first', 'Please choose a state first');
  const lacksDistrict = level === 'city' && district === '';
  return lacksDistrict ? label('app_str_district_first', 'Please choose a district first') : undefined;
}

/** The state of an address that is found by its pincode, or chosen by hand: country, state, district and city. */
export function usePincode(props: PincodeProps, isSignUp = false) {
  const { value } = props;
  const openPage = useOpenPage();
  // At sign-up, removing the pincode also removes the address that it brought. A saved address stays until another
  // pincode is typed.
  const picker = useLookUp(props, { shortest: isSignUp ? 0 : 2, inVain: 'open', hidesKeyboard: true });
  const { lists, phase } = picker;
  useEffect(() => void lists.load('country', () => countryChoices(!isSignUp)), [lists, isSignUp]);

  function setCity(city: AddressEntry): void {
    const address = inCity(value, city.id === '0' ? { ...city, id: '' } : city);
    const lacksPincode = isSignUp && value.pincode.length < COMPLETE;
    picker.keepChoice(lacksPincode ? address : { ...address, pincode: value.pincode });
  }

  function setArea(level: Level, name: string): void {
    const below = levelsBelow(level);
    const emptied = Object.fromEntries(below.map((one) => [one, '']));
    const address = { ...value, ...emptied, [level]: name, location_id: '' };
    picker.keepChoice(address);
    lists.clearBelow(level);
    lists.complete(below[0]!, address);
  }

  function choose(level: Level): void {
    // Without a country, there may still be cities to choose from, if a pincode has brought them.
    const isLost = level !== 'country' && value.country === '' && lists[level].value.entries.length === 0;
    if (isLost) {
      MyApp.showSnackBar(label('app_str_country_first', 'Please choose a country first'));
      return;
    }
    lists.complete(level, value);
    const onSelect = (entry: AddressEntry) => (level === 'city' ? setCity(entry) : setArea(level, entry.name));
    const choices = { level, choices: lists[level], empty: missingAbove(level, value) };
    openPage(<SearchAddressMaster {...choices} isAddAllowed onSelect={onSelect} />);
  }

  return { ...picker, choose, canChoose: (level: Level) => level === 'city' || phase === 'open' };
}
