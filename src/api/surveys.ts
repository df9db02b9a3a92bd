import { fixed, jsonText, keys, nested, oneOf } from './keys';
import { post } from './operation';

export const surveyList = post(
  'surveyList',
  keys('user_id site_id', {
    page: fixed(1),
    limit: fixed('10'),
    sortBy: oneOf('latest', 'paused', 'published', 'old'),
  }),
);
export const surveyDetails = post('surveyDetails', keys('id'));
export const createUpdateSurvey = post(
  'createUpdateSurvey',
  keys(
    'site_id title description formet_type no_of_questions start_date end_date expire_date is_anonymous_allowed',
    { target_audience: jsonText, questions: nested },
    'id show_results show_certificates category',
    { status: fixed('1') },
  ),
);
export const deleteSurvey = post('deleteSurvey', keys('survey_id', { reason: fixed('delete') }));

// Questions and answers
export const surveyAnswerList = post('surveyQuestionAnswers', keys('survey_id'));
export const saveUpdateAnswers = post('saveUpdateAnswers', keys('survey_id survey_title site_id', { answers: nested }));
export const surveyParticipantLists = post('surveyParticipantLists', keys('survey_id'));
export const participantAnswerLists = post('participantAnswerLists', keys('survey_id user_id'));
