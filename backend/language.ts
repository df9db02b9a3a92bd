export type Language = 'en' | 'hi' | 'gu';

/**
 * Returns the language for a reply. The app sends it with most requests. For the others, and for web pages, it comes
 * back in a cookie. The regional language gets Hindi.
 */
export function languageOf({ headers }: Request): Language {
  const [, ofApp] = /\blang=(\w+)/.exec(headers.get('cookie') ?? '') ?? [];
  const wanted = headers.get('lang') ?? ofApp ?? headers.get('accept-language') ?? '';
  if (wanted.startsWith('gu')) return 'gu';
  return /^(hi|zv)/.test(wanted) ? 'hi' : 'en';
}

export const rememberLanguage = (language: Language) => ({ 'set-cookie': `lang=${language}; Path=/` });
