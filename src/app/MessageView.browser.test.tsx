import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { MyApp } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { Root } from './Root';

test('a message stays off the button just pressed, also where that gets no focus', async () => {
  rootStack.reset(
    <button
      type="button"
      style={{ position: 'absolute', bottom: 20 }}
      // As Safari does.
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
