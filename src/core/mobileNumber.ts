/** "+91", "0091" or a zero, which many write before their ten digits though the country's code stands beside them. */
const INDIAN_PREFIX = /^(?:(?:00)?91|0)(?=\d{10}$)/;
const LONGEST = 13;
const LONGEST_WITH_PREFIX = 14;

const isIndian = (countryCode: string) => countryCode === '+91';

/** How many digits can be typed. */
export const typedLength = (countryCode: string): number => (isIndian(countryCode) ? LONGEST_WITH_PREFIX : LONGEST);

/**
 * Returns a typed number as the club stores it: an Indian one without "+91" or a zero before it. In other countries a
 * zero may belong to the number.
 */
export const withoutPrefix = (typed: string, countryCode: string): string =>
  (isIndian(countryCode) ? typed.replace(INDIAN_PREFIX, '') : typed).slice(0, LONGEST);
