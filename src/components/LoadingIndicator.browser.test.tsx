import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Root } from '@/app/Root';
import { withLoading } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';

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
