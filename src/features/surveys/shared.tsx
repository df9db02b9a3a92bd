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
import type { ReactNode } from 'react';
import { Sheet } from '@/components/sheets';
import { detailsLink } from '@/core/dynamicLinks';
import { label } from '@/core/LanguageLabels';
import { Refresh } from '@/core/Refresh';
import styles from './shared.module.css';

/** A survey was published, answered or deleted: lists of surveys load anew. */
export const surveysRefresh = new Refresh();

/** One fact of a survey. What opens more about it is a button in the colour of links. */
export function TitleValue({ title, value, onClick }: { title: string; value: ReactNode; onClick?: () => void }) {
  const content = (
    <>
      <b>{title}</b> <span>{value}</span>
    </>
  );
  if (!onClick) return <p className={styles.row}>{content}</p>;
  return (
    <button type="button" className={styles.row} onClick={onClick}>
      {content}
    </button>
  );
}

/** A sheet with its name above what it holds. */
export const TitledSheet = ({ title, children }: { title: string; children: ReactNode }) => (
  <Sheet label={title}>
    <h2 className={styles.sheetTitle}>{title}</h2>
    {children}
  </Sheet>
);

export const CLASSIC = 1;
export const ONE_AT_A_TIME = 2;

export const formatText = (format: number): string =>
  format === ONE_AT_A_TIME
    ? label('app_str_survey_one_question', 'One question at a time')
    : label('app_str_survey_classic', 'Classic');

export interface AnswerType {
  /** As the back end knows it. */
  type: string;
  text: string;
  Icon: LucideIcon;
  color: string;
}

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
  ] as const satisfies AnswerType[];
export type AnswerTypeName = ReturnType<typeof answerTypes>[number]['type'];

/** What is said to those who are asked to take part, and a short link to the survey. */
export async function invitationTo(surveyId: string, title: string): Promise<{ text: string; link: string }> {
  const link = await detailsLink('survey', 'surveyId', surveyId);
  const plea = label('app_str_survey_share_text', 'Please take part in this survey of our group.');
  return { text: `*${title}*\n${plea}\n`, link };
}
