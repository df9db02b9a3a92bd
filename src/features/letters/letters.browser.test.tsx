import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { today } from '@/core/dates';
import { MyApp, messages } from '@/core/MyApp';
import { Strings } from '@/core/Strings';
import { rootStack } from '@/navigation/PageStack';
import { savePicture } from '@/platform/gallery';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { lettersSeed } from '../../../backend/data/letters';
import { LetterTypeListScreen } from './LetterTypeListScreen';

vi.mock('@/platform/gallery', async (original) => ({
  ...(await original<typeof import('@/platform/gallery')>()),
  savePicture: vi.fn(),
}));

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  vi.mocked(savePicture).mockReset().mockResolvedValue(true);
  await signInAs(1);
});

const recorded = () => backend().store.of(lettersSeed).written;
const told = () => messages.value.map(({ text }) => text);

async function openLetters(siteId = '5', memberName = 'Vikram Rathod') {
  rootStack.reset(<h1>Members</h1>);
  rootStack.open(
    'page',
    <LetterTypeListScreen siteId={siteId} memberName={memberName} memberId="6" groupName="Weavers Circle" />,
  );
  return showStack();
}

test('a letter is sent as it was last seen, recorded once, and leads back to the members', async () => {
  const name = 'Vikram <img src="x"> [GROUP]';
  const screen = await openLetters('5', name);
  await screen.getByRole('tab', { name: 'Saved Template' }).click();
  await expect.element(screen.getByText('No saved template found')).toBeVisible();
  await screen.getByRole('tab', { name: 'All' }).click();
  await screen.getByText('Invitation').click();

  const letter = screen.getByRole('textbox', { name: 'Invitation' });
  await letter.getByText(`Dear ${name},`).click();
  await userEvent.keyboard('{End} how are you?');
  await screen.getByRole('button', { name: 'Preview' }).click();
  for (const text of [`Dear ${name}, how are you?`, '[PLACE]', Strings.getDateOfBirth(today())]) {
    await expect.element(screen.getByText(text, { exact: true }).last()).toBeVisible();
  }

  const send = screen.getByRole('button', { name: `Send letter to ${name}` });
  backend().trouble('sendMessage', { body: { status: 0, message: 'Not today' } });
  await send.click();
  await expect.poll(told).toEqual(['Not today']);
  await send.click();
  await expect.poll(told).toEqual(['Vikram Rathod gets your letter.']);
  await expect.element(screen.getByRole('heading', { name: 'Members' })).toBeVisible();
  expect(rootStack.present).toHaveLength(1);

  const { values } = backend().received.findLast(({ path }) => path === 'sendMessage')!;
  expect(values).toEqual({ message: 'Weavers Circle group sent you Invitation', user_id: '6' });
  const html = expect.stringContaining('Dear Vikram &lt;img src="x"&gt; [GROUP], how are you?');
  expect(recorded()).toEqual([{ template: 1, group: 5, author: 1, addressee: 6, html }]);
  expect(savePicture).toHaveBeenCalledTimes(1);
});

test('an app kept out of the gallery says so and sends all the same; a letter without record gets one', async () => {
  const screen = await openLetters();
  await screen.getByText('Blank').click();
  const preview = screen.getByRole('button', { name: 'Preview' });
  await preview.click();
  await expect.poll(told).toEqual(['Please write your letter first.']);
  await screen.getByRole('textbox', { name: 'Blank' }).click();
  await userEvent.keyboard('Hello');
  await preview.click();

  vi.mocked(savePicture).mockResolvedValue(false);
  backend().trouble('saveOrUpdateTemplateTransaction', { body: { status: 0 } });
  const save = screen.getByRole('button', { name: 'Save' });
  await save.click();
  await expect.poll(told).toEqual([expect.stringContaining('Please allow the app to add photos')]);
  await expect.element(save).toBeVisible();
  expect(recorded()).toEqual([]);

  await screen.getByRole('button', { name: 'Send letter to Vikram Rathod' }).click();
  await expect.poll(told).toEqual(['Vikram Rathod gets your letter.']);
  await expect.poll(recorded).toHaveLength(1);
});

test('who sends a letter again that may have arrived knows it, and it is recorded once', async () => {
  const screen = await openLetters();
  await screen.getByText('Blank').click();
  await screen.getByRole('textbox', { name: 'Blank' }).click();
  await userEvent.keyboard('Hello');
  await screen.getByRole('button', { name: 'Preview' }).click();
  loseReply('/saveOrUpdateTemplateTransaction');
  await screen.getByRole('button', { name: 'Save' }).click();
  await expect.poll(told).toEqual(['Image saved to photos']);

  loseReply('/sendMessage');
  const send = screen.getByRole('button', { name: 'Send letter to Vikram Rathod' });
  await send.click();
  await expect.poll(told).toEqual([expect.stringContaining('may have arrived')]);
  await expect.element(screen.getByText('Hello').last()).toBeVisible();
  await send.click();
  await expect.poll(told).toEqual(['Vikram Rathod gets your letter.']);
  await expect.poll(recorded).toHaveLength(1);
});

test('plain members learn that only managers write letters', async () => {
  const screen = await openLetters('6');
  await expect.element(screen.getByText('Only managers can write letters for the group.')).toBeVisible();
});

test('who may not write letters for a group is told so, and has nothing to try again', async () => {
  await signInAs(2);
  const screen = await openLetters('6');
  await expect.element(screen.getByText('Only managers can write letters for the group.')).toBeVisible();
  await expect.element(screen.getByRole('button', { name: 'Retry' })).not.toBeInTheDocument();
});
