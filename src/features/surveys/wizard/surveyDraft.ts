import { ask } from '@/api/ask';
import { getCategory } from '@/api/directory';
import { type SurveyDetails, type SurveyQuestion, surveyAnswerList, surveyDetails } from '@/api/surveys';
import { dayIn, dayOf, today } from '@/core/dates';
import { Failure } from '@/core/failures';
import { bit, whole } from '@/core/record';
import { editProblem } from '../editProblem';
import { CLASSIC } from '../formats';
import { EVERYBODY, type TargetAudience, targetAudienceIn, targetAudienceToSend } from './audience';
import { blankQuestion, questionOf, questionToSend, type SurveyQuestionModel } from './questions';

export const MOST_QUESTIONS = 25;

/** A survey while it is written. */
export interface AddSurveyDetails {
  /** Empty for a new survey. */
  survey_id: string;
  siteId: string;
  surveyName: string;
  surveyDescription: string;
  surveyType: string;
  surveyFormat: number;
  questionList: readonly SurveyQuestionModel[];
  targetAudience: TargetAudience;
  show_results: boolean;
  show_certificates: boolean;
  is_anonymous_allowed: boolean;
  /** Days as date fields have them. */
  startDate: string;
  endDate: string;
  expireDate: string;
}

const inTwoDays = () => dayOf(new Date(Date.now() + 2 * 86_400_000));

const newSurvey = (siteId: string): AddSurveyDetails => ({
  survey_id: '',
  siteId,
  surveyName: '',
  surveyDescription: '',
  surveyType: '',
  surveyFormat: CLASSIC,
  questionList: [blankQuestion()],
  targetAudience: EVERYBODY,
  show_results: false,
  show_certificates: false,
  is_anonymous_allowed: false,
  startDate: today(),
  endDate: inTwoDays(),
  expireDate: inTwoDays(),
});

function draftOf(siteId: string, survey: SurveyDetails, questions: readonly SurveyQuestion[]): AddSurveyDetails {
  const blank = newSurvey(siteId);
  return {
    survey_id: survey.id,
    siteId,
    surveyName: survey.title,
    surveyDescription: survey.description,
    surveyType: survey.category,
    surveyFormat: survey.formet_type,
    questionList: questions.length > 0 ? questions.map(questionOf) : blank.questionList,
    targetAudience: targetAudienceIn(survey.target_audience),
    show_results: survey.show_results,
    show_certificates: survey.show_certificates,
    is_anonymous_allowed: survey.is_anonymous_allowed,
    startDate: dayIn(survey.start_date) || blank.startDate,
    endDate: dayIn(survey.end_date) || blank.endDate,
    expireDate: dayIn(survey.expire_date) || blank.expireDate,
  };
}

async function storedDraft(siteId: string, survey_id: string): Promise<AddSurveyDetails> {
  const [survey, questions] = await Promise.all([
    ask(surveyDetails, { id: survey_id }),
    ask(surveyAnswerList, { survey_id }),
  ]);
  const problem = editProblem(survey.data);
  if (problem) throw new Failure(problem);
  return draftOf(siteId, survey.data, whole(questions.data));
}

/** What the wizard starts with: a new survey, or a stored one with its questions. */
export async function loadDraft(siteId: string, surveyId?: string) {
  const { data: types } = await ask(getCategory, { key: 'surveyCategory' });
  const draft = surveyId ? await storedDraft(siteId, surveyId) : newSurvey(siteId);
  return { types, draft: { ...draft, surveyType: draft.surveyType || (types[0] ?? '') } };
}

export const surveyToSend = (draft: AddSurveyDetails) => ({
  site_id: draft.siteId,
  title: draft.surveyName,
  description: draft.surveyDescription,
  formet_type: String(draft.surveyFormat),
  no_of_questions: String(draft.questionList.length),
  start_date: draft.startDate,
  end_date: draft.endDate,
  expire_date: draft.expireDate,
  is_anonymous_allowed: bit(draft.is_anonymous_allowed),
  target_audience: targetAudienceToSend(draft.targetAudience),
  questions: draft.questionList.map(questionToSend),
  id: draft.survey_id,
  show_results: bit(draft.show_results),
  show_certificates: bit(draft.show_certificates),
  category: draft.surveyType,
});
