import { translations } from '../data/posts';

const LANGUAGES = ['en', 'hi', 'gu'];

/** Plays the translation service: it knows the sample posts, and finds any other text in the wanted language already. */
export async function translate(request: Request): Promise<Response> {
  const { q = '', target = '' } = (await request.json().catch(() => ({}))) as { q?: string; target?: string };
  const known: readonly string[] = translations.find((texts) => texts.includes(q)) ?? [];
  const translatedText = known[LANGUAGES.indexOf(target)] ?? q;
  const detectedSourceLanguage = translatedText === q ? target : LANGUAGES[known.indexOf(q)];
  return Response.json({ data: { translations: [{ translatedText, detectedSourceLanguage }] } });
}
