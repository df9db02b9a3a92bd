import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { hasDialog, openDialog } from '@/testing/openDialog';
import { said } from '@/testing/openPage';
import { askToDelete } from './askFirst';
import { CommonDialog } from './commonDialogs';
import { DialogWithTextfield } from './DialogWithTextfield';
import { offerToCopy } from './offerToCopy';

test('a question is answered by keyboard; its button is off while it runs, and the focus goes back', async () => {
  let finish = () => {};
  const onPositive = vi.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  const onNegative = vi.fn(() => expect(hasDialog()).toBe(false));
  const question = { message: 'Delete it?', positiveText: 'Delete', onPositive, onNegative };
  const { screen, button } = await openDialog(<CommonDialog {...question} />);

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
  expect(hasDialog()).toBe(true);

  await userEvent.keyboard('{Tab}{Enter}');
  expect(onNegative).toHaveBeenCalledOnce();
  await expect.element(button('Open')).toHaveFocus();
});

test('a text reaches whoever asked; a dialog that opens in its field gives the focus back, too', async () => {
  const onText = vi.fn();
  const words = { title: 'A title of its own', fieldLabel: 'Message', buttonLabel: 'Send' };
  const { screen, button, close } = await openDialog(
    <DialogWithTextfield
      {...words}
      quotedText="Rain"
      customValidator={(text) => text === '' && 'Please write something first'}
      onSubmit={onText}
    />,
  );
  await expect.element(screen.getByRole('heading', { name: words.title })).toBeVisible();
  await expect.element(screen.getByText('Re: Rain')).toBeVisible();
  await expect.element(screen.getByLabelText('Message')).toHaveFocus();
  await userEvent.keyboard('   ');
  await button('Send').click();
  await expect.element(screen.getByLabelText('Message')).toHaveAccessibleDescription('Please write something first');
  await expect.element(screen.getByLabelText('Message')).toHaveFocus();
  await userEvent.keyboard('Take an umbrella');
  await button('Send').click();
  expect(onText).toHaveBeenCalledExactlyOnceWith('   Take an umbrella');
  close();
  await expect.element(button('Open')).toHaveFocus();
});

test('where only a tap may copy, a button copies what is to be shared', async () => {
  const copied = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  const { screen, button } = await openDialog(<p>Below</p>);
  offerToCopy({ text: 'My link\n', files: [new File([], 'card.png')] });
  await expect.element(screen.getByText('The picture is among your downloads.')).toBeVisible();
  await button('Copy').click();
  expect(copied).toHaveBeenCalledExactlyOnceWith('My link\n');
  await said('Copied');
  await expect.element(button('Copy')).not.toBeInTheDocument();
});

test('of two answers, only the one that deletes is red', async () => {
  const { button } = await openDialog(<p>Below</p>);
  askToDelete('Delete the picture?', () => {});
  await expect.element(button('Delete')).toHaveStyle({ color: 'rgb(179, 38, 30)' });
  await expect.element(button('Cancel')).not.toHaveStyle({ color: 'rgb(179, 38, 30)' });
});
