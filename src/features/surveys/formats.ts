/*
 * Numbers the two survey formats and names them; any number but 2 reads as Classic.
 */
import { label } from '@/core/LanguageLabels';

export const CLASSIC = 1;
export const ONE_AT_A_TIME = 2;

export const formatText = (format: number): string =>
  format === ONE_AT_A_TIME
    ? label('app_str_survey_one_question', 'One question at a time')
    : label('app_str_survey_classic', 'Classic');
