/*
 * Checks the line of news: missing lists give an empty text, nameless items drop out, blank names
 * keep their dot.
 */
import { expect, test } from 'vitest';
import { getNewsContents } from './newsContents';

test.each([
  [null, ''],
  [[], ''],
  [[' Rain alert ', 'Roads closed'], '·     Rain alert     ·     Roads closed'],
  [[null, 'Rain', 'null', ' '], '·     Rain     ·     '],
])('the news %j run as "%s"', (names, line) => {
  expect(getNewsContents(names?.map((name) => ({ name })))).toBe(line);
});
