/*
 * Offers samples of the address pickers and of the page that lists cities, for viewing by hand.
 * The pickers keep what is entered, while the list pages show fixed entries and ignore a choice.
 */
import { type ComponentType, useState } from 'react';
import { Observable } from '@/core/observable';
import {
  noAddress,
  SocialAddBusinessPincode,
  SocialBusinessPincode,
  SocialContactDetailsPincode,
  SocialPincode,
  SocialUserPincode,
} from '.';
import type { PincodeProps } from './address';
import { SearchAddressMaster } from './SearchAddressMaster';

/**
 * The state's name is far longer than the others, which shows how a row deals with long text.
 */
const ahmedabad = {
  pincode: '380001',
  country: 'India',
  state: 'Dadra and Nagar Haveli and Daman and Diu',
  district: 'Ahmedabad',
  city: 'Ahmedabad',
};

function Try({ picker: Picker, isNew }: { picker: ComponentType<PincodeProps>; isNew?: boolean }) {
  // The pickers hold no address of their own, so without this state nothing typed would stay.
  // `isNew` counts only at the first render.
  const [address, setAddress] = useState(isNew ? noAddress : { ...ahmedabad, location_id: '1' });
  return <Picker value={address} onChange={setAddress} />;
}

export const gallery = {
  'SocialPincode (try 380001, 395003, 238801, 999999)': () => <Try picker={SocialPincode} isNew />,
  SocialUserPincode: () => (
    <div style={{ padding: '0 16px' }}>
      <Try picker={SocialUserPincode} />
    </div>
  ),
  SocialAddBusinessPincode: () => (
    <div style={{ padding: '0 16px' }}>
      <Try picker={SocialAddBusinessPincode} />
    </div>
  ),
  SocialBusinessPincode: () => <Try picker={SocialBusinessPincode} />,
  SocialContactDetailsPincode: () => <Try picker={SocialContactDetailsPincode} />,
};

/**
 * The ids run from "1" to "3", as text like those of the back end.
 */
const cities = ['Ahmedabad', 'Khadia', 'Lal Darwaja'].map((name, index) => ({ name, id: String(index + 1) }));
/**
 * Each call makes its own `Observable`, so the samples share no list.
 */
const choose = (entries: typeof cities, isLoading: boolean) => (
  <SearchAddressMaster level="city" choices={new Observable({ entries, isLoading })} isAddAllowed onSelect={() => {}} />
);

export const pages = {
  SearchAddressMaster: () => choose(cities, false),
  'SearchAddressMaster, on its way': () => choose([], true),
  'SearchAddressMaster, empty': () => choose([], false),
};
