import { ChevronDown } from 'lucide-react';
import type { CountryData } from '@/core/countries';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { settings } from '@/core/settings';
import { Picture } from '../Picture';
import styles from './CountryPicker.module.css';

/** The only country on offer while the list hasn't come. */
const builtIn = (): CountryData => ({ country_name: null, country_code: '+91', country_flag: settings.flagImage });

export function countriesOr(countries: CountryData[]): CountryData[] {
  return countries.length > 0 ? countries : [builtIn()];
}

/**
 * Returns the countries on offer, and the one with this dialling code. If the list lacks the code, it is added. Without
 * a code, the first country is chosen.
 */
export function offerOf(countries: CountryData[], code: string) {
  const offered = countriesOr(countries);
  if (code === '') return { offered, country: offered[0]! };
  const known = offered.findLast(({ country_code }) => country_code === code);
  const country = known ?? { country_name: null, country_code: code, country_flag: null };
  return { offered: known ? offered : [country, ...offered], country };
}

interface CountryPickerProps {
  countries: CountryData[];
  value: CountryData;
  onChange: (country: CountryData) => void;
  onFocus?: () => unknown;
}

/** The dialling code with its flag; the system's own list opens on a tap. */
export function CountryPicker({ countries, value, onChange, onFocus }: CountryPickerProps) {
  const nameOf = ({ country_name, country_code }: CountryData) =>
    [textOf(country_name), textOf(country_code)].filter(Boolean).join(' ');
  return (
    <div className={styles.picker}>
      <Picture src={textOf(value.country_flag)} className={styles.flag} />
      <span>{textOf(value.country_code)}</span>
      <ChevronDown size={16} />
      <select
        aria-label={label('app_str_country_code', 'Country code')}
        value={countries.indexOf(value)}
        onChange={(event) => onChange(countries[Number(event.target.value)]!)}
        onFocus={onFocus}
      >
        {countries.map((country, index) => (
          <option key={nameOf(country)} value={index}>
            {nameOf(country)}
          </option>
        ))}
      </select>
    </div>
  );
}
