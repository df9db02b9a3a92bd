/*
 * Holds the app's palette as ARGB numbers and converts colours between text, number and CSS. In
 * these numbers alpha is the top byte, whereas CSS puts it last, so `css` has to move it. The two
 * accents are looked up in `globals` whenever they are read.
 */
import { globals } from './globals';

/** Reads a colour such as "#1A2B3C" or "801A2B3C" as a 32-bit ARGB value. */
export const HexColor = {
  fromHex(source: string): number {
    // Length 7 stands for six digits with their '#'. '#1A2B3C' becomes 'ff#1A2B3C', and the '#'
    // goes in the next step.
    const opaque = source.length === 6 || source.length === 7 ? `ff${source}` : source;
    const digits = opaque.replace('#', '');
    if (!/^[0-9a-f]+$/i.test(digits)) throw new RangeError(`"${source}" is no colour`);
    return Number.parseInt(digits.slice(-8), 16);
  },
};

/** An ARGB value as CSS writes it. */
export function css(argb: number): string {
  const rgb = `#${(argb & 0xffffff).toString(16).padStart(6, '0')}`;
  // The unsigned shift keeps alpha positive from 0x80 up: 0xe8bdbdc1 gives 0xe8 and is written
  // '#bdbdc1e8'.
  const alpha = argb >>> 24;
  return alpha === 0xff ? rgb : rgb + alpha.toString(16).padStart(2, '0');
}

export const AppColors = {
  black: 0xff000000,
  white: 0xffffffff,
  red: 0xffff0000,
  brown: 0xffc24646,
  dark_red: 0xff9c0e00,
  darkGreen: 0xff249a00,
  bluecolor: 0xff0088ff,
  linkColor: 0xff0645ad,
  veryLightBlueColor: 0xffeef1f6,
  darkGray: 0xff878787,
  lightGray: 0xffd0cec9,
  simpleGray: 0xfff6f6f6,
  halfGrey: 0xe8bdbdc1,
  hintColor: 0xffbab9b9,
  primaryColor: 0xff1f1d19,
  dark_pen_color: 0xff2e3643,
  village_text_color: 0xffffdc83,
  primary_village_back: 0xff8b6565,
  colorAccentPexon: 0xffbf8c39,
  // A getter, so that an accent set after this module has loaded still counts; a plain value would
  // be fixed at import.
  get colorAccent(): number {
    return globals.accentColor ?? 0xfff88b51;
  },
  get colorAccent1(): number {
    return globals.accentColor1 ?? 0xff0c2551;
  },
  getColor: (source: string): number => HexColor.fromHex(source),
};
