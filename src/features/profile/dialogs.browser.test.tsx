/*
 * Checks two dialogs against the test back end, each first with a failing and then with a
 * successful answer. In both, the lasting effect may come only with the success: the stored
 * language changes, or the typed request is cleared. Messages are the sign that an answer has
 * arrived.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { setNamedPages } from '@/navigation/RouteGenerator';
import { signInAs, startBackend } from '@/testing/backend';
import { openDialog } from '@/testing/openDialog';
import { BecomeRepresentative } from './BecomeRepresentative';
import { LaguageSelectionDialog } from './LaguageSelectionDialog';

const backend = startBackend();
beforeEach(async () => {
  // The messages are shared by the tests. One left over would satisfy the wait for a failure
  // message too early.
  messages.set([]);
  await signInAs(1);
});
const said = () => messages.value[0]?.text;

test('a language counts once the back end has taken it, and the app starts anew in it', async () => {
  // Replaces the start page by a plain text, so that the new start can be seen.
  setNamedPages({ '/': () => rootStack.reset(<p>Started anew</p>), '/login': () => null });
  await Pref.setString(Pref.currentAppLanguage, 'en');
  const { screen, button } = await openDialog(<LaguageSelectionDialog currentLanguage="en" />);
  await expect.element(button('English')).toHaveAttribute('aria-pressed', 'true');

  backend().trouble('updatelanguage', { status: 500 });
  await button('हिन्दी').click();
  // Waits for the failure to be reported. Without this, the next check could pass before the back
  // end has answered.
  await vi.waitFor(() => expect(said()).toBeTruthy());
  expect(await Pref.getString(Pref.currentAppLanguage)).toBe('en');

  await button('हिन्दी').click();
  await expect.element(screen.getByText('Started anew')).toBeVisible();
  expect(await Pref.getString(Pref.currentAppLanguage)).toBe('hi');
});

test('a representative request is called sent only after the back end has taken it', async () => {
  const { screen, button } = await openDialog(<BecomeRepresentative />);
  // Goes to whatever has the focus, so the text box must have it once the dialog is open. Spaces
  // alone count as no description.
  await userEvent.keyboard('   ');
  await button('Submit').click();
  expect(said()).toBe('Please enter description');
  expect(backend().received).toHaveLength(0);

  await userEvent.fill(screen.getByRole('textbox'), ' I know everybody ');
  // The refusal is in the body here, as status 0, and its message is what the member gets to read.
  backend().trouble('addAgentRequest', { body: { status: 0, message: 'Not now' } });
  await button('Submit').click();
  await vi.waitFor(() => expect(said()).toBe('Not now'));
  await userEvent.keyboard('{Escape}');
  await button('Open').click();
  // Closed and opened again, the dialog still has the text, with its outer spaces.
  await expect.element(screen.getByRole('textbox')).toHaveValue(' I know everybody ');

  await button('Submit').click();
  await vi.waitFor(() => expect(said()).toContain('successfully'));
  expect(backend().received.at(-1)?.values.comment).toBe(' I know everybody ');
  await button('Open').click();
  await expect.element(screen.getByRole('textbox')).toHaveValue('');
});
