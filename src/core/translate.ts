import { onForgetMember } from './memberValue';
import { list, looseFields, record, textOf } from './record';
import { settings } from './settings';

export interface Translation {
  text: string;
  /** The language of the original. "auto" if that is the wanted language, so that nothing was translated. */
  source: string;
}

const reply = record({
  data: record({ translations: list(record(looseFields('translatedText', 'detectedSourceLanguage'))) }),
});

/** The translations by language and text, also those on their way: the same post shows in many places. */
const answers = new Map<string, Promise<Translation | null>>();
onForgetMember(() => answers.clear());

/** Translates a text. Null if that fails, or if no service is set. */
export function translate(text: string, target: string): Promise<Translation | null> {
  if (!settings.translateUrl || text.trim() === '') return Promise.resolve(null);
  const question = `${target} ${text}`;
  const known = answers.get(question);
  if (known) return known;
  const answer = ask(text, target).catch(() => {
    answers.delete(question);
    return null;
  });
  answers.set(question, answer);
  return answer;
}

async function ask(q: string, target: string): Promise<Translation> {
  const response = await fetch(`${settings.translateUrl}?${new URLSearchParams({ key: settings.translateKey })}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ q, target, format: 'text' }),
  });
  if (!response.ok) throw new Error(`No translation (${response.status})`);
  const [translation] = reply(await response.json()).data.translations;
  const source = textOf(translation?.detectedSourceLanguage);
  return { text: textOf(translation?.translatedText) || q, source: source === target ? 'auto' : source };
}
