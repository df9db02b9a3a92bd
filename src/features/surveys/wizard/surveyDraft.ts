import { ask } from '@/api/ask';
import { getCategory } from '@/api/directory';
import {
  createUpdateSurvey,
  type SurveyDetails,
  type SurveyQuestion,
  surveyAnswerList,
  surveyDetails,
} from '@/api/surveys';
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

async function loadStored(siteId: string, survey_id: string) {
  const [survey, questions] = await Promise.all([
    ask(surveyDetails, { id: survey_id }),
    ask(surveyAnswerList, { survey_id }),
  ]);
  return { problem: editProblem(survey.data), draft: draftOf(siteId, survey.data, whole(questions.data)) };
}

/** Loads what the wizard starts with: a new survey, or a stored one with its questions. */
export async function loadDraft(siteId: string, surveyId?: string) {
  const { data: types } = await ask(getCategory, { key: 'surveyCategory' });
  const { problem, draft } = surveyId ? await loadStored(siteId, surveyId) : { draft: newSurvey(siteId) };
  if (problem) throw new Failure(problem);
  return { types, draft: { ...draft, surveyType: draft.surveyType || (types[0] ?? '') } };
}

/**
 * Loads what the back end has by now of the survey that the wizard started with. An earlier try may have published it.
 */
export async function latestOf(start: AddSurveyDetails): Promise<AddSurveyDetails> {
  if (start.survey_id === '') return start;
  const { draft } = await loadStored(start.siteId, start.survey_id);
  return { ...draft, surveyType: draft.surveyType || start.surveyType };
}

const surveyToSend = (draft: AddSurveyDetails) => ({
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

/** Saves a survey, and returns its id. */
export const saveSurvey = async (draft: AddSurveyDetails): Promise<string> =>
  (await ask(createUpdateSurvey, surveyToSend(draft))).data.id;
