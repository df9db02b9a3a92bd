import type { CountryData } from './countries';
import { textOf } from './record';

/** "+91", "0091" or a zero, which many write before their ten digits though the country's code stands beside them. */
const INDIAN_PREFIX = /^(?:(?:00)?91|0)(?=\d{10}$)/;
const LONGEST = 13;
const LONGEST_WITH_PREFIX = 14;

/** The country of numbers that are stored without a code, as those of groups and organisers. */
const INDIA = '+91';
const isIndian = (countryCode: string) => countryCode === INDIA;

/** How many digits can be typed. */
export const typedLength = (countryCode = INDIA): number => (isIndian(countryCode) ? LONGEST_WITH_PREFIX : LONGEST);

/**
 * Returns a typed number as the club stores it: an Indian one without "+91" or a zero before it. In other countries a
 * zero may belong to the number.
 */
export const withoutPrefix = (typed: string, countryCode = INDIA): string =>
  (isIndian(countryCode) ? typed.replace(INDIAN_PREFIX, '') : typed).slice(0, LONGEST);

/**
 * Splits a number that was pasted with "+" and its country's code: "+1 415 555 0100" into the country of "+1" and
 * "4155550100". Null for any other text. `before` is the number that the field had. If several of the `countries` match,
 * the longest code counts, and of the same codes the first.
 */
export function splitPasted(text: string, before: string, countries: readonly CountryData[]) {
  // Who types a "+" before the number that stands there is about to add the country's code.
  if (!text.trim().startsWith('+') || text === `+${before}`) return null;
  const digitsOf = (written: string) => written.replace(/\D/g, '');
  const codeOf = ({ country_code }: CountryData) => digitsOf(textOf(country_code));
  const digits = digitsOf(text);
  const matching = countries.filter((one) => codeOf(one) !== '' && digits.startsWith(codeOf(one)));
  const [country] = matching.toSorted((a, b) => codeOf(b).length - codeOf(a).length);
  return country ? { country, number: digits.slice(codeOf(country).length) } : null;
}
