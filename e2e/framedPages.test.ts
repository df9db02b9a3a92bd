import { test, vi } from 'vitest';
import { signIn, startApp, TIMEOUT } from './app';

const app = startApp();
const SITE = 'https://outside.example/';

test('the arrow turns back the pages of a framed site before it leaves them', async () => {
  const page = await app.open();
  await signIn(page);
  await page.context().route(`${SITE}**`, (route) => {
    const name = new URL(route.request().url()).pathname.slice(1) || 'first';
    return route.fulfill({ contentType: 'text/html', body: `<h1>${name}</h1><a href="second">On</a>` });
  });
  await page.goto(`${app.address}?link=${encodeURIComponent(SITE)}`);
  const site = page.frameLocator('iframe');
  // For 300 ms, a pane over each new page catches taps. Playwright doesn't see it above a frame, so the first tap may
  // be lost.
  const turn = async () => {
    await site.getByRole('link', { name: 'On' }).click({ timeout: 5000 });
    await site.getByRole('heading', { name: 'second' }).waitFor({ timeout: 5000 });
  };
  await vi.waitFor(turn, { timeout: TIMEOUT });
  const arrow = page.getByRole('button', { name: 'Back', exact: true });
  await arrow.click();
  await site.getByRole('heading', { name: 'first' }).waitFor();
  await arrow.click();
  await page.getByText('Do you want to exit').waitFor();
});
