import { label } from './LanguageLabels';

/** Translates an age that the back end sends in English, as "2 days". Unknown ones stay as they are. */
export function ageText(age: string): string {
  const [, count, words = '', unit] = /^(\d+) ((second|minute|hour|day|week|month|year)s?)$/.exec(age) ?? [];
  if (count) return `${count} ${label(`app_str_age_${unit}`, words)}`;
  return age === 'a moment' ? label('app_str_age_moment', age) : age;
}

/** "2 days" as "2 days ago". An empty text stays empty. */
export const agoText = (age: string): string => (age === '' ? '' : `${ageText(age)} ${label('app_str_ago', 'ago')}`);
