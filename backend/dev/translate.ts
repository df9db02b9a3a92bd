/** Plays the translation service: it knows the language by its script, and marks what it would have translated. */
const SCRIPTS: [language: string, script: RegExp][] = [
  ['gu', /\p{Script=Gujarati}/u],
  ['hi', /\p{Script=Devanagari}/u],
];
const MARKS: Record<string, string> = { en: 'In English', hi: 'हिन्दी में', gu: 'ગુજરાતીમાં' };

export async function translate(request: Request): Promise<Response> {
  const { q = '', target = '' } = (await request.json().catch(() => ({}))) as { q?: string; target?: string };
  const detectedSourceLanguage = SCRIPTS.find(([, script]) => script.test(q))?.[0] ?? 'en';
  const isTranslated = detectedSourceLanguage !== target && Object.hasOwn(MARKS, target);
  const translatedText = isTranslated ? `${MARKS[target]}: ${q}` : q;
  return Response.json({ data: { translations: [{ translatedText, detectedSourceLanguage }] } });
}
