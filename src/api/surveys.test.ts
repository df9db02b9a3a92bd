/*
 * Feeds the survey readers replies with gaps, nulls and wrong types, and checks that usable rows
 * survive with defaults in place. A reply set with `trouble` serves one request; later ones get
 * the back end's own data again.
 */
import { beforeEach, expect, test } from 'vitest';
import { whole } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { ask } from './ask';
import { type SurveyDetails, surveyAnswerList, surveyDetails, surveyList } from './surveys';

const backend = startBackend();
beforeEach(() => signInAs(1));

type Order = 'latest' | 'old' | 'published' | 'paused';
const pageOf = (site_id: string, page = 1, sortBy: Order = 'latest', user_id = '') =>
  ask(surveyList, { site_id, user_id, page, sortBy });
const details = async (id: string) => (await ask(surveyDetails, { id })).data;
const questionsOf = async (survey_id: string) => whole((await ask(surveyAnswerList, { survey_id })).data);

test('odd and missing fields hide no survey', async () => {
  const nobody = { id: '', name: '', profile_url: '' };
  backend().trouble('surveyList', { body: { status: 1, data: [{ id: '7', created_by: null }, null, { id: 8 }] } });
  // Three rows come and two remain: the null is dropped, and the number 8 is read as the text '8'.
  expect((await pageOf('6')).data).toMatchObject([{ id: '7', created_by: nobody, total_participants: 0 }, { id: '8' }]);
  expect(await details('5')).toMatchObject({ description: '', created_by: nobody, approval_status: 2 });
  backend().trouble('surveyDetails', { body: { status: 1, data: { id: 1, formet_type: '2', show_results: '1' } } });
  // A missing status must read as -1, because 0 would mean that the survey waits for approval.
  const sparse: Partial<SurveyDetails> = { formet_type: 2, show_results: true, approval_status: -1, site_id: '' };
  expect(await details('1')).toMatchObject(sparse);
  backend().trouble('surveyQuestionAnswers', {
    body: {
      status: 1,
      data: [
        { id: 1, question_id: 12, option_lists: '{damaged' },
        { id: 57, question_id: null, option_lists: null },
      ],
    },
  });
  // The first row takes 12 from `question_id`, not its own 1; the second has none and falls back
  // to its row's id, as text. Damaged JSON gives no choices instead of an error.
  expect((await questionsOf('1')).map(({ id, option_lists }) => [id, option_lists])).toEqual([
    [12, []],
    ['57', []],
  ]);
  await expect(details('99')).rejects.toThrow('This survey is no longer there.');
});
