import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectSoon, fillSignIn, signIn, startApp } from './app';

const app = startApp();
const bar = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name });

/** Returns everything that the browser stores for the app, as one text. */
async function everythingStored(page: Page): Promise<string> {
  return page.evaluate(async () => {
    const stored: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    const settled = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    for (const { name } of await indexedDB.databases()) {
      const database = await settled(indexedDB.open(name!));
      for (const store of database.objectStoreNames) {
        for (const row of await settled(database.transaction(store).objectStore(store).getAll())) {
          stored.push(row.data ? new TextDecoder('latin1').decode(row.data) : row);
        }
      }
    }
    return JSON.stringify(stored);
  });
}

test('where the connection loses a script of the start, the page says so and can try again', async () => {
  const scripts = '**/assets/*.js';
  const page = await app.open((empty) => empty.route(scripts, (request) => request.abort()));
  const retry = page.getByRole('button', { name: 'Retry' });
  await retry.waitFor();
  await page.unroute(scripts);
  await retry.click();
  await page.getByRole('button', { name: 'English' }).waitFor();
});

test('a new member chooses a language, signs in, stays signed in, and never gets back to the sign-in', async () => {
  const page = await app.open();
  await page.getByRole('button', { name: 'English' }).click();
  await fillSignIn(page, 'wrong-password');
  await page.getByText('The mobile number or the password is wrong.').waitFor();
  expect(await page.getByPlaceholder('Password').inputValue()).toBe('wrong-password');

  await page.getByPlaceholder('Password').fill('member123');
  const reply = page.waitForResponse((response) => response.url().endsWith('/login'));
  await page.getByRole('button', { name: 'Login', exact: true }).click();
  const { loginToken } = (await (await reply).json()).data;
  await page.getByText('Asha Patel').first().waitFor();
  expect(loginToken).toBeTruthy();
  expect(await everythingStored(page)).not.toContain(loginToken);

  await page.reload();
  await bar(page, 'Home').waitFor();
  await page.goBack();
  await page.getByText('Press again back button to exit.').waitFor();
  expect(await page.getByRole('button', { name: 'Login', exact: true }).count()).toBe(0);
});

test('each tab keeps its place, Search lies over the dashboard, and back first returns to the top', async () => {
  const page = await app.open();
  await signIn(page);
  const feed = page.getByRole('main').filter({ hasText: 'spring fair' });
  await feed.evaluate((element) => element.scrollTo(0, 900));
  await bar(page, 'Groups').click();
  await bar(page, 'Home').click();
  expect(await feed.evaluate((element) => element.scrollTop)).toBe(900);

  await bar(page, 'Search').click();
  await bar(page, 'Home').waitFor({ state: 'hidden' });
  await page.goBack();
  await bar(page, 'Home').waitFor();
  await page.goBack();
  await expectSoon(() => feed.evaluate((element) => element.scrollTop)).toBe(0);
  await bar(page, 'Groups').click();
  await page.goBack();
  await expectSoon(() => bar(page, 'Home').getAttribute('aria-current')).toBe('page');

  const panel = page.getByRole('button', { name: 'More from the club' });
  await panel.click();
  await expectSoon(() => panel.getAttribute('aria-expanded')).toBe('true');
  await bar(page, 'Home').click();
  await expectSoon(() => panel.getAttribute('aria-expanded')).toBe('false');
});

test('without the back end the start says so, once, and goes on after Retry', async () => {
  const page = await app.open((empty) => empty.route('**/api/**', (route) => route.abort()));
  const dialog = page.getByRole('alertdialog');
  await dialog.getByText('Check your internet connection').waitFor();
  await dialog.getByRole('button', { name: 'Retry' }).click();
  await dialog.getByText('Check your internet connection').waitFor();
  expect(await dialog.count()).toBe(1);

  await page.unroute('**/api/**');
  await dialog.getByRole('button', { name: 'Retry' }).click();
  await page.getByRole('button', { name: 'English' }).waitFor();
  await expectSoon(() => dialog.count()).toBe(0);
});

test('a browser that stores nothing for the page lets members in all the same', async () => {
  const page = await app.open((empty) =>
    empty.addInitScript(() => {
      const get = () => {
        throw new DOMException('', 'SecurityError');
      };
      for (const name of ['localStorage', 'sessionStorage', 'indexedDB']) Object.defineProperty(window, name, { get });
    }),
  );
  await signIn(page);
});

test("a provider's answer is handed over at once, though the window that it comes to can't start", async () => {
  const page = await app.open();
  await page.evaluate(() => {
    localStorage.setItem('social_login_oauth_pending', JSON.stringify({ provider: 'google', nonce: '1' }));
    addEventListener('message', ({ data }) => {
      document.title = data.accessToken?.token;
    });
  });
  await page.context().route('**/api/**', (route) => route.abort());
  const opened = page.waitForEvent('popup');
  await page.evaluate(() => {
    const identity = `.${btoa('{"sub":"1","email":"asha@example.com"}')}.`;
    window.open(`/#state=popup&access_token=sample&id_token=${identity}`, 'Google Sign In', 'width=500,height=600');
  });
  const answered = await opened;
  await expectSoon(() => answered.isClosed()).toBe(true);
  await expectSoon(() => page.title()).toBe('sample');
});

test('where a phone enlarges letters by its own setting, rows make room for them', async () => {
  const page = await app.open(undefined, { isMobile: true, viewport: { width: 360, height: 640 } });
  await signIn(page);
  await bar(page, 'Groups').click();
  const bottomOf = async (name: string) => {
    const box = await page.getByRole('article').filter({ hasText: 'Weavers Circle' }).getByText(name).boundingBox();
    return box!.y + box!.height;
  };
  await page.getByRole('article').first().waitFor();
  expect(await bottomOf('Visit')).toBeLessThan(await bottomOf('8 Members'));
  await page.addStyleTag({ content: '* { -webkit-text-size-adjust: 160% !important }' });
  await expectSoon(async () => (await bottomOf('Visit')) - (await bottomOf('8 Members'))).toBeGreaterThan(20);
});
