/*
 * Checks `splitPasted` against four countries' codes, with rows that split and rows that must give
 * null.
 */
import { expect, test } from 'vitest';
import { splitPasted } from './mobileNumber';

/**
 * "+1" also begins "+1-268", so 12685550100 matches both; the longer code must win and leave
 * 5550100.
 */
const countries = ['+91', '+1', '+98', '+1-268'].map((country_code) => ({
  country_name: null,
  country_code,
  country_flag: null,
}));

test.each([
  ['+91 98765 00001', '', '+91 9876500001'],
  ['+1 415 555 0100', '9876500001', '+1 4155550100'],
  ['+1 (268) 555-0100', '', '+1-268 5550100'],
  // The "+" was typed before the number that stood there. Iran's code is 98.
  ['+9876500001', '9876500001', undefined],
  ['98765 00001', '', undefined],
  ['+999 12345', '', undefined],
])('"%s" in place of "%s"', (text, before, result) => {
  const pasted = splitPasted(text, before, countries);
  expect(pasted && `${pasted.country.country_code} ${pasted.number}`).toBe(result ?? null);
});
