import { useState } from 'react';
import { useEdits } from '@/components/useEdits';
import type { SurveyQuestionModel } from './questions';
import type { AddSurveyDetails } from './surveyDraft';

/** Questions by their places. Those that come after the first `count` are texts in a list, to which devices may add. */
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

/** The edits of a survey: devices may change a question, or a part of the audience, each. */
export function useSurveyEdits(start: AddSurveyDetails) {
  // The survey may come anew with what was added here.
  const [count] = useState(start.questionList.length);
  const survey = useEdits(start, { together: [['startDate', 'endDate', 'expireDate']] });
  const questions = useEdits(byPlace(start.questionList, count), { lists: ['added'] });
  const audience = useEdits(start.targetAudience, {
    lists: ['pincode', 'city', 'state', 'age_group', 'business_category'],
  });

  function changeQuestions(list: readonly SurveyQuestionModel[]): void {
    const { added, ...first } = byPlace(list, count);
    for (let place = 0; place < count; place += 1) {
      if (first[place] !== questions.draft[place]) questions.change({ [place]: first[place] });
    }
    questions.change({ added });
  }

  return {
    draft: { ...survey.draft, questionList: inOrder(questions.draft), targetAudience: audience.draft },
    change({ questionList, ...changed }: Partial<Omit<AddSurveyDetails, 'targetAudience'>>): void {
      survey.change(changed);
      if (questionList) changeQuestions(questionList);
    },
    changeAudience: audience.change,
    hasChanges: survey.hasChanges || questions.hasChanges || audience.hasChanges,
    onTopOf: (now: AddSurveyDetails): AddSurveyDetails => ({
      ...survey.onTopOf(now),
      questionList: inOrder(questions.onTopOf(byPlace(now.questionList, count))),
      targetAudience: audience.onTopOf(now.targetAudience),
    }),
  };
}
