import type { SurveyQuestion } from '@/api/surveys';
import { answerOf, chosenIn } from '../answers';
import { type AnswerTypeName, answerTypes } from '../answerTypes';

/** A choice or a rating label. `isRight` belongs to the choice, and stays when its text is corrected. */
export interface Choice {
  text: string;
  isRight: boolean;
}

export interface SurveyQuestionModel {
  title: string;
  description: string;
  answerType: AnswerTypeName;
  choices: readonly Choice[];
  /** The stored right answer of a type that has no choices to mark. */
  rightAnswer: string;
}

interface ChoiceRules {
  least: number;
  most: number;
  /** How many choices can be marked as right. */
  right?: 'one' | 'any';
}

const NO_CHOICES: ChoiceRules = { least: 0, most: 0 };
export const choiceRules: Record<AnswerTypeName, ChoiceRules> = {
  'Multiple Choice Questions': { least: 1, most: 4, right: 'one' },
  Checkboxes: { least: 1, most: 4, right: 'any' },
  Dropdown: { least: 3, most: 10, right: 'one' },
  'Star Rating (Out of 5)': { least: 5, most: 5 },
  'Rating scale (Out of 10)': { least: 3, most: 3 },
  Textbox: NO_CHOICES,
  'Date Picker': NO_CHOICES,
  'Time Picker': NO_CHOICES,
};

export const blankChoice: Choice = { text: '', isRight: false };

/** Returns the values that a question gets when its type changes. */
export const startOf = (answerType: AnswerTypeName) => ({
  answerType,
  choices: Array<Choice>(choiceRules[answerType].least).fill(blankChoice),
  rightAnswer: '',
});

export const blankQuestion = (): SurveyQuestionModel => ({
  title: '',
  description: '',
  ...startOf('Multiple Choice Questions'),
});

const typeOf = (stored: string): AnswerTypeName =>
  answerTypes().findLast(({ type }) => type.includes(stored))?.type ?? 'Multiple Choice Questions';

function choicesOf(answerType: AnswerTypeName, { option_lists, right_answer }: SurveyQuestion): Choice[] {
  const { least, right } = choiceRules[answerType];
  const marked = chosenIn(right_answer, option_lists).slice(0, right === 'one' ? 1 : undefined);
  return Array.from({ length: right ? Math.max(least, option_lists.length) : least }, (_, index) => {
    const text = option_lists[index] ?? '';
    return { text, isRight: right !== undefined && marked.includes(text) && option_lists.indexOf(text) === index };
  });
}

export function questionOf(question: SurveyQuestion): SurveyQuestionModel {
  const answerType = typeOf(question.answer_type);
  return {
    title: question.question_title,
    description: question.question_description,
    answerType,
    choices: choicesOf(answerType, question),
    rightAnswer: choiceRules[answerType].right ? '' : question.right_answer,
  };
}

export function questionToSend(question: SurveyQuestionModel): SurveyQuestion {
  const { title, description, answerType, choices, rightAnswer } = question;
  const marked = choices.filter(({ isRight }) => isRight).map(({ text }) => text);
  return {
    id: '',
    question_title: title,
    question_description: description,
    answer_type: answerType,
    option_lists: choices.map(({ text }) => text),
    comments: '',
    right_answer: choiceRules[answerType].right ? answerOf(marked) : rightAnswer,
  };
}
