import { useEffect, useState } from 'react';
import { useOpenPage } from '@/navigation/hooks';
import { type AddressEntry, COMPLETE, countryChoices, inCity, type PincodeProps } from './address';
import type { Level } from './addressLists';
import { SearchAddressMaster } from './SearchAddressMaster';
import { useLookUp, usePlaces } from './useLookUp';

/** An address that only another pincode changes. Of its rows, only the city can be chosen. */
export function useContactPincode(props: PincodeProps) {
  const { value, onChange } = props;
  const openPage = useOpenPage();
  const picker = useLookUp(props, { shortest: COMPLETE, inVain: 'idle', hidesKeyboard: false });
  const { lists } = picker;
  // Other forms offer the countries that this keeps on the device.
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
