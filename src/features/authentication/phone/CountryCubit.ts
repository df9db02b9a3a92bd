import { loadCountries } from '@/api/countries';
import { RequestCubit } from '@/core/Cubit';
import type { CountryData } from '@/core/countries';

export class CountryCodeSuccessState {
  readonly name = 'CountryCodeSuccessState';
  constructor(readonly countries: CountryData[]) {}
}

/** The state holder of a step that asks for a phone number. Loads the countries that the number can belong to. */
export class CountryCubit<Success extends object = never> extends RequestCubit<Success | CountryCodeSuccessState> {
  protected keepsCountries = true;

  getCountryCode() {
    return this.emitOutcome(
      async () => new CountryCodeSuccessState(await loadCountries({ keep: this.keepsCountries })),
    );
  }
}
