import { globals } from '@/core/globals';
import {
  gappy,
  isObject,
  isOn,
  type Loose,
  loose,
  numberOf,
  parse,
  type Read,
  type Reader,
  record,
  recordOrEmpty,
  rows,
  textOf,
  texts,
} from '@/core/record';
import { byNewId } from './again';
import { ask, isGone } from './ask';
import { fixed, jsonText, type Kind, keys, nested, number, oneOf, type Scalar } from './keys';
import { commonResponse, post, read, replyWith } from './operation';

const count = (value: unknown): number => numberOf(value);

/** Empty texts once the person has left the club. */
const author = recordOrEmpty(texts('id', 'name', 'profile_url'));

const surveyData = record({
  ...texts('id', 'title', 'converted_start_date'),
  created_by: author,
  total_participants: count,
});
/** A survey as the lists have it. */
export type SurveyData = Read<typeof surveyData>;

const surveyDetailsRecord = record({
  ...texts('id', 'site_id', 'title', 'description', 'category', 'target_audience'),
  ...texts('start_date', 'end_date', 'expire_date'),
  created_by: author,
  site: recordOrEmpty(texts('id', 'name', 'logo')),
  /** 1: all questions on one page, 2: one question at a time. */
  formet_type: count,
  no_of_questions: count,
  /** 0: waits for approval, 1: published, 2: paused. A missing one is none of them. */
  approval_status: (status: unknown) => numberOf(status, -1),
  is_anonymous_allowed: isOn,
  show_results: isOn,
  show_certificates: isOn,
  total_participants: count,
  /** How many questions the member has answered, and whether that was sent. */
  totalAttendQuestion: count,
  isUserAttended: isOn,
});
export type SurveyDetails = Read<typeof surveyDetailsRecord>;

// Questions and answers
const choices = recordOrEmpty({ Questions: rows(recordOrEmpty({ value: textOf })) });

/**
 * Returns the choices or rating labels of a question, which come as JSON in a text. A question without any comes with a
 * single empty one, and gets an empty list.
 */
const optionsIn: Reader<string[]> = (value) => {
  const source = isObject(value) ? choices(value) : parse(textOf(value), choices);
  const options = source?.Questions.map((option) => option.value) ?? [];
  return options.some(Boolean) ? options : [];
};

const question = {
  ...texts('id', 'question_title', 'question_description', 'answer_type', 'comments'),
  option_lists: optionsIn,
};
const askedQuestion = record({ ...question, question_id: loose, right_answer: textOf });
type AskedQuestion = Read<typeof askedQuestion>;
/** A question of a survey. `right_answer` is the right answer or, in a member's answers, what they have answered. */
export type SurveyQuestion = Omit<AskedQuestion, 'id' | 'question_id'> & {
  /** The id that the answer is sent with. */
  id: Loose;
};
/** Takes the question's id from `question_id` if there is one: `id` is then that of the row. */
const surveyQuestion: Reader<SurveyQuestion> = (value, at) => {
  const { question_id, ...asked } = askedQuestion(value, at);
  return { ...asked, id: question_id ?? asked.id };
};

const givenAnswer = record({ ...question, answer_json: textOf });
const answeredQuestion: Reader<SurveyQuestion> = (value, at) => {
  const { answer_json, ...asked } = givenAnswer(value, at);
  return { ...asked, right_answer: answer_json };
};

const participant = record({
  ...texts('id', 'name', 'profile_url'),
  singlebusiness: recordOrEmpty(texts('id', 'name')),
  totalAttendQuestion: count,
});
export type SurveyParticipant = Read<typeof participant>;

const sentQuestions: Kind<readonly SurveyQuestion[]> = {
  write: (questions: readonly SurveyQuestion[]) =>
    questions.map(({ question_title, question_description, answer_type, option_lists, right_answer }) => ({
      question_title,
      question_description,
      answer_type,
      option_lists: JSON.stringify({
        Questions: (option_lists.length > 0 ? option_lists : ['']).map((value) => ({ key: 'A', value })),
      }),
      custom_labels: '',
      comments: '',
      right_answer,
    })),
};

export const surveyList = read(
  'surveyList',
  keys('user_id site_id', {
    page: number,
    limit: fixed('10'),
    sortBy: oneOf('latest', 'paused', 'published', 'old'),
  }),
  { reply: replyWith(rows(surveyData)) },
);
export const surveyDetails = read('surveyDetails', keys('id'), { reply: replyWith(surveyDetailsRecord) });
export const createUpdateSurvey = post(
  'createUpdateSurvey',
  keys(
    'site_id title description formet_type no_of_questions start_date end_date expire_date is_anonymous_allowed',
    { target_audience: jsonText, questions: sentQuestions },
    'id show_results show_certificates category',
    { status: fixed('1') },
  ),
  {
    about: ['site_id', 'id'],
    again: ({ id, site_id, title }) =>
      byNewId(
        () => (textOf(id) === '' ? ownSurveys(site_id, textOf(title)) : onceOut(id)),
        (saved) => ({ data: { id: saved } }),
      ),
    reply: replyWith(record(texts('id'))),
  },
);
/** Returns the ids of the member's newest surveys with this title. */
async function ownSurveys(site_id: Scalar, title: string): Promise<string[]> {
  const user_id = globals.userID ?? '';
  const { data } = await ask(surveyList, { user_id, site_id, page: 1, sortBy: 'latest' });
  return data.filter((survey) => survey.title.trim() === title.trim()).map(({ id }) => id);
}
/**
 * Returns the survey's id once it no longer waits for approval, else an empty list. A save may publish it, and nobody
 * can edit it after that. As long as it waits, the same save can be sent again.
 */
async function onceOut(id: Scalar): Promise<string[]> {
  return (await ask(surveyDetails, { id })).data.approval_status === 0 ? [] : [textOf(id)];
}
export const deleteSurvey = post('deleteSurvey', keys('survey_id', { reason: fixed('delete') }), {
  again: { isDone: ({ survey_id }) => isGone(ask(surveyDetails, { id: survey_id })) },
  reply: commonResponse,
});

export const surveyAnswerList = read('surveyQuestionAnswers', keys('survey_id'), {
  reply: replyWith(gappy(surveyQuestion)),
});
export const saveUpdateAnswers = post(
  'saveUpdateAnswers',
  keys('survey_id survey_title site_id', { answers: nested }),
  {
    again: { isDone: async ({ survey_id }) => (await ask(surveyDetails, { id: survey_id })).data.isUserAttended },
    reply: commonResponse,
  },
);
export const surveyParticipantLists = read('surveyParticipantLists', keys('survey_id'), {
  reply: replyWith(rows(participant)),
});
/** The questions with what a member has answered. */
export const participantAnswerLists = read('participantAnswerLists', keys('survey_id user_id'), {
  reply: replyWith(rows(answeredQuestion)),
});
