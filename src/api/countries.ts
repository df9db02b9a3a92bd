import { type CountryData, countryList } from '@/core/countries';
import { Pref } from '@/core/Pref';
import { parse } from '@/core/record';
import { getCountryCode } from './accounts';
import { ask } from './ask';

/**
 * Returns the countries that a phone number can belong to: those stored on the device, else the back end's. With
 * `keep`, the device stores these.
 */
export async function loadCountries({ keep = false } = {}): Promise<CountryData[]> {
  const kept = parse(await Pref.getString(Pref.country_code), countryList)?.data ?? [];
  if (kept.length > 0) return kept;
  const reply = await ask(getCountryCode);
  if (keep) await Pref.setString(Pref.country_code, JSON.stringify(reply));
  return reply.data ?? [];
}
