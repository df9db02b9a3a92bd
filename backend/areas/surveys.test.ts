/*
 * Sends survey requests through the app's own client functions and checks what the back end
 * replies, refuses and stores. Each test starts signed in as member 1, who is the author of some
 * of the surveys used and an ordinary member for others. The small helpers wrap one request each,
 * so that a test reads as a sequence of steps. That order matters: later expectations build on
 * answers, surveys and changes that earlier lines have stored.
 */
import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { getCategory } from '@/api/directory';
import {
  createUpdateSurvey,
  deleteSurvey,
  participantAnswerLists,
  saveUpdateAnswers,
  surveyAnswerList,
  surveyDetails,
  surveyList,
  surveyParticipantLists,
} from '@/api/surveys';
import { type Loose, whole } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { surveysSeed } from '../data/surveys';

const backend = startBackend();
beforeEach(() => signInAs(1));

type Order = 'latest' | 'old' | 'published' | 'paused';
const pageOf = (site_id: string, page = 1, sortBy: Order = 'latest', user_id = '') =>
  ask(surveyList, { site_id, user_id, page, sortBy });
const details = async (id: string) => (await ask(surveyDetails, { id })).data;
const questionsOf = async (survey_id: string) => whole((await ask(surveyAnswerList, { survey_id })).data);
const answersOf = async (survey_id: string, user_id: string) =>
  (await ask(participantAnswerLists, { survey_id, user_id })).data;

test("a group's surveys come page by page, in their order or by their state", async () => {
  // Group 6 has seventeen surveys: ten fill the first page, and the other seven leave nothing more
  // to load.
  const pages = [await pageOf('6'), await pageOf('6', 2)];
  expect(pages.map(({ data, loadMore }) => [data.length, loadMore])).toEqual([
    [10, 1],
    [7, 0],
  ]);
  // The list is reversed before it is cut into pages, so page 1 begins with the group's oldest
  // survey.
  expect((await pageOf('6', 1, 'old')).data[0]!.id).toBe('17');
  expect((await pageOf('6', 1, 'paused')).data.map(({ title }) => title)).toContain('Lost and found');
  // The last argument narrows the list to surveys whose author is member 1.
  expect((await pageOf('32', 1, 'latest', '1')).data.map(({ title }) => title)).toEqual(['New looms', 'Yarn order']);
});

test('members answer once, and only they and the author see what', async () => {
  const [colour, , text] = await questionsOf('1');
  expect([colour!.option_lists, colour!.right_answer, text!.option_lists]).toEqual([
    ['Red', 'Dark Red', 'Green'],
    '',
    [],
  ]);
  // Titles and comments can stay empty here, as the handler reads only the question's id and the
  // answer.
  const answer = (...answers: [id: Loose, answer_json: string][]) =>
    ask(saveUpdateAnswers, {
      survey_id: '1',
      survey_title: 'Spring fair',
      site_id: '6',
      answers: answers.map(([question_id, answer_json]) => ({
        question_id,
        question_title: '',
        answer_json,
        comments: '',
      })),
    });
  await expect(answer()).rejects.toThrow('Please answer at least one question.');
  await answer([colour!.id, 'Dark Red']);
  // The line before has stored a participation for member 1, so even a different answer to the
  // same question is refused.
  await expect(answer([colour!.id, 'Red'])).rejects.toThrow('already taken part');
  // The back end sends 1 for isUserAttended, and the client's reading of the reply makes it true.
  expect(await details('1')).toMatchObject({ isUserAttended: true, totalAttendQuestion: 1, total_participants: 1 });
  expect(await answersOf('1', '1')).toMatchObject([{ id: colour!.id, right_answer: 'Dark Red' }]);
  await expect(answersOf('3', '4')).rejects.toThrow('Only the survey’s author');
  await expect(questionsOf('4')).rejects.toThrow('This survey has ended.');

  const { data } = await ask(surveyParticipantLists, { survey_id: '18' });
  expect(data).toHaveLength(12);
  // Member 999 has no user record. Their id still comes, while the nulls sent for name, picture
  // and business arrive as empty texts.
  expect(data[1]).toEqual({
    id: '999',
    name: '',
    profile_url: '',
    totalAttendQuestion: 2,
    singlebusiness: { id: '', name: '' },
  });
});

test('an anonymous survey names nobody, and only its author gets the answers', async () => {
  // This is the stored object itself, so changing it here affects the requests that follow.
  const survey = backend().store.of(surveysSeed).find(18)!;
  survey.isAnonymous = true;
  const { data } = await ask(surveyParticipantLists, { survey_id: '18' });
  const nameless = { name: '', profile_url: '', singlebusiness: { id: '', name: '' } };
  // The ids are now places in the list: the second participant, 999 before, has become 2.
  expect(data.slice(0, 2)).toEqual([
    { id: '1', ...nameless, totalAttendQuestion: 1 },
    { id: '2', ...nameless, totalAttendQuestion: 2 },
  ]);
  // The author's "2" is read as a place, which leads to the second participation.
  expect((await answersOf('18', '2')).map(({ right_answer }) => right_answer)).toEqual(['Medium', 'A warm shawl']);
  const { member } = survey.participations[0]!;
  // A member's real id, taken as a place, leads the author to no answers.
  expect(await answersOf('18', String(member))).toEqual([]);

  // For somebody other than the author, the same user_id is compared with member ids again, so
  // participants still find their own answers.
  await signInAs(member);
  await expect(ask(surveyParticipantLists, { survey_id: '18' })).rejects.toThrow('Only the survey’s author');
  expect(await answersOf('18', String(member))).toHaveLength(1);
});

test('a survey is stored as the wizard sends it, and changed under its id', async () => {
  const [question] = await questionsOf('19');
  // The right answer is sent to the author alone, so this also shows that member 1 wrote survey
  // 19.
  expect(question!.right_answer).toBe('Yes, always');
  expect((await ask(getCategory, { key: 'surveyCategory' })).data).toEqual(['Feedback', 'Planning', 'Quick poll']);
  const survey = {
    site_id: '32',
    title: 'Wool',
    description: 'How much?',
    formet_type: '2',
    no_of_questions: '2',
    start_date: '2030-01-01',
    end_date: '2030-01-03',
    expire_date: '2030-01-05',
    is_anonymous_allowed: '0',
    target_audience: { city: 'Mount Abu' },
    questions: [question!, { ...question!, answer_type: 'Textbox', option_lists: [], right_answer: '' }],
    id: '',
    show_results: '1',
    show_certificates: '0',
    category: 'Planning',
  };
  // Case and outer spaces don't make a name different: "new looms " counts as "New looms".
  await expect(ask(createUpdateSurvey, { ...survey, title: 'new looms ' })).rejects.toThrow('of this name already');
  const { id } = (await ask(createUpdateSurvey, survey)).data;
  const stored = { title: 'Wool', approval_status: 0, no_of_questions: 2, show_results: true, site_id: '32' };
  // The audience goes in as an object and comes back as JSON text. The status is 0 because
  // "Planning" needs approval.
  expect(await details(id)).toMatchObject({ ...stored, target_audience: '{"city":"Mount Abu"}' });
  expect((await questionsOf(id)).map(({ option_lists }) => option_lists)).toEqual([['Yes, always', 'Never'], []]);

  // The survey can still be changed because its status is 0. The new category publishes it, which
  // the status 1 below shows.
  await ask(createUpdateSurvey, { ...survey, id, category: 'Quick poll' });
  // Three titles rather than four show that the survey was changed and not added again.
  expect((await pageOf('32')).data.map(({ title }) => title)).toEqual(['Wool', 'New looms', 'Yarn order']);
  expect((await details(id)).approval_status).toBe(1);
  await ask(deleteSurvey, { survey_id: id });
  await expect(details(id)).rejects.toThrow('no longer there');
  await expect(ask(deleteSurvey, { survey_id: '18' })).rejects.toThrow('This survey has answers');
});
