import { useEffect, useState } from 'react';
import { useOpenPage } from '@/navigation/hooks';
import { type AddressEntry, COMPLETE, countryChoices, inCity, type PincodeProps } from './address';
import type { Level } from './addressLists';
import { SearchAddressMaster } from './SearchAddressMaster';
import { useLookUp, usePlaces } from './useLookUp';

/** The state of an address that only another pincode changes. Only its city can be chosen by hand. */
export function useContactPincode(props: PincodeProps) {
  const { value, onChange } = props;
  const openPage = useOpenPage();
  const picker = useLookUp(props, { shortest: COMPLETE, inVain: 'idle', hidesKeyboard: false });
  const { lists } = picker;
  // Stores the countries on the device, where other forms find them.
  useEffect(() => void countryChoices(true), []);

  // The cities of the saved pincode are offered from the start.
  const [saved] = useState(value.pincode);
  usePlaces(saved, (places) => {
    if (!places[0] || value.pincode !== saved) return;
    onChange({ ...value, district: places[0].address?.district ?? '' });
    lists.fill('city', places);
  });

  const setCity = (city: AddressEntry) => onChange(inCity(value, city));
  const choose = () =>
    openPage(<SearchAddressMaster level="city" choices={lists.city} isAddAllowed={false} onSelect={setCity} />);
  return { ...picker, choose, canChoose: (level: Level) => level === 'city' };
}
