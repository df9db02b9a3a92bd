/*
 * Runs the claim and rating dialogs in a real browser against a simulated back end. Each test
 * opens a dialog, works it by its buttons, and looks at the callback and the messages shown.
 * Messages are state shared between tests, so they are emptied before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { messages } from '@/core/MyApp';
import { signInAs, startBackend } from '@/testing/backend';
import { hasDialog, openDialog } from '@/testing/openDialog';
import { ClaimBusiness } from './about/ClaimBusiness';
import { DialogWithRatingBar } from './ratings/DialogWithRatingBar';

const backend = startBackend();
beforeEach(async () => {
  messages.set([]);
  await signInAs(1);
});
const said = () => messages.value[0]?.text;

/** Chooses this file in the next file dialog. */
function chooseNext(name: string, size: number): void {
  // Stands in for the system's file dialog, which a test can't operate. It replaces a single click
  // on a file input, so it has to be set up right before Browse is pressed. It is a function and
  // not an arrow because it needs the input as this, and DataTransfer is used because files takes
  // a FileList.
  vi.spyOn(HTMLInputElement.prototype, 'click').mockImplementationOnce(function (this: HTMLInputElement) {
    const chosen = new DataTransfer();
    chosen.items.add(new File([new Uint8Array(size)], name));
    this.files = chosen.files;
    this.dispatchEvent(new Event('change'));
  });
}

test('a claim takes one document of the right kind and size, and survives a failed upload', async () => {
  const onResult = vi.fn();
  const { screen, button } = await openDialog(<ClaimBusiness entityId="7" onResult={onResult} />);
  await expect.element(button('Submit')).toBeDisabled();
  // One fails by its ending, the other by a single byte over the limit of 2,048,000.
  const refused = [
    ['tool.exe', 10],
    ['deed.pdf', 2_048_001],
  ] as const;
  for (const [name, size] of refused) {
    chooseNext(name, size);
    await button('Browse').click();
    await vi.waitFor(() => expect(said()).toBeTruthy());
    // Emptied again, or the next round would take the old message for its own.
    messages.set([]);
    await expect.element(button('Submit')).toBeDisabled();
  }

  // Exactly the largest size allowed, and an ending in capitals: both must pass.
  chooseNext('Deed.PDF', 2_048_000);
  await button('Browse').click();
  await expect.element(screen.getByText('Deed.PDF')).toBeVisible();
  // The trouble holds for one request. The first Submit fails and must not reach onResult, and the
  // second sends the same document without choosing it again.
  backend().trouble('claimEntity', { status: 500 });
  await button('Submit').click();
  await vi.waitFor(() => expect(said()).toBeTruthy());
  expect(onResult).not.toHaveBeenCalled();

  await button('Submit').click();
  await vi.waitFor(() => expect(onResult).toHaveBeenCalledExactlyOnceWith(1, expect.stringContaining('sent')));
  expect(hasDialog()).toBe(false);
  expect(backend().received.at(-1)).toMatchObject({ operation: 'claimEntity', values: { entity_id: '7' } });

  // The successful claim has closed the dialog, so it is opened anew. This time the reply is a
  // refusal, which does reach the callback, with status 0.
  await button('Open').click();
  chooseNext('Deed.PDF', 9);
  await button('Browse').click();
  backend().trouble('claimEntity', { body: { status: 0, message: 'Somebody else has claimed it.' } });
  await button('Submit').click();
  await vi.waitFor(() => expect(onResult).toHaveBeenLastCalledWith(0, 'Somebody else has claimed it.'));
});

test('a rating reaches whoever asked, and isn’t lost without a question', async () => {
  const onRating = vi.fn();
  const { screen, button } = await openDialog(<DialogWithRatingBar onSubmit={onRating} />);
  await screen.getByLabelText('Add a review').fill('Dry all day');
  // Without a choice of stars, praise would be sent with one star.
  await button('Submit').click();
  await expect.element(screen.getByText('Please choose one to five stars')).toBeVisible();
  await button('4 / 5').click();
  // Both ways out must ask first, and Cancel must lead back with stars and text intact, as the
  // final Submit shows.
  for (const leave of [() => userEvent.keyboard('{Escape}'), () => button('Close').last().click()]) {
    await leave();
    await button('Cancel').click();
  }
  await button('Submit').click();
  expect(onRating).toHaveBeenCalledExactlyOnceWith(4, 'Dry all day');
});

// A null text means an earlier review whose words aren't known: the field stays empty, but a
// warning appears.
test('whoever has reviewed before in words that aren’t known reads that they will be replaced', async () => {
  const { screen } = await openDialog(<DialogWithRatingBar initialText={null} onSubmit={vi.fn()} />);
  await expect.element(screen.getByText(/your earlier review .* will be replaced/)).toBeVisible();
  await expect.element(screen.getByLabelText('Add a review')).toHaveValue('');
});
