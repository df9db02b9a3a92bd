/*
 * Checks every drawing, the fallback included, line by line against one pattern, so that a failure
 * shows the offending lines.
 */
import { expect, test } from 'vitest';
import { ANYWHERE, DRAWINGS } from './drawings';

test('each line of a drawing has a colour of the palette and a shape', () => {
  const lines = [ANYWHERE, ...DRAWINGS.map(([, shapes]) => shapes)].flatMap((shapes) => shapes.split('\n'));
  const line = /^ *(white|light|soft|middle|dark)(\d*\.?\d+)? M[\d.\sMLHVQTAZ-]+$/i;
  expect(lines.filter((one) => !line.test(one))).toEqual([]);
});
