import { afterEach, expect, test } from 'vitest';
import { labelsIn } from '../../backend/labels';
import { agoText } from './ages';
import { globals } from './globals';
import { Strings } from './Strings';

const english = globals.languageLabelsString;
afterEach(() => {
  globals.languageLabelsString = english;
});

test('an age follows the member’s language, and one that the app doesn’t know stays as it came', () => {
  const ages = ['2 days', '1 hour', 'a moment', '2 fortnights', ''];
  expect(ages.map(agoText)).toEqual(['2 days ago', '1 hour ago', 'a moment ago', '2 fortnights ago', '']);
  globals.languageLabelsString = JSON.stringify(labelsIn('hi'));
  expect(ages.map(agoText)).toEqual(['2 दिन पहले', '1 घंटे पहले', 'कुछ पल पहले', '2 fortnights पहले', '']);
  expect(Strings.readTimestamp(Date.now() - 3 * 86_400_000)).toBe('3 दिन पहले');
});
