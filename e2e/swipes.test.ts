import { test } from 'vitest';
import { expectSoon, signIn, startApp } from './app';

const app = startApp();

test('a finger drawn to the right leads to the tab before, not back to the page before', async () => {
  const page = await app.open(undefined, { hasTouch: true, isMobile: true });
  await signIn(page);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await page.getByRole('button', { name: 'Groups', exact: true }).click();
  await tab('All').click();
  await page.getByText('River School').last().waitFor();
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 60, y: 500 });
  for (let x = 90; x <= 330; x += 30) await touch('touchMove', { x, y: 500 });
  await touch('touchEnd');
  await expectSoon(() => tab('Your Groups').getAttribute('aria-selected')).toBe('true');
});
