import { translations } from '../data/posts';

const LANGUAGES = ['en', 'hi', 'gu'];

/** Plays the translation service. It translates the sample posts, and returns any other text as it is. */
export async function translate(request: Request): Promise<Response> {
  const { q = '', target = '' } = (await request.json().catch(() => ({}))) as { q?: string; target?: string };
  const known: readonly string[] = translations.find((texts) => texts.includes(q)) ?? [];
  const translatedText = known[LANGUAGES.indexOf(target)] ?? q;
  const detectedSourceLanguage = translatedText === q ? target : LANGUAGES[known.indexOf(q)];
  return Response.json({ data: { translations: [{ translatedText, detectedSourceLanguage }] } });
}
