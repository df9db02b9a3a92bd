/*
 * Drives openReport in a browser against the test back end, from the loaded reasons to the moment
 * the report is taken. Each test starts from a stack with one plain page, so the length of
 * stack.present tells whether the report page is open (2) or not (1). Messages live in MyApp,
 * outside the stack, and are hidden before each test so that none counts for the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { MyApp, messages } from '@/core/MyApp';
import { PageStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { openReport } from './openReport';

const backend = startBackend();
beforeEach(() => MyApp.hideMessage());

/**
 * Four reasons, one more than a report may carry, so the last one clicked meets the limit.
 */
const reasons = [4, 5, 6, 7].map((id) => ({ id, asset_type_id: 9, reason: `Reason ${id}` }));

async function open(type: 'post' | 'news') {
  backend().trouble('getReasonsByEntityType', { body: { status: 1, message: '', data: reasons } });
  const stack = new PageStack();
  stack.reset(<p>Feed</p>);
  const screen = await showStack(stack);
  await openReport(stack, { type, entityId: '12' });
  return { stack, screen };
}

test('a report carries up to three reasons in their order, and is thanked for once it has been taken', async () => {
  const { stack, screen } = await open('post');
  await screen.getByRole('button', { name: 'Submit' }).click();
  // Nothing is chosen yet, so Submit leads to the first reason and not to the comment.
  await expect.element(screen.getByLabelText('Reason 4')).toHaveFocus();
  for (const id of [6, 4, 7]) await screen.getByLabelText(`Reason ${id}`).click();
  // With 6, 4 and 7 chosen the limit is reached. Forcing the click skips the wait for an enabled
  // box.
  await screen.getByLabelText('Reason 5').click({ force: true });
  await expect.element(screen.getByLabelText('Reason 5')).not.toBeChecked();
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.element(screen.getByRole('textbox')).toHaveAccessibleDescription('Leave a comment');

  await screen.getByRole('textbox').fill('Spam');
  backend().trouble('reportPost', { body: { status: 0, message: 'Reported already' } });
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.poll(() => messages.value[0]?.text).toBe('Reported already');
  // A refusal with status 0 leaves the page open for another try.
  expect(stack.present).toHaveLength(2);

  backend().trouble('reportPost', { body: { status: 1 } });
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect.poll(() => messages.value[0]?.text).toMatch(/^Thanks for letting us know/);
  expect(stack.present).toHaveLength(1);
});

test('without reasons there is a message in place of the page', async () => {
  backend().trouble('getReasonsByEntityType', { body: { status: 1, message: '', data: [] } });
  const stack = new PageStack();
  stack.reset(<p>Feed</p>);
  await openReport(stack, { type: 'news', entityId: '3' });
  expect(stack.present).toHaveLength(1);
  expect(messages.value).toHaveLength(1);
});
