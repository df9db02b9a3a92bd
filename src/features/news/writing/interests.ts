import { type NewsInterests, newsInterests } from '@/api/news';
import { Pref } from '@/core/Pref';
import { namesIn, parse } from '@/core/record';

/** What the member wants to read about: ids of categories, and names of places. */
export interface Interests {
  category: readonly string[];
  states: readonly string[];
  district: readonly string[];
}

/** Reads the interests as they were last saved. */
export async function storedInterests(): Promise<Interests> {
  const stored = parse(await Pref.getString(Pref.newsSettings), newsInterests) ?? [];
  const named = (wanted: keyof Interests) => namesIn(stored.find(({ name }) => name === wanted)?.value ?? '');
  return { category: named('category'), states: named('states'), district: named('district') };
}

export const keepInterests = (saved: NewsInterests): Promise<void> =>
  Pref.setString(Pref.newsSettings, JSON.stringify(saved));

const isSame = (a: string, b: string) => a.toLowerCase() === b.toLowerCase();

/** Whether a place is among the names, in whichever case: the back end knows places by their names alone. */
export const includesName = (names: readonly string[], name: string): boolean => names.some((one) => isSame(one, name));

/** Returns the names without this one, or with it if it was missing. */
export const toggled = (names: readonly string[], name: string): string[] =>
  includesName(names, name) ? names.filter((one) => !isSame(one, name)) : [...names, name];
