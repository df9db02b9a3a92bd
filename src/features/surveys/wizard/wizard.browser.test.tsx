import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { said } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { surveysSeed } from '../../../../backend/data/surveys';
import { SurveyListingPage } from '..';
import { CreateSurvey } from './CreateSurvey';

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(1);
});

const stored = (id: number) => backend().store.of(surveysSeed).find(id);

async function openWizard(id?: number) {
  const group = { siteId: '32', groupName: 'Weavers', groupPicture: '' };
  rootStack.reset(<SurveyListingPage {...group} isGroupCreator />);
  const screen = await showStack();
  const tap = (name: string) => screen.getByRole('button', { name, exact: true }).last().click();
  if (id) rootStack.open('page', <CreateSurvey {...group} surveyId={String(id)} />);
  else await tap('New survey');
  const type = (field: string, text: string) => screen.getByLabelText(field).last().fill(text);
  return { screen, tap, type };
}

test('a survey keeps all that was entered on the way to its group', async () => {
  const { screen, tap, type } = await openWizard();
  await tap('Next');
  await said('Enter Survey name');
  await type('Survey Name', 'new looms');
  await type('Survey Description', 'Once a year');
  await tap('One question more');
  await tap('Next');

  await type('Question Title', 'What do you weave?');
  await tap('Answer type *: Multiple Choice Questions');
  await tap('Textbox');
  await tap('Next');
  await expect.element(screen.getByRole('heading', { name: 'Question 2 out of 2' })).toBeVisible();
  await type('Question Title', 'Do you weave?');
  await type('Enter an answer choice', 'Yes, often');
  await tap('Add a choice');
  await userEvent.keyboard('No');
  await screen.getByRole('radio', { name: 'Right answer: Yes, often' }).click();
  await screen.getByLabelText('Enter an answer choice').first().fill('Yes, always');
  await tap('Previous');
  await expect.element(screen.getByLabelText('Question Title')).toHaveValue('What do you weave?');
  await tap('Next');
  await expect.element(screen.getByRole('radio', { name: 'Right answer: Yes, always' })).toBeChecked();
  await tap('Next');

  await tap('City(s)/Village(s): Please enter city from the provided list');
  await screen.getByRole('textbox', { name: 'Search here' }).fill('mount');
  await tap('Mount Abu');
  await type('Pincode(s)', '38000');
  await tap('Next');
  await said('Please enter a pincode of 6 digits');
  await tap('Back');
  await tap('Next');
  await expect.element(screen.getByLabelText('Pincode(s)')).toHaveValue('38000');
  await type('Pincode(s)', '380001');
  await tap('Next');

  await tap('Publish');
  await said('This group has a survey of this name already.');
  expect(sent('createUpdateSurvey')[0]!.values).toMatchObject({
    id: '',
    site_id: '32',
    title: 'new looms',
    no_of_questions: '2',
    formet_type: '1',
    category: 'Feedback',
    target_audience:
      '{"pincode":"380001","city":"Mount Abu","state":"","gender":"","age_group":"","interested":"","all":"","user_type":"","business_category":""}',
    questions: [
      { answer_type: 'Textbox', option_lists: '{"Questions":[{"key":"A","value":""}]}', right_answer: '' },
      {
        option_lists: '{"Questions":[{"key":"A","value":"Yes, always"},{"key":"A","value":"No"}]}',
        right_answer: 'Yes, always',
      },
    ],
  });

  // The way back leads over the last question to the beginning, and only there it asks.
  rootStack.back();
  await expect.element(screen.getByRole('heading', { name: 'Question 2 out of 2' })).toBeVisible();
  rootStack.back();
  await expect.element(screen.getByRole('heading', { name: 'Question 1 out of 2' })).toBeVisible();
  rootStack.back();
  await type('Survey Name', 'Loom days');
  await screen.getByLabelText('Select Survey Type').selectOptions('Quick poll');
  rootStack.back();
  await tap('Cancel');
  for (const heading of ['Question 1 out of 2', 'Question 2 out of 2', 'Target Audience', 'Summary of the survey']) {
    await tap('Next');
    await expect.element(screen.getByRole('heading', { name: heading })).toBeVisible();
  }
  // The app must not publish the survey again: that would be refused.
  loseReply('/createUpdateSurvey');
  await tap('Publish');
  await expect.element(screen.getByText('Survey has been successfully published.')).toBeVisible();
  expect(backend().store.of(surveysSeed).surveys[0]).toMatchObject({ title: 'Loom days', group: 32, approval: 1 });
  await tap('Go to group');
  await expect.element(screen.getByRole('button', { name: 'Loom days' })).toBeVisible();
  expect(rootStack.present).toHaveLength(1);
});

test('an edit that changes nothing is left without a question, and goes back as it was stored', async () => {
  const before = structuredClone(stored(19)!);
  const { screen, tap, type } = await openWizard(19);
  await expect.element(screen.getByLabelText('Select Survey Type')).toHaveValue('Member study');
  await type('Survey Name', 'Wool order');
  rootStack.back();
  await expect.element(screen.getByText('Your changes aren’t saved yet. Leave without them?')).toBeVisible();
  await tap('Cancel');
  await type('Survey Name', 'Yarn order');
  rootStack.back();
  await expect.poll(() => rootStack.present).toHaveLength(1);

  rootStack.open('page', <CreateSurvey siteId="32" groupName="" groupPicture="" surveyId="19" />);
  for (let step = 0; step < 4; step += 1) await tap('Next');
  await tap('Publish');
  await expect.element(screen.getByText(/nobody can answer it/)).toBeVisible();
  expect(stored(19)).toEqual(before);
});

test('an edit that publishes the survey is known to have arrived, and isn’t begun after that', async () => {
  const { screen, tap } = await openWizard(19);
  await screen.getByLabelText('Select Survey Type').selectOptions('Quick poll');
  for (let step = 0; step < 4; step += 1) await tap('Next');
  loseReply('/createUpdateSurvey');
  await tap('Publish');
  await expect.element(screen.getByText('Survey has been successfully published.')).toBeVisible();
  rootStack.open('page', <CreateSurvey siteId="32" groupName="" groupPicture="" surveyId="19" />);
  await expect.element(screen.getByText('You can edit only survey pending mode.')).toBeVisible();
});

test('what couldn’t be fetched is asked for again, and whoever leaves is warned first', async () => {
  backend().trouble('getCategory', { status: 500 });
  const { screen, tap, type } = await openWizard();
  await tap('Retry');
  await type('Survey Name', 'Lost');
  rootStack.back();
  await tap('Go Back');
  await expect.poll(() => rootStack.present).toHaveLength(1);

  rootStack.open('page', <CreateSurvey siteId="32" groupName="" groupPicture="" />);
  await expect.element(screen.getByLabelText('Survey Name')).toHaveValue('');
  rootStack.back();
  await expect.poll(() => rootStack.present).toHaveLength(1);
});

test('dates never run backwards, and the past isn’t offered', async () => {
  const { screen, tap, type } = await openWizard();
  await type('Survey Name', 'Later');
  await type('Survey Description', 'Much later');
  await type('End Date', '2030-05-20');
  await expect.element(screen.getByLabelText('Expiry Date')).toHaveValue('2030-05-20');
  await type('Start Date', '2030-06-01');
  await expect.element(screen.getByLabelText('End Date')).toHaveValue('2030-06-01');
  await expect.element(screen.getByLabelText('Expiry Date')).toHaveValue('2030-06-01');
  await type('Start Date', '2020-06-01');
  await tap('Next');
  await expect.element(screen.getByLabelText('Start Date')).toHaveFocus();
});

test('another type begins with its own choices, as many as it needs', async () => {
  const { screen, tap, type } = await openWizard();
  await type('Survey Name', 'Types');
  await type('Survey Description', 'All of them');
  await tap('Next');
  await type('Enter an answer choice', 'Yes');
  await tap('Answer type *: Multiple Choice Questions');
  await tap('Dropdown');
  const values = screen.getByLabelText('Enter dropdown value here');
  await expect.poll(() => values.all()).toHaveLength(3);
  await expect.element(screen.getByRole('radio').first()).toBeDisabled();
  await expect.element(screen.getByRole('button', { name: 'Remove the last choice' })).not.toBeInTheDocument();
  for (let count = 3; count < 10; count += 1) await tap('Add a choice');
  await expect.poll(() => values.all()).toHaveLength(10);
  await expect.element(screen.getByRole('button', { name: 'Add a choice' })).not.toBeInTheDocument();
  const first = screen.getByRole('radio').first();
  await values.first().fill('Wool');
  for (const takeBack of [() => first.click(), () => userEvent.keyboard(' ')]) {
    await first.click();
    await expect.element(first).toBeChecked();
    await takeBack();
    await expect.element(first).not.toBeChecked();
  }
  await tap('Answer type *: Dropdown');
  await tap('Star Rating (Out of 5)');
  await expect.element(screen.getByLabelText('5 Star')).toHaveValue('');
});

test('a survey for everybody drops its audience, and the group is invited by a post with a link to it', async () => {
  const { screen, tap, type } = await openWizard(19);
  expect(stored(19)!.audience).toContain('Mount Abu');
  for (let step = 0; step < 3; step += 1) await tap('Next');
  await type('From', '30');
  await tap('Next');
  await said('Please enter both age group');
  await screen.getByRole('radio', { name: 'Send To All' }).click();
  await tap('Next');
  await tap('Publish');
  await expect.poll(() => stored(19)!.audience).not.toContain('Mount Abu');
  await tap('Share post in group');
  const post = screen.getByRole('textbox').last();
  await expect.element(post).toHaveValue(expect.stringMatching(/^\*Yarn order\*\n.+\n\nhttp/));
  await tap('Post');
  await said('Your post has been published.');
  expect(sent('storePost').at(-1)!.values.external_link).toMatch(/^http/);
  // Back to the group, since nothing is left to do.
  await expect.poll(() => rootStack.present).toHaveLength(1);
});

test.each([
  ['some', 'Surat'],
  ['all', ''],
])('what another device has added stays beside what is changed here, in a survey for %s', async (who, city) => {
  const { screen, tap, type } = await openWizard(19);
  await tap('One question more');
  const survey = stored(19)!;
  const [first, second] = survey.questions;
  survey.questions = [
    first!,
    { ...second!, question_title: 'Second, theirs' },
    { ...first!, question_title: 'Theirs' },
  ];
  survey.audience = survey.audience.replace('Mount Abu', 'Mount Abu,Surat');
  await tap('Next');
  await type('Question Title', 'First, ours');
  await tap('Next');
  await tap('Next');
  await type('Question Title', 'Ours');
  await type('Enter an answer choice', 'Yes');
  await tap('Next');
  await tap('Clear: Mount Abu');
  if (who === 'some') await type('Pincode(s)', '380001');
  else await screen.getByRole('radio', { name: 'Send To All' }).click();
  await tap('Next');
  await tap('Publish');
  await expect
    .poll(() => stored(19)!.questions.map((question) => question.question_title))
    .toEqual(['First, ours', 'Second, theirs', 'Theirs', 'Ours']);
  expect(JSON.parse(stored(19)!.audience).city).toBe(city);
});

test('a new survey that is changed after a lost reply is there once, as it was last written', async () => {
  const { screen, tap, type } = await openWizard();
  await type('Survey Name', 'Loom days');
  await type('Survey Description', 'Once a year');
  await tap('Next');
  await type('Question Title', 'When?');
  await type('Enter an answer choice', 'Now');
  await tap('Next');
  await tap('Next');
  const bringBack = loseReply('/createUpdateSurvey', { goesDown: true });
  await tap('Publish');
  await said('No connection. Please check your internet and try again.');
  bringBack();
  for (const heading of ['Question 1 out of 1', 'Add Survey Details']) {
    rootStack.back();
    await expect.element(screen.getByRole('heading', { name: heading })).toBeVisible();
  }
  await type('Survey Description', 'Twice a year');
  for (let step = 0; step < 3; step += 1) await tap('Next');
  await tap('Publish');
  await expect.element(screen.getByText('Survey has been successfully published.')).toBeVisible();
  const made = backend()
    .store.of(surveysSeed)
    .surveys.filter(({ title }) => title === 'Loom days');
  expect(made).toMatchObject([{ description: 'Twice a year' }]);
});

test('who changes an edit that has published the survey already is told so', async () => {
  const { screen, tap, type } = await openWizard(19);
  await screen.getByLabelText('Select Survey Type').selectOptions('Quick poll');
  for (let step = 0; step < 4; step += 1) await tap('Next');
  const bringBack = loseReply('/createUpdateSurvey', { goesDown: true });
  await tap('Publish');
  await said('No connection. Please check your internet and try again.');
  bringBack();
  for (const heading of ['Question 2 out of 2', 'Question 1 out of 2', 'Add Survey Details']) {
    rootStack.back();
    await expect.element(screen.getByRole('heading', { name: heading })).toBeVisible();
  }
  await type('Survey Name', 'Wool order');
  for (let step = 0; step < 4; step += 1) await tap('Next');
  await tap('Publish');
  await said('This survey has been published already.');
});
