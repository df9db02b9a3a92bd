/*
 * Runs the survey screens in a browser against a test back end, which also records the requests it
 * gets. Each test signs in as a member, opens a page on the root stack and reads what the page or
 * the messages say. Before each test, the messages are hidden and the stack goes back to a page
 * that says "Home".
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { MyApp, messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { surveysSeed } from '../../../../backend/data/surveys';
import { SurveyDetailsPage, SurveyListingPage } from '..';

const LAKSHMI = 5;

const backend = startBackend();
/**
 * Polls, since a message comes only some time after the press that causes it.
 */
const told = () => expect.poll(() => messages.value.map(({ text }) => text).join());
/**
 * Gives one text per list request: user id, order and page. The group's list has an empty user id,
 * so its first request reads " latest 1", with a space in front.
 */
const asked = () =>
  backend()
    .received.filter(({ operation }) => operation === 'surveyList')
    .map(({ values }) => [values.user_id, values.sortBy, values.page].join(' '));

beforeEach(async () => {
  MyApp.hideMessage();
  rootStack.reset(<p>Home</p>);
  await showStack();
});

test('a survey that its author deletes goes from both lists, which a refused deletion leaves alone', async () => {
  await signInAs(LAKSHMI);
  rootStack.open('page', <SurveyListingPage siteId="6" isGroupCreator groupName="" groupPicture="" />);
  await expect.element(button('Spring fair')).toBeVisible();
  await page.getByRole('tab', { name: 'My Survey' }).click();
  // By now both tabs have loaded their lists, which the count of requests at the end relies on.
  await expect.element(button('Spring fair')).toBeVisible();
  await button('Filter').click();
  await button('Paused').click();
  await expect.element(button('Filter (on)')).toBeVisible();

  // The first press opens the question, and the second one confirms it.
  const remove = async () => {
    await button('Delete').click();
    await button('Delete Survey').click();
  };
  await button('Dogs on the lead').click();
  await remove();
  await told().toContain('This survey has answers and can’t be deleted.');
  // A refused deletion leaves the page of the survey open, so the test has to go back itself.
  // After the deletion that works, the page closes on its own.
  rootStack.back();
  await button('Songs on the way').click();
  // Even with this in force for the deletion, the message must be "Done" and the survey must go
  // from the list.
  loseReply('/deleteSurvey');
  await remove();
  await told().toContain('Done');
  await expect.element(button('Spring fair')).toBeVisible();
  expect(button('Songs on the way').query()).toBeNull();
  expect(asked()).toContain('5 paused 1');
  // The deletion has set the filter of the own list from paused back to latest.
  expect(asked().at(-1)).toMatch(/^5 latest/);
  // The first such request came from opening the page. A second one shows that the group's list
  // was loaded again too, though its tab isn't in front.
  expect(asked().filter((one) => one === ' latest 1').length).toBeGreaterThan(1);
});

test('the author reads what each participant has answered, and edits only what waits for approval', async () => {
  await signInAs(1);
  rootStack.open('page', <SurveyDetailsPage surveyId="18" title="New looms" />);
  await button('Edit').click();
  await told().toContain('You can edit only survey pending mode.');
  await page.getByRole('button', { name: 'Participants' }).click();
  await expect.element(page.getByText('Former member')).toBeVisible();
  await button('2 Questions attempts').first().click();
  await expect.element(page.getByLabelText('Enter your answer')).toHaveValue('A warm shawl');
});

test('an anonymous survey shows its author answers without names, and others only how many took part', async () => {
  const survey = backend().store.of(surveysSeed).find(18)!;
  // Changes the stored survey before the page opens, so that the page loads it as anonymous.
  survey.isAnonymous = true;
  await signInAs(1);
  rootStack.open('page', <SurveyDetailsPage surveyId="18" />);
  await page.getByRole('button', { name: 'Participants' }).click();
  await expect.element(page.getByText('Participant 2', { exact: true })).toBeVisible();
  expect(page.getByText('Former member').query()).toBeNull();
  await button('2 Questions attempts').first().click();
  await expect.element(page.getByLabelText('Enter your answer')).toHaveValue('A warm shawl');

  // Takes the author's page off the stack before another member signs in, so that the checks below
  // see only the participant's view.
  rootStack.reset(<p>Home</p>);
  await signInAs(survey.participations[0]!.member);
  rootStack.open('page', <SurveyDetailsPage surveyId="18" />);
  await expect.element(page.getByText('Participants 12')).toBeVisible();
  // For this member the row is plain text, so there is nothing to press that would open the list.
  expect(page.getByRole('button', { name: 'Participants' }).query()).toBeNull();
});

test('a survey that is paused takes no answers, and one that is gone says so, with a way back', async () => {
  await signInAs(1);
  rootStack.open('page', <SurveyDetailsPage surveyId="5" />);
  await expect.element(page.getByText('PAUSED')).toBeVisible();
  expect(button('Participate').query()).toBeNull();
  rootStack.back();
  rootStack.open('page', <SurveyDetailsPage surveyId="99" />);
  await expect.element(page.getByText('This survey is no longer there.')).toBeVisible();
  await button('Back').click();
  await expect.element(page.getByText('Home')).toBeVisible();
});
