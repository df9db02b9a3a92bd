import { label } from '@/core/LanguageLabels';

/** Whether a text is a number of years, as "2.5". */
export const isYears = (typed: string): boolean => /^\d*\.?\d+$/.test(typed);

/** Whether a job that asks for these years is open to beginners. */
export const isForBeginners = (years: string): boolean => Number(years) === 0;

/** Returns the words for the experience that a job asks for. */
export function experienceText(years: string): string {
  if (isForBeginners(years)) return label('app_str_no_experience_need', 'No experience needed');
  return `${years} ${years === '1' ? label('app_str_year', 'year') : label('app_str_years', 'years')}`;
}
