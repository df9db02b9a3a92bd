import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { signIn, startApp } from './app';

const app = startApp();
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/**
 * Taps the middle of an element. With `gap`, taps there again: so many milliseconds later, however busy the machine is.
 */
async function tap(target: Locator, gap?: number): Promise<void> {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  const page = target.page();
  const device = await page.context().newCDPSession(page);
  const start = Date.now();
  async function touch(after: number): Promise<void> {
    const timestamp = (start + after) / 1000;
    const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
    await device.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  }
  await touch(0);
  if (gap) {
    await page.waitForTimeout(gap);
    await touch(gap);
  }
  await device.detach();
  // By then, whatever the tap has opened stands still and takes taps.
  await page.waitForTimeout(700);
}

/** Reloads the app, without the dialog that greets a member once a day. */
async function openHome(page: Page): Promise<void> {
  await page.reload();
  await button(page, 'Pinned Post').waitFor();
  // The panel over the feed closes by itself, a second after the start.
  await page.waitForTimeout(1000);
}

/** Returns the texts of all buttons, once no more of them come. */
async function buttonsOf(page: Page): Promise<string[]> {
  const read = () => page.getByRole('button').allTextContents();
  let [before, now] = [[''], await read()];
  while (now.join('\n') !== before.join('\n')) {
    await page.waitForTimeout(500);
    [before, now] = [now, await read()];
  }
  return now;
}

test('a double tap on what opens something does no more than a single one', async () => {
  const page = await app.open(undefined, { hasTouch: true });
  await signIn(page);
  for (const way of [
    ['More from the club', 'Looking for jobs'],
    ['Groups', /^Weavers Circle/],
    ['Notifications', 'Back'],
    [/^Photo/],
    ['Pinned Post'],
  ]) {
    const seen: string[][] = [];
    for (const gap of [undefined, 200]) {
      await openHome(page);
      for (const step of way.slice(0, -1)) await tap(button(page, step));
      await tap(button(page, way.at(-1)!), gap);
      seen.push(await buttonsOf(page));
    }
    expect(seen[1], `twice on ${way.at(-1)}`).toEqual(seen[0]);
  }
});

test('a double tap lets in one member, and asks to join without taking that back', async () => {
  const page = await app.open(undefined, { hasTouch: true });
  await signIn(page);
  await openHome(page);
  for (const step of ['Groups', /^Weavers Circle/, 'Group join requests']) await tap(button(page, step));
  const requests = page.getByRole('button', { name: /^Confirm:/ });
  const names = () => requests.evaluateAll((buttons) => buttons.map(({ ariaLabel }) => ariaLabel));
  const [, second] = await names();
  await tap(requests.first(), 200);
  expect((await names())[0]).toBe(second);

  const other = await app.open(undefined, { hasTouch: true });
  await signIn(other, '9876543211');
  await openHome(other);
  await tap(button(other, 'Groups'));
  await tap(other.getByRole('tab', { name: 'All' }));
  const group = other.getByRole('listitem').filter({ hasText: 'Photo Friends' });
  await tap(group.getByRole('button', { name: 'Join Group' }), 200);
  await group.getByRole('button', { name: 'Cancel Request' }).waitFor();
});
