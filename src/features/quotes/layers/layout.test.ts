/*
 * Checks the two pure functions that decide how the member appears on a template. The first table
 * feeds raw template fields to lookOf and expects a side, a shape and two colours, with the usual
 * value wherever a field is empty or can't be read. The second flattens the columns of namesOn
 * into name and height pairs, so it checks the order from top to bottom as well as the numbers.
 */
import { expect, test } from 'vitest';
import { setTestFlavour } from '@/testing/backend';
import { lookOf, namesOn, type TemplateLook } from './layout';

test.each([
  ['', '', 'left', true],
  ['bottom-right', 'rounded square', 'right', true],
  ['left or right', 'circle', 'left', false],
  ['center', 'oval', 'center', false],
  ['top', '', 'left', true],
])('a template that asks for "%s" and "%s"', (photo_position, photo_shape, side, isSquare) => {
  setTestFlavour();
  // The footer's colour can be read and comes through, while "no colour" can't, so the names fall
  // back to white.
  const template = { photo_position, photo_shape, footer_color: '#2c544f', bottomTextColor: 'no colour' };
  expect(lookOf(template)).toEqual({ side, isSquare, footer: '#2c544f', names: '#ffffff' });
});

/**
 * 18 letters, the longest name that still counts as one line; LONG below has 19 and is the first
 * that counts as more.
 */
const SHORT = 'Asha Patel Shah 18';
const LONG = 'Asha Patel Shah 19.';

test.each<[TemplateLook['side'], user: string, business: string, ownBusiness: string, ...names: (string | number)[]]>([
  ['left', SHORT, '', '', 'user', 84, 'business', 88],
  ['left', SHORT, 'Looms', 'Looms', 'user', 80, 'business', 88],
  ['left', LONG, 'Looms', 'Looms', 'user', 80, 'business', 89],
  ['right', LONG, 'Looms', 'Looms', 'user', 80, 'business', 86],
  // The length of a group's name, in place of the business, doesn't count.
  ['right', LONG, 'Looms', `${LONG} and daughters`, 'business', 86, 'user', 89],
  ['right', SHORT, 'Looms', `${SHORT} and daughters`, 'user', 80, 'business', 86],
  ['center', LONG, 'Looms', 'Looms', 'user', 80, 'business', 80],
])('names at the %s: %s, %s, %s', (side, user, business, ownBusiness, ...places) => {
  const names = namesOn(side, { user, business, ownBusiness }).flatMap((column) => column.names);
  expect(names.flatMap(({ name, y }) => [name, y])).toEqual(places);
});
