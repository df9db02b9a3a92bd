/*
 * Checks how options are read back from a comma-joined answer, also where they hold commas or are
 * pieces of each other.
 */
import { expect, test } from 'vitest';
import { answerOf, chosenIn } from './answers';

// For "A,B,C", taking "A,B" first leaves "C", which matches nothing, so the reading starts over
// with "A".
test.each([
  // answer, options, what is chosen
  ['Dark Red', ['Red', 'Dark Red'], ['Dark Red']],
  ['Yes, often', ['Yes', 'Yes, often', 'No'], ['Yes, often']],
  ['No,Yes, often', ['Yes, often', 'No'], ['No', 'Yes, often']],
  ['A,B,C', ['A,B', 'A', 'B,C'], ['A', 'B,C']],
  ['Blue,Gone,Red', ['Red', 'Blue'], ['Blue', 'Red']],
  ['Gone,Yes, often', ['Yes', 'Yes, often'], ['Yes, often']],
  ['', ['', 'Red'], []],
  ['Gone', ['Red'], []],
])('"%s" among %j', (answer, options, chosen) => {
  expect(chosenIn(answer, options)).toEqual(chosen);
});

test('what is chosen comes back from its answer text', () => {
  const options = ['Red', 'Dark Red', 'Yes, often', 'No'];
  expect(chosenIn(answerOf(options.toReversed()), options)).toEqual(options.toReversed());
});
