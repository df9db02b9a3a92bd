/** The texts of an area by their label key. The app has the English ones; the third takes the place of one. */
export type Labels = Record<string, [hindi: string, gujarati: string, english?: string]>;

/** Every file beside this one holds the `labels` of an area. */
export const files = import.meta.glob<Labels>(['./*.ts', '!./index.ts'], { eager: true, import: 'labels' });

const labels: Labels = Object.assign({}, ...Object.values(files));

/** Changes with the texts, so that a running app fetches them again after an edit. */
export const LABELS_VERSION = String(
  [...JSON.stringify(labels)].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) % 1_000_003, 7),
);

/** There are no sample texts in the regional language: it reads Hindi. */
const PLACES = { hi: 0, zv: 0, gu: 1, en: 2 };

export function labelsIn(language: keyof typeof PLACES): Record<string, string> {
  const texts = Object.entries(labels).map(([key, text]) => [key, text[PLACES[language]]] as const);
  return Object.fromEntries(texts.filter((entry): entry is [string, string] => Boolean(entry[1])));
}
