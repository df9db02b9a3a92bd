/*
 * Lists the kinds of answer that a survey question can have, each with a translated text, an icon
 * and a colour. The list is built by a function, so the texts are looked up anew at each call,
 * while the type names stay fixed strings from which the union at the end is derived.
 */
import {
  CalendarDays,
  CircleChevronDown,
  List,
  type LucideIcon,
  Sparkles,
  SquareCheck,
  Star,
  Timer,
  Type,
} from 'lucide-react';
import { label } from '@/core/LanguageLabels';

export interface SurveyAnswerType {
  /** The back end's name for the type. */
  type: string;
  text: string;
  Icon: LucideIcon;
  color: string;
}

/**
 * Here "as const" keeps each type name as a literal, and "satisfies" checks the entries without
 * widening those names to string.
 */
export const answerTypes = () =>
  [
    {
      type: 'Multiple Choice Questions',
      text: label('app_str_answer_multiple_choice', 'Multiple Choice Questions'),
      Icon: List,
      color: '#1565c0',
    },
    {
      type: 'Checkboxes',
      text: label('app_str_answer_checkboxes', 'Checkboxes'),
      Icon: SquareCheck,
      color: '#2e7d32',
    },
    { type: 'Textbox', text: label('app_str_answer_textbox', 'Textbox'), Icon: Type, color: '#6a1b9a' },
    {
      type: 'Star Rating (Out of 5)',
      text: label('app_str_answer_star_rating', 'Star Rating (Out of 5)'),
      Icon: Star,
      color: '#b26a00',
    },
    {
      type: 'Rating scale (Out of 10)',
      text: label('app_str_answer_rating_scale', 'Rating scale (Out of 10)'),
      Icon: Sparkles,
      color: '#ad1457',
    },
    {
      type: 'Date Picker',
      text: label('app_str_answer_date', 'Date Picker'),
      Icon: CalendarDays,
      color: '#00796b',
    },
    { type: 'Time Picker', text: label('app_str_answer_time', 'Time Picker'), Icon: Timer, color: '#c62828' },
    {
      type: 'Dropdown',
      text: label('app_str_answer_dropdown', 'Dropdown'),
      Icon: CircleChevronDown,
      color: '#4e342e',
    },
  ] as const satisfies SurveyAnswerType[];
/**
 * A new entry in the list widens this union by its name.
 */
export type AnswerTypeName = ReturnType<typeof answerTypes>[number]['type'];
