/*
 * Runs surveys in a browser against a test back end, from the details page through answering to
 * what was sent. Every test starts signed in, with a fresh stack and no message on view. Surveys
 * 1, 2 and 3 serve for the classic page, the pager and the review. The last test draws an input
 * directly, without a survey.
 */
import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { MyApp, messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { SurveyDetailsPage } from '..';
import { AnswerInput } from './AnswerInput';

const backend = startBackend();
/**
 * Matches the whole label, as a short one such as "No" could otherwise be found within longer
 * ones.
 */
const choice = (name: string) => page.getByLabelText(name, { exact: true });
/**
 * Polls, because a message appears only some time after the click that causes it.
 */
const told = () => expect.poll(() => messages.value.map(({ text }) => text).join());
/**
 * Lists just the calls that reached the back end, so an attempt stopped before that isn't counted.
 */
const sent = () =>
  backend()
    .received.filter(({ operation }) => operation === 'saveUpdateAnswers')
    .map(({ values }) => values.answers as { question_id: string; answer_json: string }[]);

// The stack is reset before it is shown, so pages left open by an earlier test don't appear.
beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(1);
  rootStack.reset(<p>Home</p>);
  await showStack();
});

const open = (surveyId: string) => rootStack.open('page', <SurveyDetailsPage surveyId={surveyId} />);

test('answers of every type start empty, stay when they are refused, and are sent as the back end reads them', async () => {
  open('1');
  await button('Participate').click();
  await button('Submit your answers').click();
  await told().toContain('Please answer at least one question.');
  await expect.element(button('Submit your answers')).toHaveFocus();
  await choice('Dark Red').click();
  // Only "Dark Red" is checked, which also shows that the stars and the scale begin without a
  // choice.
  expect(page.getByRole('radio', { checked: true }).elements()).toHaveLength(1);
  await choice('No').click();
  await choice('Yes, often').click();
  // Ticked and unticked again, so it must be missing from the answer sent for question 101.
  await choice('Only in winter').click();
  await choice('Only in winter').click();
  // The label of the fourth star, hence "4.0" below.
  await page.getByText('Very good').click();
  await page.getByText('10', { exact: true }).click();
  await expect.element(choice('Select Date')).toHaveValue('');
  await choice('Select Date').fill('2027-03-09');
  await choice('Select Time').fill('09:05');
  // A key that sends other forms would end the survey for the member.
  await userEvent.keyboard('{Enter}');
  await choice('Select an answer').selectOptions('By bus');

  await button('Submit your answers').click();
  // Question 102 is the one left open, and it is missing from the answers sent below.
  await expect.element(page.getByText('You have answered 7 of 8 questions.')).toBeVisible();
  await button('Cancel').click();
  // Makes the back end refuse the answers, to see that they stay on the page.
  backend().trouble('saveUpdateAnswers', { body: { status: 0, message: 'Not today.' } });
  await button('Submit your answers').click();
  await button('Send anyway').click();
  await told().toContain('Not today.');
  await expect.element(choice('Yes, often')).toBeChecked();
  // Whoever has answered isn't asked again, even if the survey can't be loaded anew.
  backend().trouble('surveyDetails', { status: 500 });
  // Leads straight to sending: the consent from "Send anyway" still holds after the refusal.
  await button('Submit your answers').click();
  await told().toContain('Thank you for your answers.');
  await expect.element(page.getByText('Already Participated')).toBeVisible();
  // The refused call and the accepted one. The first click, with no answers given, left none.
  expect(sent()).toHaveLength(2);
  expect(
    sent()
      .at(-1)!
      .map(({ question_id, answer_json }) => [question_id, answer_json]),
  ).toEqual([
    ['100', 'Dark Red'],
    ['101', 'No,Yes, often'],
    ['103', '4.0'],
    ['104', '10'],
    ['105', '2027-03-09'],
    ['106', '09:05:00'],
    ['107', 'By bus'],
  ]);
});

test('answers whose reply gets lost show as sent', async () => {
  open('1');
  await button('Participate').click();
  await choice('Dark Red').click();
  // The back end receives the answers, but the page never learns of it and has to treat the
  // attempt as failed.
  const bringBack = loseReply('/saveUpdateAnswers', { goesDown: true });
  await button('Submit your answers').click();
  await button('Send anyway').click();
  await told().toContain('No connection');
  await expect.element(choice('Dark Red')).toBeChecked();
  bringBack();
  await button('Submit your answers').click();
  await expect.element(page.getByText('Already Participated')).toBeVisible();
  // Two clicks, yet the answers arrived once: the second try ends at "Already Participated"
  // without another such call.
  expect(sent()).toHaveLength(1);
});

test('one question at a time: only the one in view can be reached, and answers stay while the member goes on', async () => {
  open('2');
  await button('Participate').click();
  // Finds a page of the pager by the label that QuestionPager gives its sections.
  const question = (number: number) => page.getByRole('region', { name: `Question ${number}/5` });
  await expect.element(button('Previous')).toBeDisabled();
  await choice('Along the river').click();
  // Starts at 2 because the first question is in view already. Before each step, the page being
  // left is checked for having no submit button.
  for (const number of [2, 3, 4, 5]) {
    expect(
      question(number - 1)
        .getByText('Submit your answers')
        .query(),
    ).toBeNull();
    await button('Next').click();
    // The focus moves only after scrolling has changed the current page, so waiting for it also
    // waits for the step to finish.
    await expect.element(question(number)).toHaveFocus();
    // Pages out of view are inert, so exactly one region may remain.
    const within = page
      .getByRole('region')
      .elements()
      .filter((element) => !element.matches('[inert]'));
    expect(within).toEqual([question(number).element()]);
  }
  await expect.element(button('Next')).toBeDisabled();
  await expect.element(question(5).getByText('Submit your answers')).toBeVisible();
  for (const number of [4, 3, 2, 1]) {
    await button('Previous').click();
    await expect.element(question(number)).toHaveFocus();
  }
  await expect.element(choice('Along the river')).toBeChecked();
  // The answer from the first page makes leaving a loss, so going back has to ask.
  rootStack.back();
  await expect.element(page.getByText('Your changes aren’t saved yet. Leave without them?')).toBeVisible();
});

test('given answers are shown as they were given, and can’t be changed', async () => {
  open('3');
  await page.getByRole('button', { name: 'Questions Answered' }).click();
  await expect.element(page.getByText('Review Questions')).toBeVisible();
  // This option has a comma in its text. It must be recognised as one choice, and "Monday, early"
  // must not be ticked along with it.
  await expect.element(choice('Monday, late')).toBeChecked();
  await expect.element(choice('Friday')).toBeChecked();
  await expect.element(choice('Monday, early')).not.toBeChecked();
  await expect.element(page.getByRole('radio', { name: '4 / 5 Warm' })).toBeChecked();
  // The inputs carry no disabled attribute themselves; the fieldset around them disables them.
  for (const input of [...page.getByRole('checkbox').elements(), ...page.getByRole('radio').elements()]) {
    expect(input).toBeDisabled();
  }
  expect(button('Submit your answers').query()).toBeNull();
});

test('a question of a type that nobody knows hides none of the others, whatever it is called', async () => {
  // Every plain object inherits a member of this name, so a lookup without a check for own keys
  // would take it for an input.
  const unknown = <AnswerInput type="constructor" options={[]} answer="" onChange={() => {}} />;
  rootStack.reset(<>{unknown} The next question</>);
  await expect.element(page.getByText('The next question')).toBeVisible();
});
