import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { UpdateJobStatus } from '@/api/jobs';
import { MyApp, messages } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { jobsSeed } from '../../../../backend/data/jobs';
import { membersSeed } from '../../../../backend/data/members';
import { EmployerDashboardScreen } from './EmployerDashboardScreen';

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  await signInAs(1);
});

const ROHAN = 2;
const decisionsOnRohan = () =>
  backend()
    .store.of(jobsSeed)
    .find(1)!
    .applications.find(({ member }) => member === ROHAN)!.decisions;
const decideElsewhere = (status: 'shortList' | 'select') =>
  ask(UpdateJobStatus, { job_vacancy_id: '1', user_id: String(ROHAN), status, message: 'Welcome', isRepeated: false });

async function openApplicants(jobId: string) {
  rootStack.reset(<EmployerDashboardScreen jobId={jobId} />);
  const screen = await showStack();
  const rohan = screen.getByRole('article').filter({ hasText: 'Rohan Mehta' });
  return { screen, rohan, show: (state: string) => screen.getByLabelText('Filter').selectOptions(state) };
}

test('a decision reaches the applicant with its message, and the list follows', async () => {
  const { screen, rohan, show } = await openApplicants('1');
  await expect.element(rohan.getByRole('button', { name: 'Select' })).toBeVisible();
  await expect.element(rohan.getByRole('button', { name: 'Shortlist' })).not.toBeInTheDocument();
  await expect.element(rohan.getByText('Shortlisted')).toBeVisible();
  const dialog = screen.getByRole('dialog', { name: 'Reject: Rohan Mehta' });
  await rohan.getByRole('button', { name: 'Reject' }).click();
  await expect.element(dialog).toBeVisible();
  rootStack.back();
  await expect.element(dialog).not.toBeInTheDocument();
  await rohan.getByRole('button', { name: 'Reject' }).click();
  await dialog.getByRole('button', { name: 'Submit' }).click();
  await expect.element(dialog.getByText('Please enter message')).toBeVisible();

  await dialog.getByLabelText('Please leave a message').fill('We need somebody nearby');
  backend().trouble('UpdateJobStatus', { body: { status: 0, message: 'Not today' } });
  await dialog.getByRole('button', { name: 'Submit' }).click();
  await expect.poll(() => messages.value[0]?.text).toBe('Not today');
  expect(decisionsOnRohan()).toEqual(['shortListed']);

  await dialog.getByRole('button', { name: 'Submit' }).click();
  await expect.poll(() => messages.value[0]?.text).toBe('Rohan Mehta has been told.');
  await expect.element(rohan.getByRole('button', { name: 'Shortlist' })).toBeVisible();
  await expect.element(rohan.getByRole('button', { name: 'Reject' })).not.toBeInTheDocument();
  await expect.element(rohan.getByText('Rejected')).toBeVisible();
  expect(backend().received.findLast(({ path }) => path === 'UpdateJobStatus')!.values).toEqual({
    job_vacancy_id: '1',
    user_id: '2',
    status: 'reject',
    message: 'We need somebody nearby',
  });

  await show('Rejected');
  await expect.element(rohan).toBeVisible();
  await show('Shortlisted');
  await expect.element(screen.getByRole('article').getByRole('heading').first()).toBeVisible();
  await expect.element(rohan).not.toBeInTheDocument();
});

test('a word to an applicant goes once, and isn’t taken for the same decision before it', async () => {
  const { screen, rohan } = await openApplicants('1');
  const words = () => backend().received.filter(({ path }) => path === 'UpdateJobStatus').length;
  const submit = screen.getByRole('dialog').getByRole('button', { name: 'Submit' });
  const told = () => expect.poll(() => messages.value[0]?.text);
  const decide = async (decision: string, message: string) => {
    await rohan.getByRole('button', { name: decision }).click();
    await screen.getByLabelText('Please leave a message').fill(message);
  };
  await decide('Reject', 'We need somebody nearby');
  const bringBack = loseReply('/UpdateJobStatus', { goesDown: true });
  await submit.click();
  await told().toContain('No connection');
  bringBack();
  await submit.click();
  await expect.element(rohan.getByRole('button', { name: 'Reject' })).not.toBeInTheDocument();
  expect(words()).toBe(1);

  // Decided on another device since the list came.
  await decide('Shortlist', 'We need you after all');
  await decideElsewhere('shortList');
  await submit.click();
  loseReply('/UpdateJobStatus');
  await screen.getByRole('alertdialog').getByRole('button', { name: 'Shortlist' }).click();
  await told().toContain('may have arrived');
  await expect.element(screen.getByLabelText('Please leave a message')).toHaveValue('We need you after all');
});

test('who has been selected on another device is rejected only after a question', async () => {
  const { screen, rohan } = await openApplicants('1');
  await rohan.getByRole('button', { name: 'Reject' }).click();
  await screen.getByLabelText('Please leave a message').fill('We need somebody nearby');
  await decideElsewhere('select');
  await screen.getByRole('dialog').getByRole('button', { name: 'Submit' }).click();
  const question = screen.getByRole('alertdialog');
  await expect.element(question.getByText('Rohan Mehta – Selected')).toBeVisible();
  await question.getByRole('button', { name: 'Cancel' }).click();
  expect(decisionsOnRohan()).toEqual(['selected']);
  await expect.element(screen.getByLabelText('Please leave a message')).toHaveValue('We need somebody nearby');
  await screen.getByRole('dialog').getByRole('button', { name: 'Submit' }).click();
  await question.getByRole('button', { name: 'Reject' }).click();
  await expect.poll(() => messages.value[0]?.text).toBe('Rohan Mehta has been told.');
  expect(decisionsOnRohan()).toEqual(['rejected']);
  await expect.element(rohan.getByText('Rejected')).toBeVisible();
});

test('who hires somebody whom they have blocked is told that no answer will come', async () => {
  const { screen, rohan } = await openApplicants('1');
  backend().store.of(membersSeed).byId(1)!.blocked.push(ROHAN);
  await rohan.getByRole('button', { name: 'Select' }).click();
  await screen.getByLabelText('Please leave a message').fill('You have it');
  await screen.getByRole('dialog').getByRole('button', { name: 'Submit' }).click();
  const question = screen.getByRole('alertdialog');
  await expect.element(question.getByText('You have blocked Rohan Mehta')).toBeVisible();
  expect(decisionsOnRohan()).toEqual(['shortListed']);
  await question.getByRole('button', { name: 'Select' }).click();
  await expect.poll(() => messages.value[0]?.text).toBe('Rohan Mehta has been told.');
});

test('who withdraws while the member decides leaves the list', async () => {
  const { screen, rohan } = await openApplicants('1');
  await rohan.getByRole('button', { name: 'Select' }).click();
  await screen.getByLabelText('Please leave a message').fill('Welcome');
  const job = backend().store.of(jobsSeed).find(1)!;
  job.applications = job.applications.filter(({ member }) => member !== ROHAN);
  await screen.getByRole('dialog').getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByText('They may have withdrawn')).toBeVisible();
  await screen.getByRole('alertdialog').getByRole('button', { name: 'Select' }).click();
  await expect.poll(() => messages.value[0]?.text).toBe('This member has withdrawn the application.');
  rootStack.close(rootStack.top!.id);
  await expect.element(rohan).not.toBeInTheDocument();
});

test('a job without applicants says so, and somebody else’s tells why nothing is shown', async () => {
  const { screen } = await openApplicants('9');
  await expect.element(screen.getByText('No Applicant Found')).toBeVisible();
  rootStack.reset(<EmployerDashboardScreen jobId="2" />);
  await expect.element(screen.getByText('This job isn’t yours.')).toBeVisible();
});
