import { expect, test } from 'vitest';
import { CountryToPhonePrefix, countryList } from './countries';

test.each([
  ['AC', '+247'],
  ['IN', '+91'],
  ['JM', '+1-876'],
  ['AX', '+358-18'],
  ['VA', '+379'],
  ['ZW', '+263'],
  ['in', null],
  ['SS', null],
  ['', null],
])('%s has the prefix %s', (code, prefix) => {
  expect(CountryToPhonePrefix.prefixFor(code)).toBe(prefix);
});

test('the country list keeps its keys and tells a missing list from an empty one', () => {
  const india = { country_name: 'India', country_code: '+91', country_flag: null };
  const reply = { status: 1, message: 'ok', data: [india] };
  expect(JSON.stringify(countryList({ ...reply, extra: 1 }))).toBe(JSON.stringify(reply));
  expect(countryList({ status: 1 }).data).toBeNull();
  expect(countryList({ data: [] }).data).toEqual([]);
  // A country that can't be read doesn't hide the others.
  expect(countryList({ data: [{ country_code: 91 }, india] }).data).toEqual([india]);
});

test.each([{ status: '1' }, { message: 1 }, { data: {} }])('refuses %o as a country list', (reply) => {
  expect(() => countryList(reply)).toThrow();
});
