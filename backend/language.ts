export type Language = 'en' | 'hi' | 'gu';

/**
 * What whoever asks reads. The app tells its language with most requests; the others, and web pages that open beside it,
 * bring it back in a cookie. The regional language reads Hindi.
 */
export function languageOf({ headers }: Request): Language {
  const [, ofApp] = /\blang=(\w+)/.exec(headers.get('cookie') ?? '') ?? [];
  const wanted = headers.get('lang') ?? ofApp ?? headers.get('accept-language') ?? '';
  if (wanted.startsWith('gu')) return 'gu';
  return /^(hi|zv)/.test(wanted) ? 'hi' : 'en';
}

export const rememberLanguage = (language: Language) => ({ 'set-cookie': `lang=${language}; Path=/` });
