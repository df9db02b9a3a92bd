import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { uploading } from '@/api/uploads';
import { ProfileTextField } from '@/components/fields';
import { act, fetchOrTell, MyApp, messages, overlays, withLoading } from '@/core/MyApp';
import { pauses } from '@/core/pauses';
import { rootStack } from '@/navigation/PageStack';
import { pressBack } from './pressBack';
import { Root } from './Root';

test('while a request covers the screen nothing below can be used; then the focus is where it was', async () => {
  rootStack.reset(<button type="button">Send</button>);
  const screen = await render(<Root />);
  const button = screen.getByText('Send');
  await button.click();
  let finish = () => {};
  const done = withLoading(
    new Promise<void>((resolve) => {
      finish = resolve;
    }),
  );
  await expect.element(screen.getByRole('status', { name: 'Loading' })).toBeVisible();
  await expect.element(button).not.toHaveFocus();
  finish();
  await done;
  await expect.element(button).toHaveFocus();
});

test('a back press leaves what is only fetched, and waits for what changes something', async () => {
  rootStack.reset(<p>List</p>);
  rootStack.open('page', <p>Details</p>);
  const change = act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(pressBack()).toBe(true);
  expect(rootStack.present).toHaveLength(2);
  expect(await change).toBe(true);

  let answer = (_: string) => {};
  const details = fetchOrTell(
    () =>
      new Promise<string>((resolve) => {
        answer = resolve;
      }),
  );
  expect(pressBack()).toBe(true);
  answer('too late');
  expect(await details).toBeNull();
  expect(rootStack.present).toHaveLength(1);
  expect(overlays.value).toHaveLength(0);
  // Members who went back need no message.
  expect(messages.value).toHaveLength(0);
});

test('who waits long is told so, and may leave what changes nothing without a back button', async () => {
  rootStack.reset(<button type="button">Details</button>);
  const screen = await render(<Root />);
  pauses.answer = 50;
  const never = () => new Promise<string>(() => {});
  let finish = () => {};
  const change = act(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  await expect.element(screen.getByText(/longer than usual/)).toBeVisible();
  expect(screen.getByRole('button', { name: 'Don’t wait' }).elements()).toHaveLength(0);
  finish();
  await change;

  const details = fetchOrTell(never);
  await screen.getByRole('button', { name: 'Don’t wait' }).click();
  expect(await details).toBeNull();
  await expect.element(screen.getByRole('status', { name: 'Loading' })).not.toBeInTheDocument();
});

test('a long upload tells how much is being sent, and how far it is where that is known', async () => {
  rootStack.reset(<p>Post</p>);
  const screen = await render(<Root />);
  pauses.answer = 50;
  void act(() => new Promise(() => {}));
  uploading.set({ size: 1_830_000, sent: null });
  await expect.element(screen.getByText('Sending 1.8 MB.')).toBeVisible();
  expect(screen.getByRole('progressbar').elements()).toHaveLength(0);
  uploading.set({ size: 1_830_000, sent: 0.4 });
  await expect.element(screen.getByRole('progressbar')).toHaveAttribute('value', '0.4');
  // Everything is sent, but the reply takes long.
  uploading.set(null);
  await expect.element(screen.getByText(/longer than usual/)).toBeVisible();
  MyApp.uncover();
});

test('Escape closes no dialog while what it asked for is being sent', async () => {
  rootStack.reset(<p>List</p>);
  await render(<Root />);
  rootStack.open('dialog', <input aria-label="Reason" />);
  let finish = () => {};
  const change = act(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  await expect.element(page.getByRole('status', { name: 'Loading' })).toBeVisible();
  await userEvent.keyboard('{Escape}');
  expect(rootStack.present).toHaveLength(2);
  finish();
  await change;
  await userEvent.keyboard('{Escape}');
  await expect.poll(() => rootStack.present).toHaveLength(1);
});

test('a dialog that a request closes gives the focus back to its button', async () => {
  rootStack.reset(<button type="button">Rate</button>);
  const screen = await render(<Root />);
  await screen.getByText('Rate').click();
  const id = rootStack.open('dialog', <button type="button">Submit</button>);
  await screen.getByText('Submit').click();
  await act(async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    rootStack.close(id);
  });
  await expect.element(screen.getByText('Rate')).toHaveFocus();
});

test('what a request opens has the focus once the screen is free', async () => {
  rootStack.reset(<button type="button">Send</button>);
  const screen = await render(<Root />);
  await screen.getByText('Send').click();
  await act(async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    rootStack.reset(<ProfileTextField autoFocus hint="Name" value="" />);
  });
  await expect.element(screen.getByLabelText('Name')).toHaveFocus();
});

test('a button that the request has switched off leaves the focus to its page', async () => {
  function Page() {
    const [isSent, setSent] = useState(false);
    const send = () => act(() => new Promise((resolve) => setTimeout(resolve, 50))).then(setSent);
    return (
      <button type="button" disabled={isSent} onClick={send}>
        Send
      </button>
    );
  }
  rootStack.reset(<Page />);
  const screen = await render(<Root />);
  await screen.getByText('Send').click();
  await expect.element(screen.getByText('Send')).toBeDisabled();
  const focused = () => document.querySelector(':focus')?.contains(screen.getByText('Send').element());
  await expect.poll(focused).toBe(true);
});
