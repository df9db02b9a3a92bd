import { globals } from './globals';
import { Observable } from './observable';
import { Pref } from './Pref';
import { isObject } from './record';

export type LanguageCode = 'en' | 'hi' | 'zv' | 'gu';

const storedSets: Record<LanguageCode, string> = {
  en: Pref.languageLabelEnglish,
  hi: Pref.languageLabelHindi,
  zv: Pref.languageLabelMerulandi,
  gu: Pref.languageLabelGujarati,
};
const DEFAULT_LANGUAGE: LanguageCode = 'hi';

function known(code: string): LanguageCode {
  return Object.hasOwn(storedSets, code) ? (code as LanguageCode) : DEFAULT_LANGUAGE;
}

/** Returns the language by which screen readers choose their voice. The regional one, "zv", is written in Hindi. */
export const spokenIn = (code: LanguageCode): string => (code === 'zv' ? 'hi' : code);

/**
 * Returns a function that finds a label in a label set. It decodes each set only once, since every text on the screen
 * is looked up.
 */
function lookup(): (source: string | undefined, key: string) => string | undefined {
  let decodedFrom: string | undefined;
  let decoded: Record<string, unknown> = {};
  return (source, key) => {
    if (source !== decodedFrom) {
      decodedFrom = source;
      decoded = {};
      try {
        const set: unknown = JSON.parse(source ?? '');
        if (isObject(set)) decoded = set;
      } catch {
        // A damaged set counts as none: callers show their default texts.
      }
    }
    const label = Object.hasOwn(decoded, key) ? decoded[key] : undefined;
    return typeof label === 'string' ? label : undefined;
  };
}

/** The label set in use. It may come late, on a slow line, so open pages are drawn anew when it changes. */
export const labelSet = new Observable<string | undefined>(undefined);

const currentSet = lookup();
const extendedSet = lookup();

export const LanguageLabels = {
  /** The text for a label key in the current language. Call it where the text is shown, never in a constant. */
  getStringLabels(key: string, def = ''): string {
    return currentSet(globals.languageLabelsString, key) ?? def;
  },

  /** The text for a label key in the second language, which entity views show beside the first. */
  getSpecificLanguage(key: string): string {
    return extendedSet(globals.extendedLangString, key) ?? '';
  },

  /** Stores downloaded label sets, and puts that of the chosen language in use. */
  async store(sets: Record<LanguageCode, unknown>, version: string): Promise<void> {
    for (const code of Object.keys(storedSets) as LanguageCode[]) {
      if (code === 'gu' && globals.application_id === '1') continue;
      await Pref.setString(storedSets[code], JSON.stringify(sets[code]));
    }
    // Stored last: if storing the sets fails, the next start downloads them again.
    await Pref.setString(Pref.languageLabelsVersion, version);
    await LanguageLabels.setGlobalLanguageLabels();
  },

  /** Puts the stored label set of the chosen language in use. */
  async setGlobalLanguageLabels(): Promise<void> {
    const code = known(await Pref.getString(Pref.currentAppLanguage));
    const labels = await Pref.getString(storedSets[code]);
    globals.currentLangCode = code;
    globals.languageLabelsString = labels;
    if (typeof document !== 'undefined') document.documentElement.lang = spokenIn(code);
    labelSet.set(labels);
  },

  async setGlobalExtendedLanguageLabels(code: string): Promise<void> {
    globals.extendedLangString = await Pref.getString(storedSets[known(code)]);
  },
};

/** Returns a text in the member's language: `label('app_str_yes', 'Yes')`. The English text is for a missing label. */
export const label = LanguageLabels.getStringLabels;
