/*
 * Shows a survey's questions, all on one page or one at a time in a pager, and holds their answers
 * in one array in the order of the questions. Question reports a new answer, which replaces the
 * entry at its index. The submit button goes through the form to submit, which may ask about gaps
 * before send passes the filled answers on. In a review the array starts with the answers that the
 * questions bring, and there is no way to change or send them.
 */
import { Lightbulb } from 'lucide-react';
import { useId, useRef, useState } from 'react';
import { ask } from '@/api/ask';
import { type SurveyQuestion, saveUpdateAnswers } from '@/api/surveys';
import { askFirst } from '@/components/dialogs/askFirst';
import { Form, submitForm } from '@/components/Form';
import { NoDataFound } from '@/components/Notice';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { useClose } from '@/navigation/hooks';
import { answerTypes } from '../answerTypes';
import { Question } from './Question';
import { QuestionPager } from './QuestionPager';
import styles from './ReviewQueScreens.module.css';

interface ReviewQueScreensProps {
  questions: readonly SurveyQuestion[];
  /** Whether all questions stand on one page. */
  isClassic: boolean;
  /** Whether the answers that the questions bring are shown; otherwise the member gives their own. */
  isReview?: boolean;
  surveyId?: string;
  title?: string;
  siteId?: string;
}

/** The questions of a survey, to answer or with their answers. Closes with "refresh" once new answers are accepted. */
export function ReviewQueScreens(props: ReviewQueScreensProps) {
  const { questions, isClassic, isReview = false, surveyId = '', title = '', siteId = '' } = props;
  const close = useClose<'refresh'>();
  // Ties the submit button to the form, as the button finds it by this id.
  const form = useId();
  // The entry at an index belongs to the question at the same index, with an empty text for no
  // answer. It is filled once on mounting, so the questions must not change their order or number
  // afterwards.
  const [answers, setAnswers] = useState(() => questions.map(({ right_answer }) => (isReview ? right_answer : '')));
  // A ref, as nothing drawn depends on it and submit has to read the current value.
  const mayLeaveOut = useRef(false);
  useUnsavedChanges(!isReview && answers.some(Boolean));

  const send = () =>
    act(async () => {
      // Pairs answers with questions by index, so empty ones may be filtered out only afterwards.
      // Filtering first would shift later answers to the wrong questions.
      const given = questions.map(({ id, question_title, comments }, index) => ({
        question_id: id,
        question_title,
        answer_json: answers[index]!,
        comments,
      }));
      // If this rejects, the page stays open with all answers, ready for another try.
      const { message } = await ask(saveUpdateAnswers, {
        survey_id: surveyId,
        survey_title: title,
        site_id: siteId,
        answers: given.filter(({ answer_json }) => answer_json !== ''),
      });
      MyApp.showSuccess(message);
      close('refresh');
    });

  /** Sends the answers. Asks first if some are missing, as they can't be added later, but not again after a failure. */
  function submit(): unknown {
    const given = answers.filter(Boolean).length;
    // With 7 of 8 answered the member is asked; with none or all 8, send runs at once.
    if (mayLeaveOut.current || given === 0 || given === answers.length) return send();
    const warning = 'You have answered {n} of {count} questions. You can’t add answers once they are sent.';
    const question = label('app_str_survey_open_questions', warning)
      .replace('{n}', String(given))
      .replace('{count}', String(answers.length));
    // The consent is noted before sending, so it outlasts a failed attempt. Cancelling doesn't set
    // it, and the next try asks again.
    askFirst(question, label('app_str_send_anyway', 'Send anyway'), () => {
      mayLeaveOut.current = true;
      return send();
    });
  }

  // The update builds on the latest array and copies it with one entry replaced, so answers given
  // in quick succession don't overwrite each other. A question with an empty id takes its index as
  // the key. Numbers appear only on the classic page, since PageHead counts in the pager.
  const drawQuestion = (question: SurveyQuestion, index: number) => (
    <Question
      key={String(question.id) || index}
      question={question}
      number={isClassic ? index + 1 : undefined}
      answer={answers[index]!}
      onAnswer={isReview ? undefined : (answer) => setAnswers((before) => before.with(index, answer))}
    />
  );
  const submitText = label('app_str_submit_your_answers', 'Submit your answers');
  // Is false in a review, which draws nothing. Otherwise it stands below all questions, or in the
  // pager on the last page only.
  const submitButton = !isReview && (
    <footer className={styles.end}>
      <SocialButton text={submitText} form={form} onClick={() => submitForm(form)} />
    </footer>
  );
  return (
    <Screen fills={!isClassic} title={isReview ? label('app_str_review_questions', 'Review Questions') : submitText}>
      {questions.length === 0 ? (
        <NoDataFound />
      ) : (
        <Form id={form} className={isClassic ? styles.classic : styles.paged} onSubmit={submit}>
          {/* Catches Enter in a field, which would send answers that are still being given. */}
          <button type="submit" disabled hidden />
          {isClassic ? (
            <>
              {questions.map(drawQuestion)}
              {submitButton}
            </>
          ) : (
            <QuestionPager
              pages={questions.map((question, index) => (
                <>
                  <PageHead index={index} count={questions.length} type={question.answer_type} />
                  {drawQuestion(question, index)}
                  {index < questions.length - 1 ? <SwipeHint /> : submitButton}
                </>
              ))}
            />
          )}
        </Form>
      )}
    </Screen>
  );
}

/**
 * A type that answerTypes doesn't list is shown by its raw name.
 */
function PageHead({ index, count, type }: { index: number; count: number; type: string }) {
  return (
    <p className={styles.head}>
      <b>{`${label('app_str_question', 'Question')} ${index + 1}/${count}`}</b>
      <span>{answerTypes().find((one) => one.type === type)?.text ?? type}</span>
    </p>
  );
}

function SwipeHint() {
  const text = 'Swipe left to see the next question and swipe right to see the previous question.';
  return (
    <div className={`${styles.end} ${styles.hint}`}>
      <Lightbulb size={20} aria-hidden="true" />
      <p>{label('app_str_survey_swipe_intruction', text)}</p>
      <img src={AssetPath.swipe_left} alt="" width={48} height={48} />
    </div>
  );
}
