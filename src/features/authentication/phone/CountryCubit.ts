import { Apis } from '@/api/Apis';
import { getCountryCode } from '@/api/accounts';
import { succeeded } from '@/api/operation';
import { type CountryData, countryList } from '@/core/countries';
import { Pref } from '@/core/Pref';
import { parse } from '@/core/record';
import { ErrorState, LoadingState } from '@/core/states';
import { StepCubit } from '../StepCubit';

export class CountryCodeSuccessState {
  readonly name = 'CountryCodeSuccessState';
  constructor(readonly countries: CountryData[]) {}
}

/** The state holder of a step that asks for a phone number, and so needs the countries that one can belong to. */
export class CountryCubit<Success extends object = never> extends StepCubit<Success | CountryCodeSuccessState> {
  protected keepsCountries = true;

  /** The list kept on the phone, else the back end's. */
  async getCountryCode(): Promise<void> {
    const kept = parse(await Pref.getString(Pref.country_code), countryList)?.data ?? [];
    if (kept.length > 0) return this.#offer(kept);
    try {
      const reply = await Apis.getApiClient().send(getCountryCode);
      // A refusal leaves the screen with the countries that it has.
      if (!succeeded(reply)) return this.emit(new LoadingState(false));
      if (this.keepsCountries) await Pref.setString(Pref.country_code, JSON.stringify(reply));
      this.#offer(reply.data ?? []);
    } catch (error) {
      this.emit(new LoadingState(false));
      this.emit(new ErrorState(this.describe(error)));
    }
  }

  #offer(countries: CountryData[]): void {
    this.emit(new LoadingState(false));
    this.emit(new CountryCodeSuccessState(countries));
  }
}
