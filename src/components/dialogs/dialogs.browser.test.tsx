import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { ShareData } from '@/core/ShareData';
import { settings } from '@/core/settings';
import { rootStack } from '@/navigation/PageStack';
import { setNamedPages, showDialog } from '@/navigation/RouteGenerator';
import { signInAs, startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { BecomeRepresentative } from './BecomeRepresentative';
import { ClaimBusiness } from './ClaimBusiness';
import { CommonDialog } from './commonDialogs';
import { DialogWithRatingBar } from './DialogWithRatingBar';
import { DialogWithTextfield } from './DialogWithTextfield';
import { InfoFreeBusinessListingDialog } from './InfoFreeBusinessListingDialog';
import { LaguageSelectionDialog } from './LaguageSelectionDialog';

const backend = startBackend();
beforeEach(async () => {
  messages.set([]);
  await signInAs(1);
});

/** Opens a dialog from a button of a page. */
async function open(dialog: ReactNode) {
  let close: (result?: unknown) => void = () => {};
  const page = (
    <button
      type="button"
      onClick={() => {
        close = showDialog(dialog);
      }}
    >
      Open
    </button>
  );
  rootStack.reset(page);
  const screen = await showStack();
  await screen.getByRole('button', { name: 'Open' }).click();
  const button = (name: string) => screen.getByRole('button', { name });
  return { screen, button, close: () => close() };
}
const isOpen = () => rootStack.top?.kind === 'dialog';
const said = () => messages.value[0]?.text;

test('a question is answered by keyboard; its button is off while it runs, and the focus goes back', async () => {
  let finish = () => {};
  const onPositive = vi.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  const onNegative = vi.fn(() => expect(isOpen()).toBe(false));
  const question = { message: 'Delete it?', positiveText: 'Delete', onPositive, onNegative };
  const { screen, button } = await open(<CommonDialog {...question} />);

  // Whoever presses Enter without looking deletes nothing.
  await expect.element(screen.getByRole('alertdialog')).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  expect(onPositive).not.toHaveBeenCalled();
  await userEvent.keyboard('{Tab}{Enter}{Enter}');
  expect(onPositive).toHaveBeenCalledOnce();
  await expect.element(button('Delete')).toHaveAttribute('aria-disabled', 'true');
  finish();
  await expect.element(button('Delete')).not.toHaveAttribute('aria-disabled');
  await expect.element(button('Delete')).toHaveFocus();
  expect(isOpen()).toBe(true);

  await userEvent.keyboard('{Tab}{Enter}');
  expect(onNegative).toHaveBeenCalledOnce();
  await expect.element(button('Open')).toHaveFocus();
});

test('a text and a rating reach whoever asked; a dialog that opens in its field gives the focus back, too', async () => {
  const onText = vi.fn();
  const words = { title: 'A title of its own', fieldLabel: 'Message', buttonLabel: 'Send' };
  const { screen, button, close } = await open(<DialogWithTextfield {...words} quotedText="Rain" onSubmit={onText} />);
  await expect.element(screen.getByRole('heading', { name: words.title })).toBeVisible();
  await expect.element(screen.getByText('Re: Rain')).toBeVisible();
  await expect.element(screen.getByLabelText('Message')).toHaveFocus();
  await button('Send').click();
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Please write something first');
  await expect.element(screen.getByLabelText('Message')).toHaveFocus();
  await userEvent.keyboard('Take an umbrella');
  await button('Send').click();
  expect(onText).toHaveBeenCalledExactlyOnceWith('Take an umbrella');
  close();
  await expect.element(button('Open')).toHaveFocus();

  const onRating = vi.fn();
  showDialog(<DialogWithRatingBar onSubmit={onRating} />);
  await button('4 / 5').click();
  await screen.getByLabelText('Add a review').fill('Dry all day');
  for (const leave of [() => userEvent.keyboard('{Escape}'), () => button('Close').last().click()]) {
    await leave();
    await button('Cancel').click();
  }
  await button('Submit').click();
  expect(onRating).toHaveBeenCalledExactlyOnceWith(4, 'Dry all day');
});

test('a language counts once the back end has taken it, and the app starts anew in it', async () => {
  setNamedPages({ '/': () => <p>Started anew</p>, '/login': () => null });
  await Pref.setString(Pref.currentAppLanguage, 'en');
  const { screen, button } = await open(<LaguageSelectionDialog currentLanguage="en" />);
  await expect.element(button('English')).toHaveAttribute('aria-pressed', 'true');

  backend().trouble('updatelanguage', { status: 500 });
  await button('हिन्दी').click();
  await vi.waitFor(() => expect(said()).toBeTruthy());
  expect(await Pref.getString(Pref.currentAppLanguage)).toBe('en');

  await button('हिन्दी').click();
  await expect.element(screen.getByText('Started anew')).toBeVisible();
  expect(await Pref.getString(Pref.currentAppLanguage)).toBe('hi');
});

/** Chooses this file in the next file dialog. */
function chooseNext(name: string, size: number): void {
  vi.spyOn(HTMLInputElement.prototype, 'click').mockImplementationOnce(function (this: HTMLInputElement) {
    const chosen = new DataTransfer();
    chosen.items.add(new File([new Uint8Array(size)], name));
    this.files = chosen.files;
    this.dispatchEvent(new Event('change'));
  });
}

test('a claim takes one document of the right kind and size, and survives a failed upload', async () => {
  const onResult = vi.fn();
  const { screen, button } = await open(<ClaimBusiness entityId="7" onResult={onResult} />);
  await expect.element(button('Submit')).toBeDisabled();
  const refused = [
    ['tool.exe', 10],
    ['deed.pdf', 2_048_001],
  ] as const;
  for (const [name, size] of refused) {
    chooseNext(name, size);
    await button('Browse').click();
    await vi.waitFor(() => expect(said()).toBeTruthy());
    messages.set([]);
    await expect.element(button('Submit')).toBeDisabled();
  }

  chooseNext('Deed.PDF', 2_048_000);
  await button('Browse').click();
  await expect.element(screen.getByText('Deed.PDF')).toBeVisible();
  backend().trouble('claimEntity', { status: 500 });
  await button('Submit').click();
  await vi.waitFor(() => expect(said()).toBeTruthy());
  expect(onResult).not.toHaveBeenCalled();

  await button('Submit').click();
  await vi.waitFor(() => expect(onResult).toHaveBeenCalledExactlyOnceWith(1, expect.stringContaining('sent')));
  expect(isOpen()).toBe(false);
  expect(backend().received.at(-1)).toMatchObject({ operation: 'claimEntity', values: { entity_id: '7' } });

  await button('Open').click();
  chooseNext('Deed.PDF', 9);
  await button('Browse').click();
  backend().trouble('claimEntity', { body: { status: 0, message: 'Somebody else has claimed it.' } });
  await button('Submit').click();
  await vi.waitFor(() => expect(onResult).toHaveBeenLastCalledWith(0, 'Somebody else has claimed it.'));
});

test('a representative request is called sent only after the back end has taken it', async () => {
  const { screen, button } = await open(<BecomeRepresentative />);
  await userEvent.keyboard('   ');
  await button('Submit').click();
  expect(said()).toBe('Please enter description');
  expect(backend().received).toHaveLength(0);

  await userEvent.fill(screen.getByRole('textbox'), ' I know everybody ');
  backend().trouble('addAgentRequest', { body: { status: 0, message: 'Not now' } });
  await button('Submit').click();
  await vi.waitFor(() => expect(said()).toBe('Not now'));
  await userEvent.keyboard('{Escape}');
  await button('Open').click();
  await expect.element(screen.getByRole('textbox')).toHaveValue(' I know everybody ');

  await button('Submit').click();
  await vi.waitFor(() => expect(said()).toContain('successfully'));
  expect(backend().received.at(-1)?.values.comment).toBe(' I know everybody ');
  await button('Open').click();
  await expect.element(screen.getByRole('textbox')).toHaveValue('');
});

test('a registered business is shared by a link that names the member, and takes the place of its form', async () => {
  const share = vi.spyOn(ShareData, 'shareExtendedProfile').mockResolvedValue();
  settings.shortLinkService = '';
  await Pref.setString(Pref.userData, JSON.stringify({ id: 1, name: 'asha patel' }));
  await Pref.setString(Pref.userId, '1');
  await Pref.setString(Pref.businessId, '31');
  const texts = { message: 'Done. Write to', email: 'a@example.com', buttonText: 'Later' };
  const { button } = await open(<InfoFreeBusinessListingDialog {...texts} stack={rootStack} />);

  await button('Share').click();
  await vi.waitFor(() => expect(share).toHaveBeenCalledOnce());
  const [invitation, link] = share.mock.calls[0]!;
  expect(invitation).toMatch(/^Asha patel has .+\n\n$/);
  expect(link).toMatch(/^http.+\/home\/add-business&userId=1$/);
  expect(isOpen()).toBe(true);

  await button('Later').click();
  await vi.waitFor(() => expect(isOpen()).toBe(false));
  expect(rootStack.present).toHaveLength(1);
  expect(rootStack.top?.element).toMatchObject({ props: { businessId: '31', isOtherUser: false } });
});
