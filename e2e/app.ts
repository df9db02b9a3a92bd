import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { preview } from 'vite';
import { afterAll, afterEach, beforeAll, expect } from 'vitest';
import { chromiumPath } from '../scripts/chromium.mjs';

export interface App {
  address: string;
  /** What the page's content policy has blocked. A test fails if it leaves anything here. */
  refused: string[];
  /** Opens the app as on a new phone. `prepare` gets the empty page before that. */
  open(prepare?: (page: Page) => Promise<unknown>, options?: BrowserContextOptions): Promise<Page>;
}

/** Milliseconds to wait for something that happens by itself, as a busy machine may take long. */
export const TIMEOUT = 40_000;

/** Expects a value that the app reaches by itself. */
export const expectSoon = <T>(read: () => T) => expect.poll(read, { timeout: TIMEOUT });

/** Starts the built app with its local back end, and a browser, for all tests of a file. */
export function startApp(): App {
  let browser: Browser;
  let stop: () => Promise<void>;
  const app: App = {
    address: '',
    refused: [],
    async open(prepare, options) {
      const context = await browser.newContext({ viewport: { width: 390, height: 844 }, ...options });
      context.on('console', (message) => {
        if (/content security policy/i.test(message.text())) app.refused.push(message.text());
      });
      const page = await context.newPage();
      page.setDefaultTimeout(TIMEOUT);
      await prepare?.(page);
      await page.goto(app.address);
      return page;
    },
  };
  beforeAll(async () => {
    const server = await preview({ logLevel: 'error', preview: { port: 0, strictPort: false } });
    app.address = server.resolvedUrls!.local[0]!;
    browser = await chromium.launch({ executablePath: chromiumPath() });
    stop = () => server.close();
  });
  afterEach(() => expect(app.refused.splice(0)).toEqual([]));
  afterAll(async () => {
    await browser?.close();
    await stop?.();
  });
  return app;
}

export async function fillSignIn(page: Page, password: string, number = '9876543210'): Promise<void> {
  await page.getByRole('button', { name: 'Sign in with mobile' }).click();
  await page.getByPlaceholder('Mobile number').fill(number);
  await page.getByPlaceholder('Password').fill(password);
  await page.getByRole('button', { name: 'Login', exact: true }).click();
}

export async function signIn(page: Page, number?: string): Promise<void> {
  await page.getByRole('button', { name: 'English' }).click();
  await fillSignIn(page, 'member123', number);
  await page.getByRole('navigation').waitFor();
}
