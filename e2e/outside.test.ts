import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { client } from '../backend/testing';
import { expectSoon, signIn, startApp } from './app';

const app = startApp();
const OUTSIDE = 'https://outside.example/';

/** Opens a link to another web site inside the app. That site leads on to `leadsTo`, an address of the app itself. */
async function openOutside(page: Page, leadsTo: string): Promise<void> {
  await page.context().route(OUTSIDE, (route) => route.fulfill({ status: 302, headers: { location: leadsTo } }));
  await page.goto(`${app.address}?link=${encodeURIComponent(OUTSIDE)}`);
  await expectSoon(() => page.frames()[1]?.url()).toBe(leadsTo);
}

/** Records in each frame which of the app's stored values are read there. */
async function noteReads(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const reads: string[] = [];
    Object.assign(window, { reads });
    const { getItem } = Storage.prototype;
    Storage.prototype.getItem = function (key) {
      reads.push(key);
      return getItem.call(this, key);
    };
    const { open } = IDBFactory.prototype;
    IDBFactory.prototype.open = function (name, version) {
      reads.push(name);
      return open.call(this, name, version);
    };
  });
}

test('an outside page that leads back to the app gets no app in its frame, but a way to a window of its own', async () => {
  const page = await app.open(noteReads);
  await signIn(page);
  await openOutside(page, app.address);
  const wayOut = page.frameLocator('iframe').getByRole('link', { name: 'Open in browser' });
  await wayOut.waitFor();
  expect(await page.frames()[1]!.evaluate('reads')).toEqual([]);
  expect(await page.mainFrame().evaluate('reads')).not.toEqual([]);

  const opened = page.waitForEvent('popup');
  await wayOut.click();
  await (await opened).getByRole('navigation').waitFor();
});

test('an outside page that leads to what a member has uploaded gives that no way into the app', async () => {
  const page = await app.open();
  await signIn(page);
  const form = new FormData();
  const attack = '<h1>Hello</h1><script>parent.document.title = "taken"</script>';
  form.set('profile_pic', new File([attack], 'me.html'));
  const reply = await fetch(`${app.address}api/saveProfilePicture`, { method: 'POST', headers: client, body: form });
  await openOutside(page, (await reply.json()).data.profile_url);
  await page.frameLocator('iframe').getByRole('heading', { name: 'Hello' }).waitFor();
  expect(await page.title()).not.toBe('taken');
});

test('the payment page can’t put another page in the app’s place, and its end still reaches the app', async () => {
  const page = await app.open();
  await signIn(page);
  const gateway = `<script>opener?.location.replace('${OUTSIDE}')</script><a href="${app.address}payment/success">Pay</a>`;
  await page.context().route(OUTSIDE, (route) => route.fulfill({ contentType: 'text/html', body: gateway }));
  const moved = { status: 302, headers: { location: OUTSIDE } };
  await page.context().route('**/dev/payment?*', (route) => route.fulfill(moved));
  for (const name of ['Menu', 'Premium membership', 'Show premium plans', 'Choose this plan']) {
    await page.getByRole('button', { name }).first().click();
  }
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Pay using other' }).click();
  const payPage = await opened;
  await payPage.getByRole('link', { name: 'Pay' }).click();
  await expectSoon(() => payPage.isClosed()).toBe(true);
  // The gateway hasn't reported a payment.
  await page.getByRole('button', { name: 'Check again' }).waitFor();
});

test('a message that starts the app opens its page there, once, and nothing in an app that was open', async () => {
  const page = await app.open();
  await signIn(page);
  const panel = await page.context().newPage();
  await panel.goto(`${app.address}dev/`);
  const opened = panel.waitForEvent('popup');
  await panel.locator('form', { hasText: 'An event' }).getByRole('button', { name: 'Starts the app' }).click();
  const started = await opened;
  const event = (where: Page) => where.getByRole('heading', { name: 'Event Details' });
  await event(started).waitFor();
  await started.reload();
  await started.getByRole('navigation').waitFor();
  expect(await Promise.all([event(started).count(), event(page).count()])).toEqual([0, 0]);
});
