import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Page } from 'playwright-core';
import { afterAll, expect, test } from 'vitest';
import { signIn, startApp } from './app';

const app = startApp();
/** Another web site, whose one page leads to the app. */
const outside = createServer((_, reply) => {
  reply.writeHead(200, { 'content-type': 'text/html' }).end(`<script>location.href = '${app.address}'</script>`);
}).listen(0);
afterAll(() => outside.close());

/** Notes in each frame what is read of that which the app stores. */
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
  await page.evaluate(
    (address) => {
      const frame = document.createElement('iframe');
      frame.sandbox.add('allow-scripts', 'allow-popups', 'allow-popups-to-escape-sandbox', 'allow-same-origin');
      frame.src = address;
      frame.style.cssText = 'position: fixed; inset: 0; z-index: 9; width: 100%; height: 100%';
      document.body.append(frame);
    },
    `http://localhost:${(outside.address() as AddressInfo).port}/`,
  );

  const wayOut = page.frameLocator('iframe').getByRole('link', { name: 'Open in browser' });
  await wayOut.waitFor();
  const frame = page.frames()[1]!;
  expect(frame.url()).toBe(app.address);
  expect(await frame.evaluate('reads')).toEqual([]);
  expect(await page.mainFrame().evaluate('reads')).not.toEqual([]);

  const opened = page.waitForEvent('popup');
  await wayOut.click();
  await (await opened).getByRole('navigation').waitFor();
});
