import { useState } from 'react';
import { useEdits } from '@/components/useEdits';
import { dateText } from '@/core/dates';
import type { TargetAudience } from './audience';
import type { SurveyQuestionModel } from './questions';
import type { AddSurveyDetails } from './surveyDraft';

/**
 * The questions of a survey: the first ones by their places, and those added later as JSON texts, since two devices may
 * each add some.
 */
interface Questions {
  [place: number]: SurveyQuestionModel | undefined;
  added: readonly string[];
}
const byPlace = (questions: readonly SurveyQuestionModel[], count: number): Questions => ({
  ...questions.slice(0, count),
  added: questions.slice(count).map((question) => JSON.stringify(question)),
});
const inOrder = ({ added, ...first }: Questions): SurveyQuestionModel[] => [
  ...Object.values(first as Record<number, SurveyQuestionModel | undefined>).filter(
    (question) => question !== undefined,
  ),
  ...added.map((question) => JSON.parse(question)),
];

const toldOf = (survey: AddSurveyDetails, [first]: readonly string[]): string =>
  first === 'surveyDescription'
    ? survey.surveyDescription
    : [survey.startDate, survey.endDate, survey.expireDate].map(dateText).join(' – ');

/** As `useEdits`, but for each question and each value of the audience: two devices may each change another one. */
export function useSurveyEdits(start: AddSurveyDetails) {
  // Stays the same: after a lost reply, the survey comes anew with the questions that were added here.
  const [count] = useState(start.questionList.length);
  const survey = useEdits(start, {
    together: [['startDate', 'endDate', 'expireDate'], ['surveyDescription']],
  });
  const questions = useEdits(byPlace(start.questionList, count), { lists: ['added'] });
  const audience = useEdits(start.targetAudience, {
    lists: ['pincode', 'city', 'state', 'age_group', 'business_category'],
  });

  function changeQuestions(list: readonly SurveyQuestionModel[]): void {
    const { added, ...first } = byPlace(list, count);
    // Only the questions that have changed: another device may still change the others.
    for (let place = 0; place < count; place += 1) {
      if (first[place] !== questions.draft[place]) questions.change({ [place]: first[place] });
    }
    if (added.join() !== questions.draft.added.join()) questions.change({ added });
  }

  function audienceOnTopOf(now: TargetAudience): TargetAudience {
    const merged = audience.onTopOf(now);
    // A survey for everybody stays so, whatever another device has added.
    const isForAll = Object.values(audience.draft).every((part) => part.length === 0);
    return audience.hasChanges && isForAll ? audience.draft : merged;
  }

  return {
    draft: { ...survey.draft, questionList: inOrder(questions.draft), targetAudience: audience.draft },
    change({ questionList, ...changed }: Partial<Omit<AddSurveyDetails, 'targetAudience'>>): void {
      survey.change(changed);
      if (questionList) changeQuestions(questionList);
    },
    changeAudience: audience.change,
    hasChanges: survey.hasChanges || questions.hasChanges || audience.hasChanges,
    /** As that of `useEdits`, for the survey's days and its description. */
    asksFirst: (now: AddSurveyDetails, save: () => unknown) => survey.asksFirst(now, toldOf, save),
    onTopOf: (now: AddSurveyDetails): AddSurveyDetails => ({
      ...survey.onTopOf(now),
      questionList: inOrder(questions.onTopOf(byPlace(now.questionList, count))),
      targetAudience: audienceOnTopOf(now.targetAudience),
    }),
  };
}
