import { dashboard } from './dashboard';
import { dialogs } from './dialogs';
import { directory } from './directory';
import { links } from './links';
import { notifications } from './notifications';
import { pickers } from './pickers';
import { pictures } from './pictures';
import { search } from './search';
import { signIn } from './signIn';
import { start } from './start';
import { validation } from './validation';

/** The texts of an area by their label key: English, then Hindi. */
export type Labels = Record<string, [english: string, hindi: string]>;

/** One file for each area. */
const labels: Labels = {
  ...dashboard,
  ...dialogs,
  ...directory,
  ...links,
  ...notifications,
  ...pickers,
  ...pictures,
  ...search,
  ...signIn,
  ...start,
  ...validation,
};

/** Changes with the texts, so that a running app fetches them again after an edit. */
export const LABELS_VERSION = String(
  [...JSON.stringify(labels)].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) % 1_000_003, 7),
);

/** There are sample texts in two languages; the regional one and Gujarati read Hindi. */
export function labelsIn(language: 'en' | 'hi' | 'gu' | 'zv'): Record<string, string> {
  const column = language === 'en' ? 0 : 1;
  return Object.fromEntries(Object.entries(labels).map(([key, texts]) => [key, texts[column]]));
}
