/*
 * Frames one question with its title and description, and passes its answer through to
 * AnswerInput.
 */
import type { SurveyQuestion } from '@/api/surveys';
import { AnswerInput } from './AnswerInput';
import styles from './Question.module.css';

interface QuestionProps {
  question: SurveyQuestion;
  /** The question's number, if several are in sight. */
  number?: number;
  answer: string;
  /** Left out where the answer is only shown. */
  onAnswer?: (answer: string) => void;
}

export function Question({ question, number, answer, onAnswer }: QuestionProps) {
  const { question_title, question_description, answer_type, option_lists } = question;
  // Without onAnswer the disabled fieldset also disables the inputs inside it. The empty function
  // is there because AnswerInput requires an onChange.
  return (
    <fieldset className={styles.question} disabled={!onAnswer}>
      <legend>{number ? `${number}) ${question_title}` : question_title}</legend>
      {question_description !== '' && <p>{question_description}</p>}
      <AnswerInput type={answer_type} options={option_lists} answer={answer} onChange={onAnswer ?? (() => {})} />
    </fieldset>
  );
}
