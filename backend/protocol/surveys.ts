/*
 * Declares the requests for surveys, their questions and the answers of those who take part.
 */
import { post } from './notation';

/**
 * `questions[]` and `answers[]` are JSON lists, but `target_audience~` is a list or object written
 * as text. The flags are the texts "0" and "1". A new survey must still send `id`, which may be
 * null.
 */
export const protocol = [
  post('surveyList', 'surveyList', 'user_id site_id page# limit=10 sortBy=latest|paused|published|old'),
  post('surveyDetails', 'surveyDetails', 'id'),
  post(
    'createUpdateSurvey',
    'createUpdateSurvey',
    `site_id title description formet_type no_of_questions start_date end_date expire_date is_anonymous_allowed=0|1
     target_audience~ questions[] id show_results=0|1 show_certificates=0|1 category status=1`,
  ),
  post('deleteSurvey', 'deleteSurvey', 'survey_id reason=delete'),
  post('surveyAnswerList', 'surveyQuestionAnswers', 'survey_id'),
  post('saveUpdateAnswers', 'saveUpdateAnswers', 'survey_id survey_title site_id answers[]'),
  post('surveyParticipantLists', 'surveyParticipantLists', 'survey_id'),
  post('participantAnswerLists', 'participantAnswerLists', 'survey_id user_id'),
];
