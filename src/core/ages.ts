import { label } from './LanguageLabels';

/** The back end tells ages in English, as "2 days". Those that the app knows are told in the member's language. */
export function ageText(age: string): string {
  const [, count, words = '', unit] = /^(\d+) ((second|minute|hour|day|week|month|year)s?)$/.exec(age) ?? [];
  if (count) return `${count} ${label(`app_str_age_${unit}`, words)}`;
  return age === 'a moment' ? label('app_str_age_moment', age) : age;
}

/** "2 days ago"; nothing for no age. */
export const agoText = (age: string): string => (age === '' ? '' : `${ageText(age)} ${label('app_str_ago', 'ago')}`);
