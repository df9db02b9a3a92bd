import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { LinkWebview } from './LinkWebview';

test('only web pages are framed, and none of them can reach the app', async () => {
  const screen = await render(<LinkWebview url="javascript:parent.reached = true" />);
  await expect.element(screen.getByText('This link can’t be opened.')).toBeVisible();
  expect(screen.container.querySelector('iframe')).toBeNull();

  const own = `${location.origin}/files/view/Lake.svg`;
  await screen.rerender(<LinkWebview url={own} />);
  await expect.poll(() => screen.container.querySelector('iframe')).not.toBeNull();
  const frame = screen.container.querySelector('iframe')!;
  expect(frame.sandbox).not.toContain('allow-same-origin');
  expect(frame.sandbox).not.toContain('allow-top-navigation');
  await expect.element(screen.getByRole('button', { name: 'Open in browser' })).toBeVisible();

  await screen.rerender(<LinkWebview url="http://fair.invalid/plan" />);
  expect(frame.src).toBe('https://fair.invalid/plan');
});
