/** The Hindi texts of an area by their label key. The app has the English ones; those here take their place. */
export type Labels = Record<string, string | [english: string, hindi: string]>;

/** Every file beside this one holds the `labels` of an area. */
export const files = import.meta.glob<Labels>(['./*.ts', '!./index.ts'], { eager: true, import: 'labels' });

const labels: Labels = Object.assign({}, ...Object.values(files));

/** Changes with the texts, so that a running app fetches them again after an edit. */
export const LABELS_VERSION = String(
  [...JSON.stringify(labels)].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) % 1_000_003, 7),
);

/** There are sample texts in two languages; the regional one and Gujarati read Hindi. */
export function labelsIn(language: 'en' | 'hi' | 'gu' | 'zv'): Record<string, string> {
  const texts = Object.entries(labels).flatMap(([key, both]) => {
    const [english, hindi] = typeof both === 'string' ? [null, both] : both;
    const text = language === 'en' ? english : hindi;
    return text === null ? [] : [[key, text] as const];
  });
  return Object.fromEntries(texts);
}
