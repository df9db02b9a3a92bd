import { ask } from '@/api/ask';
import { getAddressMasterV2, getLocationByPincode } from '@/api/places';
import { Pref } from '@/core/Pref';
import { list, looseFields, parse, record, textOf } from '@/core/record';
import type { Problem } from '../fields';

/** The address in a form, with the keys by which it is sent. The city and its location id always change together. */
export interface Address {
  pincode: string;
  country: string;
  state: string;
  district: string;
  city: string;
  /** The back end's id of the city: empty for none, empty or "0" for a city that was typed by hand. */
  location_id: string;
}
export const noAddress: Address = { pincode: '', country: '', state: '', district: '', city: '', location_id: '' };

export interface PincodeProps {
  value: Address;
  onChange: (address: Address) => void;
  /** Returns what is wrong with an address. Each problem shows at its own field. */
  problems?: (address: Address) => { pincode: Problem; city?: Problem };
}

/** One choice of a list. An entry that the member typed has the id "0". */
export interface AddressEntry {
  name: string;
  id: string;
  /**
   * The rest of a city's address. If it was found by its pincode, this is the district, state and country, otherwise
   * the pincode.
   */
  address?: Partial<Address>;
}

/** The number of digits from which on a pincode is looked up. */
export const COMPLETE = 6;

/** The places of a pincode, none for an unknown one. */
export async function placesOf(pincode: string): Promise<AddressEntry[]> {
  const { data } = await ask(getLocationByPincode, { pincode });
  return data.map(({ city, location_id, country_name, state, district }) => ({
    name: textOf(city),
    id: textOf(location_id),
    address: { country: textOf(country_name), state: textOf(state), district: textOf(district) },
  }));
}

/** Returns the address with another city, and with the rest of that city's address. */
export const inCity = (before: Address, { name, id, address }: AddressEntry): Address => ({
  ...before,
  ...{ city: name, location_id: id, ...address },
});

const addressMaster = record({ data: record({ countries: list(record(looseFields('name', 'id'))) }) });
const INDIA: AddressEntry = { name: 'India', id: '+91' };

function countriesIn(master: string): AddressEntry[] {
  const countries = parse(master, addressMaster)?.data.countries ?? [];
  return countries.map(({ name, id }) => ({ name: textOf(name), id: textOf(id) })).filter(({ name }) => name !== '');
}

/**
 * Returns the countries to choose from, as stored on the device. If there are none, `fetches` asks the back end and
 * stores its reply. Otherwise there is only India.
 */
export async function countryChoices(fetches: boolean): Promise<AddressEntry[]> {
  const stored = countriesIn(await Pref.getString(Pref.addressMaster));
  if (stored.length > 0) return stored;
  const fetched = fetches ? await fetchCountries().catch(() => []) : [];
  return fetched.length > 0 ? fetched : [INDIA];
}

async function fetchCountries(): Promise<AddressEntry[]> {
  const master = JSON.stringify(await ask(getAddressMasterV2));
  const countries = countriesIn(master);
  if (countries.length > 0) await Pref.setString(Pref.addressMaster, master);
  return countries;
}

/** Returns a pincode as it is stored. Blanks separate only the letters of some countries' pincodes. */
export const storedPincode = (typed: string): string => (/^[\d\s]+$/.test(typed) ? typed.replace(/\s/g, '') : typed);
