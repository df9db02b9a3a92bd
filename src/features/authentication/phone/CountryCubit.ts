import { getCountryCode } from '@/api/accounts';
import { ask } from '@/api/ask';
import { RequestCubit } from '@/core/Cubit';
import { type CountryData, countryList } from '@/core/countries';
import { Pref } from '@/core/Pref';
import { parse } from '@/core/record';

export class CountryCodeSuccessState {
  readonly name = 'CountryCodeSuccessState';
  constructor(readonly countries: CountryData[]) {}
}

/** The state holder of a step that asks for a phone number, and so needs the countries that one can belong to. */
export class CountryCubit<Success extends object = never> extends RequestCubit<Success | CountryCodeSuccessState> {
  protected keepsCountries = true;

  /** The list kept on the phone, else the back end's. */
  getCountryCode() {
    return this.settle(async () => {
      const kept = parse(await Pref.getString(Pref.country_code), countryList)?.data ?? [];
      if (kept.length > 0) return new CountryCodeSuccessState(kept);
      const reply = await ask(getCountryCode);
      if (this.keepsCountries) await Pref.setString(Pref.country_code, JSON.stringify(reply));
      return new CountryCodeSuccessState(reply.data ?? []);
    });
  }
}
