import { expect, test } from 'vitest';
import { parts, textIn } from '.';

test('every text has its Hindi and its Gujarati, with all that is filled in, and stands in one place', () => {
  const entries = parts.flatMap((part) => Object.entries(part));
  const gaps = (text: string) => (text.match(/\{\w+\}/g) ?? []).toSorted().join();
  const faults = entries.filter(
    ([english, [hindi, gujarati]]) =>
      !/[\u0900-\u097f]/.test(hindi) ||
      !/[\u0a80-\u0aff]/.test(gujarati) ||
      /[\u0a80-\u0aff]/.test(hindi) ||
      // A Gujarati text mustn't have Hindi letters, nor the stroke that ends Hindi sentences.
      /[\u0900-\u0963\u0966-\u097f।]/.test(gujarati) ||
      gaps(hindi) !== gaps(english) ||
      gaps(gujarati) !== gaps(english),
  );
  expect(faults).toEqual([]);
  expect(entries.length).toBeGreaterThan(300);
  expect(new Set(entries.map(([english]) => english)).size).toBe(entries.length);
});

test('what is filled in stays as it was written, whatever it says', () => {
  expect(textIn('gu', 'Welcome to {group} $& (1+1)!')).toBe('{group} $& (1+1)માં તમારું સ્વાગત છે!');
  expect(textIn('hi', 'Asha\nPatel gave {name} five stars: “Good.”')).toBe(
    'Asha\nPatel ने {name} को पाँच सितारे दिए: “Good.”',
  );
  expect(textIn('en', 'Welcome to the club!')).toBe('Welcome to the club!');
});
