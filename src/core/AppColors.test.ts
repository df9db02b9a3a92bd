/*
 * Checks how colours are read from text, written for CSS, and taken from `globals`, whose accents
 * take precedence over the built-in ones.
 */
import { afterEach, expect, test } from 'vitest';
import { AppColors, css, HexColor } from './AppColors';
import { globals } from './globals';

// `globals` is shared by the tests here; undefined brings the built-in accents back.
afterEach(() => {
  globals.accentColor = undefined;
  globals.accentColor1 = undefined;
});

// Six digits become opaque, while eight bring their own alpha. 'abc' is taken as a plain number,
// so its alpha is 0.
test.each([
  ['1A2B3C', 0xff1a2b3c],
  ['#1A2B3C', 0xff1a2b3c],
  ['801a2b3c', 0x801a2b3c],
  ['#801A2B3C', 0x801a2b3c],
  ['abc', 0x00000abc],
])('reads %s as a colour', (source, argb) => {
  expect(HexColor.fromHex(source)).toBe(argb);
});

test.each(['', '#', 'orange', '12 456', '#12345g'])('refuses "%s"', (source) => {
  expect(() => AppColors.getColor(source)).toThrow(RangeError);
});

test('writes colours for style sheets, transparent ones too', () => {
  expect(css(AppColors.colorAccentPexon)).toBe('#bf8c39');
  expect(css(AppColors.black)).toBe('#000000');
  expect(css(AppColors.halfGrey)).toBe('#bdbdc1e8');
  // Leading zeros have to survive in both parts: blue is 0a and alpha 00.
  expect(css(0x0000000a)).toBe('#00000a00');
});

test("takes the accents from the flavour, even when they're set late", () => {
  expect([AppColors.colorAccent, AppColors.colorAccent1]).toEqual([0xfff88b51, 0xff0c2551]);
  globals.accentColor = 0xffbf8c39;
  globals.accentColor1 = 0xff000000;
  expect([AppColors.colorAccent, AppColors.colorAccent1]).toEqual([0xffbf8c39, 0xff000000]);
});
