/*
 * Checks which languages each flavour offers and which of them are marked as current for a stored
 * code.
 */
import { afterEach, expect, test } from 'vitest';
import { globals } from '@/core/globals';
import { isCurrentLanguage, languages } from './languages';

afterEach(() => {
  globals.application_id = '';
});

// The last column maps a stored code to the marked ones: in flavour 3, a stored `gu` marks both
// `gu` and `zv`.
test.each([
  ['1', 'en hi zv', { '': 'hi', gu: 'zv', zv: 'zv' }],
  ['2', 'en hi gu zv', { '': 'hi', en: 'en', gu: 'gu', zv: 'zv' }],
  ['3', 'en hi gu zv', { '': 'hi', hi: 'hi', gu: 'gu zv', zv: 'gu zv' }],
])('flavour %s offers %s', (flavour, offered, current) => {
  globals.application_id = flavour;
  const codes = languages().map(([code]) => code);
  expect(codes.join(' ')).toBe(offered);
  for (const [stored, marked] of Object.entries(current)) {
    expect(codes.filter((code) => isCurrentLanguage(code, stored)).join(' ')).toBe(marked);
  }
});
