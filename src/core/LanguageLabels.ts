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

/** Screen readers choose their voice by it. The regional language is written in Hindi. */
export const spokenIn = (code: LanguageCode): string => (code === 'zv' ? 'hi' : code);

/** A label set decoded once for each text it comes from: labels are looked up for every text on screen. */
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

/** The label set in force. Pages are drawn anew with each: on a slow line, the texts come when some are open already. */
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

  /** Keeps downloaded label sets, and puts the chosen language's in force. */
  async store(sets: Record<LanguageCode, unknown>, version: string): Promise<void> {
    for (const code of Object.keys(storedSets) as LanguageCode[]) {
      if (code === 'gu' && globals.application_id === '1') continue;
      await Pref.setString(storedSets[code], JSON.stringify(sets[code]));
    }
    // Kept only with the sets that it belongs to, so that a failed refresh is made up for at the next start.
    await Pref.setString(Pref.languageLabelsVersion, version);
    await LanguageLabels.setGlobalLanguageLabels();
  },

  /** Puts the chosen language's stored label set in force. */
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

/** `LanguageLabels.getStringLabels` for short: the label's key with its English text. */
export const label = LanguageLabels.getStringLabels;
