import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Form } from '@/components/Form';
import { ProfileTextField } from '@/components/fields';
import { Sheet } from '@/components/sheets';
import { Failure } from '@/core/failures';
import { act, MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { showSheet } from '@/navigation/RouteGenerator';
import { Root } from './Root';

test('a message stays off the button just pressed, also where that gets no focus', async () => {
  rootStack.reset(
    <button
      type="button"
      style={{ position: 'absolute', bottom: 20 }}
      // Keeps the focus off the button, as Safari does.
      onMouseDown={(event) => event.preventDefault()}
      onClick={() => MyApp.showSnackBar('This group is full.')}
    >
      Confirm
    </button>,
  );
  await render(<Root />);
  await page.getByRole('button').click();
  const message = page.getByText('This group is full.');
  await expect.element(message).toBeVisible();
  const { bottom } = message.element().getBoundingClientRect();
  expect(bottom).toBeLessThan(page.getByRole('button').element().getBoundingClientRect().top);
});

function CodeForm() {
  const [code, setCode] = useState('');
  const send = () => act(() => Promise.reject(new Failure('This code is wrong.')));
  return (
    <Form onSubmit={send}>
      <ProfileTextField
        hint="Code"
        value={code}
        onChange={setCode}
        customValidator={(text) => text === '' && 'Please enter the code'}
      />
      <button type="submit">Send</button>
    </Form>
  );
}

test('a form’s problem is heard once, and who is refused stays at its main button', async () => {
  rootStack.reset(<CodeForm />);
  const screen = await render(<Root />);
  const code = page.getByLabelText('Code');
  const send = page.getByText('Send');
  const heard = (text: string) =>
    screen.getByRole('status').getByText(text).element().closest('[aria-hidden]') === null;
  await send.click();
  await expect.element(code).toHaveFocus();
  await expect.element(code).toHaveAccessibleDescription('Please enter the code');
  expect(heard('Please enter the code')).toBe(false);
  // The focus doesn't move, so only the announcement tells of the mistake.
  await userEvent.keyboard('{Enter}');
  await expect.poll(() => heard('Please enter the code')).toBe(true);

  await userEvent.keyboard('1234{Enter}');
  await expect.poll(() => heard('This code is wrong.')).toBe(true);
  await expect.element(send).toHaveFocus();
});

test('what a sheet has asked for is over once that has closed', async () => {
  rootStack.reset(<p>Settings</p>);
  const screen = await render(<Root />);
  showSheet(
    <Sheet label="Join">
      <CodeForm />
    </Sheet>,
  );
  await page.getByText('Send').click();
  const message = screen.getByRole('status').getByText('Please enter the code');
  await expect.element(message).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(page.getByText('Send')).not.toBeInTheDocument();
  await expect.poll(() => message.query(), { timeout: 1000 }).toBeNull();
});
