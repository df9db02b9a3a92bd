import type { Language } from '../language';
import { accounts } from './accounts';
import { businesses } from './businesses';
import { categories } from './categories';
import { club } from './club';
import { events } from './events';
import { groups } from './groups';
import { marketplace } from './marketplace';
import { payments } from './payments';
import { posts } from './posts';
import { rewards } from './rewards';

/** Translations by their English texts, which the areas use. `{name}` stands for a value that an area fills in. */
export type Texts = Record<string, [hindi: string, gujarati: string]>;

export const parts = [
  accounts,
  businesses,
  categories,
  club,
  events,
  groups,
  marketplace,
  payments,
  posts,
  rewards,
] as const;

type KeyOf<Part> = Part extends Texts ? keyof Part : never;
type Filled<English> = English extends `${infer Before}{${string}}${infer After}`
  ? `${Before}${string}${Filled<After>}`
  : English;

/** An English text of the back end. The type check finds those without a translation. */
export type OwnText = Filled<KeyOf<(typeof parts)[number]>>;

const texts: Texts = Object.assign({}, ...parts);

const GAP = /\{\w+\}/g;
const withGaps = Object.keys(texts).flatMap((english) => {
  const gaps = english.match(GAP);
  if (!gaps) return [];
  const around = english.split(GAP).map((piece) => piece.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return { english, gaps, pattern: new RegExp(`^${around.join('(.*)')}$`, 's') };
});

/** Returns a text in the language of the member who asks. */
export function textIn(lang: Language, text: OwnText): string {
  if (lang === 'en') return text;
  const place = lang === 'hi' ? 0 : 1;
  const whole = texts[text];
  if (whole) return whole[place];
  for (const { english, gaps, pattern } of withGaps) {
    const [, ...filled] = pattern.exec(text) ?? [];
    if (filled.length > 0) return texts[english]![place].replace(GAP, (gap) => filled[gaps.indexOf(gap)]!);
  }
  return text;
}
