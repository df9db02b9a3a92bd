/**
 * The texts of an area by their label keys. The app itself has the English ones, unless a third text here replaces one.
 */
export type Labels = Record<string, [hindi: string, gujarati: string, english?: string]>;

/** The texts of all areas: every other file in this folder has the `labels` of one. */
export const files = import.meta.glob<Labels>(['./*.ts', '!./index.ts'], { eager: true, import: 'labels' });

const labels: Labels = Object.assign({}, ...Object.values(files));

/** A number that changes with the texts, so that a running app fetches them again after an edit. */
export const LABELS_VERSION = String(
  [...JSON.stringify(labels)].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) % 1_000_003, 7),
);

/** Where each language stands in a label. The regional one, "zv", has no sample texts: it gets the Hindi ones. */
const PLACES = { hi: 0, zv: 0, gu: 1, en: 2 };

/** Returns the texts of a language. `address` is where the app is, for the text that invites others to it. */
export function labelsIn(language: keyof typeof PLACES, address = ''): Record<string, string> {
  const texts = Object.entries(labels).map(
    ([key, text]) => [key, text[PLACES[language]]?.replace('{address}', address)] as const,
  );
  return Object.fromEntries(texts.filter((entry): entry is [string, string] => Boolean(entry[1])));
}
