/*
 * Checks that the stored choice of language reaches the page's lang attribute when its labels are
 * put in use.
 */
import { expect, test } from 'vitest';
import { LanguageLabels } from './LanguageLabels';
import { Pref } from './Pref';

test.each([
  ['gu', 'gu'],
  ['zv', 'hi'],
  ['', 'hi'],
  ['en', 'en'],
])('for the language "%s", a screen reader speaks "%s"', async (chosen, spoken) => {
  await Pref.setString(Pref.currentAppLanguage, chosen);
  await LanguageLabels.setGlobalLanguageLabels();
  expect(document.documentElement.lang).toBe(spoken);
});
