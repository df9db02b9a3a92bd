/*
 * Shows a school's dashboard or its task report against a test back end, and checks the rows, the
 * messages and the requests. `openSchool` loads a site as the given member and overrides some of
 * its fields, so that a test can choose the designation or the class. The recorded requests tell
 * what the screen can't, such as which page or period was asked for.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { ask } from '@/api/ask';
import { getSite, type Site } from '@/api/groups';
import { Screen } from '@/components/Screen';
import { MyApp, messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { Schooldashboard } from '.';
import { TaskReport } from './tasks/TaskReport';

/**
 * Ids of two members. With the site unchanged, the first gets the teacher's dashboard and the
 * second the parent's.
 */
const ASHA = 1;
const KAVITA = 7;

const backend = startBackend();
beforeEach(() => MyApp.hideMessage());

const button = (name: string | RegExp) => page.getByRole('button', { name });
/**
 * Counts the list items of the whole document, whichever list they belong to.
 */
const rows = () => page.getByRole('listitem').elements().length;
/**
 * Joins the messages on display and looks for a part of the text, so "wrong" is enough to find a
 * longer one.
 */
const told = (text: string) => expect.poll(() => messages.value.map((message) => message.text).join()).toContain(text);
const sent = (wanted: string) =>
  backend()
    .received.filter(({ path }) => path === wanted)
    .map(({ values }) => values);

async function openSchool(member: number, changes: Partial<Site> = {}): Promise<void> {
  await signInAs(member);
  const { data } = await ask(getSite, { id: '7' });
  // The tall filler makes the page long enough to scroll. Without it, the check that the heading
  // comes back into view would prove little.
  rootStack.reset(
    <Screen title="River School">
      <Schooldashboard group={{ ...data, ...changes }} />
      {/* The rest of the group's page. */}
      <div style={{ height: 1000 }} />
    </Screen>,
  );
  await showStack();
}

// "Parent Teacher" holds both words and counts as a parent, as that word is looked for first. The
// other cases show that capitals don't matter, and that a designation with neither word gets the
// remaining dashboard.
test.each([
  ['Parent Teacher', 'Parent dashboard'],
  ['class TEACHER', "Class TEACHER's dashboard"],
  ['PRINCIPAL', 'Principal dashboard'],
])('a member sees the school by their designation: %s', async (designation_name, title) => {
  await openSchool(ASHA, { designation_name });
  await expect.element(page.getByRole('heading', { name: title })).toBeVisible();
});

test('all classes are shown on demand, and lead to their tasks, page by page', async () => {
  // A refusal with a message of its own, which the page has to show beside "Retry".
  backend().trouble('classSubjectList', { body: { status: 0, message: 'Holidays' } });
  await openSchool(ASHA, { designation_name: 'Principal' });
  await expect.element(page.getByText('Holidays')).toBeVisible();
  await button('Retry').click();
  await expect.element(button('Class 4A')).toBeVisible();
  expect(button('Class 5A').query()).toBeNull();
  await button('View all').click();
  // 5A is the first class after the four shown at the start, so it takes the focus from the button
  // that has gone.
  await expect.element(button('Class 5A')).toHaveFocus();
  await button('Class 5A').click();
  await expect.element(button('Times tables up to 12')).toBeVisible();
  await expect.poll(() => sent('taskList').map(({ page: asked }) => asked)).toContain(2);
  // The empty `is_filter_today` sets this page apart from the dashboards, which ask for today
  // only.
  expect(sent('taskList')[0]).toMatchObject({ site_id: '7', class_name: '5A', user_id: '', is_filter_today: '' });
});

test('a teacher turns the pages of the day, and stays there when a task is added', async () => {
  await openSchool(ASHA);
  await expect.element(page.getByText('Class 5A - Mathematics').first()).toBeVisible();
  backend().trouble('taskList', { status: 500 });
  await button('Next page').click();
  await told('wrong');
  // The failed turn leaves the ten tasks of page 1 in place.
  expect(rows()).toBe(10);
  await button('Next page').click();
  await expect.poll(rows).toBe(2);
  await expect.element(page.getByRole('heading', { name: 'Tasks' })).toBeInViewport();
  // Page 2 is the last, so this click must not ask for a third. The pages listed at the end of the
  // test hold no '3'.
  await button('Next page').click();

  await button('Add new').click();
  const save = () => button('Add task').click();
  await expect.element(button('Add task')).toBeVisible();
  await save();
  await told('Please enter task name');
  // The message names one missing field at a time, but all three are marked as wrong at once.
  const wrong = document.querySelectorAll<HTMLInputElement>('[aria-invalid=true]');
  const missing = [...wrong].map(({ validationMessage }) => validationMessage);
  expect(missing).toEqual(['Please enter task name', 'Please select class name', 'Please select subject name']);
  await page.getByLabelText('Task name').fill('Draw the river');
  await save();
  await told('Please select class name');
  await button(/^Class/).click();
  await button('5A').click();
  await save();
  await told('Please select subject name');
  await button(/^Subject/).click();
  await button('Art').click();
  await save();
  await told('This class has that task already.');
  await page.getByLabelText('Task name').fill('Draw the other side');
  loseReply('/createUpdateTask');
  await save();
  await told('Done');
  // The task was added although its reply got lost, and added once: page 2 goes from two rows to
  // three.
  await expect.poll(rows).toBe(3);
  const ownTasks = sent('taskList').filter(({ class_name }) => class_name === '');
  // Once more after the refusal, which may mean that others have changed the list.
  expect(ownTasks.map(({ page: asked }) => asked)).toEqual(['1', '2', '2', '2']);
  expect(sent('taskList')[0]).toMatchObject({ user_id: '1', class_name: '', is_filter_today: 'today' });
});

test('a parent sees some of today’s tasks, and all of the class on demand', async () => {
  await openSchool(KAVITA);
  // The dashboard stops at five tasks, and "View all" is there only because the class has more.
  await expect.poll(rows).toBe(5);
  await button('View all').click();
  await expect.element(button('Page 40, all sums')).toBeVisible();
});

test('nobody asks for the tasks of a parent without a class', async () => {
  await openSchool(KAVITA, { class_name: '' });
  await expect.element(page.getByText('No task found')).toBeVisible();
  // An empty list on the screen wouldn't be proof enough: no request may go out at all.
  expect(sent('taskList')).toEqual([]);
});

test('a report is narrowed down to the days between two dates, and widened again', async () => {
  await signInAs(KAVITA);
  rootStack.reset(<TaskReport siteId="7" schoolClass="5A" subject="Mathematics" />);
  await showStack();
  const start = page.getByLabelText('Start Date');
  const end = page.getByLabelText('End Date');
  await end.click();
  await told('Please select start date');
  await start.fill('2025-03-05');
  await end.fill('2025-03-07');
  await start.fill('2025-03-08');
  // The new start lies after the chosen end, so the end is emptied.
  await expect.element(end).toHaveValue('');
  await end.fill('2025-03-07');
  await button('Search').click();
  // The end can still be filled in with a day before the start; the search then refuses it.
  await told('Please choose 08-Mar-2025 or a later day');
  await end.fill('2025-03-08');
  await button('Search').click();
  await expect.element(page.getByText('No data found')).toBeVisible();
  await start.fill('');
  await expect.element(button('Search')).not.toBeInTheDocument();
  await button('Clear').click();
  await expect.element(page.getByText('Teacher - Asha Patel').first()).toBeVisible();
  await expect.element(start).toHaveValue('');
  const periods = sent('allTaskListDatewsie').map(({ date_from, date_to }) => `${date_from} ${date_to}`);
  // The set drops repeated requests. What remains is the report without dates, whose pair is a
  // lone blank, and the one valid search, so the refused search sent nothing. The fields give the
  // year first, while the back end gets the day first.
  expect([...new Set(periods)]).toEqual([' ', '08-03-2025 08-03-2025']);
});
