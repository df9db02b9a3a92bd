import { globals } from '@/core/globals';
import { type LanguageCode, label } from '@/core/LanguageLabels';

/** The languages on offer: the first flavour has three, the others have Gujarati as well. */
export function languages(): [code: LanguageCode, name: string][] {
  const common: [LanguageCode, string][] = [
    ['en', label('app_str_english', 'English')],
    ['hi', label('app_str_hindi', 'हिन्दी')],
  ];
  if (globals.application_id !== '1') common.push(['gu', label('app_str_gujarati', 'ગુજરાતી')]);
  return [...common, ['zv', label('app_str_merulandi', 'मेरुलंडी')]];
}

/** Whether this language is the stored one. Gujarati and Merulandi count as one, except in the second flavour. */
export function isCurrentLanguage(code: LanguageCode, stored: string): boolean {
  if (code === 'hi') return stored === 'hi' || stored === '';
  const areOne = code !== 'en' && globals.application_id !== '2';
  return areOne ? stored === 'gu' || stored === 'zv' : stored === code;
}
