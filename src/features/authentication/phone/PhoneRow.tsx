import { useEffect, useRef, useState } from 'react';
import { Checked, checkOf, PhoneNumberInputField, type Problem } from '@/components/fields';
import { CountryPicker, countriesOr } from '@/components/fields/CountryPicker';
import { orFail } from '@/core/Cubit';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { splitPasted, typedLength, withoutPrefix } from '@/core/mobileNumber';
import { textOf } from '@/core/record';
import styles from '../signIn.module.css';
import type { CountryCubit } from './CountryCubit';

/**
 * The phone number being typed, and the countries to choose from. Until their list has come, or if it fails, there is
 * one country to go on with.
 */
export function usePhone(
  cubit: Pick<CountryCubit, 'getCountryCode'>,
  known: CountryData[] = [],
  start?: { number: string; country: CountryData },
) {
  const [countries, setCountries] = useState(known);
  const [country, setCountry] = useState(start?.country ?? countriesOr(known)[0]!);
  const [typed, setTyped] = useState(start?.number ?? '');
  const countryCode = textOf(country.country_code);
  const number = withoutPrefix(typed, countryCode);
  const present = useRef(number);
  present.current = number;

  async function loadCountries(): Promise<void> {
    if (countries.length > 0) return;
    try {
      const { countries: arrived } = orFail(await cubit.getCountryCode());
      setCountries(arrived);
      // Once a number is being typed, the new list doesn't change its country.
      const isOnView = ({ country_code }: CountryData) =>
        present.current !== '' && country_code === country.country_code;
      setCountry(arrived.find(isOnView) ?? arrived[0] ?? country);
    } catch (error) {
      MyApp.showFailure(error);
    }
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is asked for when the form opens
  useEffect(() => {
    void loadCountries();
  }, []);

  /** Takes a number. One that was pasted with "+" and a country's code also chooses that country. */
  function setNumber(digits: string, written = ''): void {
    const pasted = splitPasted(written, number, [country, ...countries]);
    if (pasted) setCountry(pasted.country);
    setTyped(pasted?.number ?? digits);
  }

  return {
    countries: countriesOr(countries),
    loadCountries,
    country,
    setCountry,
    number,
    setNumber,
    /** "+91" */
    countryCode,
  };
}

interface PhoneRowProps {
  phone: ReturnType<typeof usePhone>;
  customValidator: (number: string, countryCode: string) => Problem;
  autoComplete?: string;
  /** Set if more fields follow: the keyboard then leads to them. */
  enterKeyHint?: 'next';
}

/** The country's dialling code and the number. */
export function PhoneRow({ phone, customValidator, ...field }: PhoneRowProps) {
  const problemOf = (number: string) => customValidator(number, phone.countryCode);
  return (
    <Checked {...checkOf({ value: phone.number, customValidator: problemOf })}>
      <div className={styles.phone}>
        <CountryPicker
          countries={phone.countries}
          value={phone.country}
          onChange={phone.setCountry}
          onFocus={phone.loadCountries}
        />
        <PhoneNumberInputField
          hint={label('app_str_mobile_number', 'Mobile number')}
          value={phone.number}
          onChange={phone.setNumber}
          maxLength={typedLength(phone.countryCode)}
          {...field}
        />
      </div>
    </Checked>
  );
}
