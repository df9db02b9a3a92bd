import { useState } from 'react';
import { PhoneNumberInputField } from '@/components/fields';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import styles from '../signIn.module.css';
import { CountryPicker, countriesOr } from './CountryPicker';

/** A phone number being typed, with the countries that it can belong to. */
export function usePhone(known: CountryData[] = []) {
  const [countries, setCountries] = useState(() => countriesOr(known));
  const [country, setCountry] = useState(countries[0]!);
  const [number, setNumber] = useState('');
  return {
    countries,
    country,
    setCountry,
    number,
    setNumber,
    /** "+91" */
    countryCode: textOf(country.country_code),
    /** Takes a list that arrived later; an empty one changes nothing. */
    offer(arrived: CountryData[]): void {
      if (!arrived[0]) return;
      setCountries(arrived);
      setCountry(arrived[0]);
    },
  };
}

interface PhoneRowProps {
  phone: ReturnType<typeof usePhone>;
  autoComplete?: string;
  autoFocus?: boolean;
}

/** The country's dialling code and the number. */
export function PhoneRow({ phone, autoComplete, autoFocus }: PhoneRowProps) {
  return (
    <div className={styles.phone}>
      <CountryPicker countries={phone.countries} value={phone.country} onChange={phone.setCountry} />
      <PhoneNumberInputField
        hint={label('app_str_mobile_number', 'Mobile number')}
        value={phone.number}
        onChange={phone.setNumber}
        autoComplete={autoComplete}
        autoFocus={autoFocus}
      />
    </div>
  );
}
