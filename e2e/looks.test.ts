import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { fillSignIn, startApp } from './app';

const app = startApp();

/** Counts the colours of an element on the screen, in steps of 32. */
async function coloursOf(drawn: Locator): Promise<number> {
  await drawn.scrollIntoViewIfNeeded();
  const picture = (await drawn.screenshot()).toString('base64');
  return drawn.page().evaluate(async (address) => {
    const image = Object.assign(new Image(), { src: address });
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
    const context = canvas.getContext('2d')!;
    context.drawImage(image, 0, 0);
    const { data } = context.getImageData(0, 0, image.width, image.height);
    const colours = new Set<string>();
    for (let at = 0; at < data.length; at += 4) colours.add([0, 1, 2].map((part) => data[at + part]! >> 5).join());
    return colours.size;
  }, `data:image/png;base64,${picture}`);
}

const press = (page: Page, name: string) => page.getByRole('button', { name }).first().click();

// The build server also runs these tests in the oldest browser that phones with the app may have.
test('a button, an icon in a row and the picture of an article are drawn', async () => {
  const page = await app.open();
  await press(page, 'English');
  await press(page, 'Sign in with mobile');
  const login = page.getByRole('button', { name: 'Login', exact: true });
  expect(await coloursOf(login)).toBeGreaterThan(1);
  await page.goto(app.address);
  await fillSignIn(page, 'member123');
  await page.getByRole('navigation').waitFor();
  // If the icon isn't cut out of its background, it's a square of one colour.
  const icon = page.locator('article span[style*="mask"]').first();
  expect(await coloursOf(icon)).toBeGreaterThan(1);
  await press(page, 'Menu');
  await press(page, 'News');
  const article = page.locator('section', { hasText: 'Featured News' }).getByRole('button').first();
  expect(await coloursOf(article.locator('img:not([data-awaited])').last())).toBeGreaterThan(8);
});

test('a screen opens with the line, though it could not be fetched before', async () => {
  const page = await app.open();
  // The app fetches all screens by itself, which has to fail here.
  await page.route('**/AddNewPostPage*', (route) => route.abort());
  await press(page, 'English');
  await fillSignIn(page, 'member123');
  await page.getByRole('button', { name: 'Create post' }).click();
  const retry = page.getByRole('alert').getByRole('button', { name: 'Retry' });
  await retry.waitFor();
  await page.unrouteAll();
  await page.evaluate(() => Object.assign(window, { isSamePage: true }));
  await retry.click();
  await page.getByPlaceholder('Say something').waitFor();
  expect(await page.evaluate('window.isSamePage')).toBe(true);
});
