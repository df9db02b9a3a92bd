import { type ChildProcess, spawn } from 'node:child_process';
import { preview } from 'vite';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { hasWebkit } from '../scripts/chromium.mjs';

/** Follows from the port of whoever tests, so that several can side by side. */
const port = Number(process.env.PORT ?? 4173) + 10_000;
const driver = `http://127.0.0.1:${port}`;
let session = '';
let address = '';
let close: () => unknown;
let program: ChildProcess;

async function send<T>(path: string, body?: object): Promise<T> {
  const reply = await fetch(
    `${driver}/session${session}${path}`,
    body && { method: 'POST', body: JSON.stringify(body) },
  );
  const { value } = await reply.json();
  if (!reply.ok) throw new Error(`${path}: ${value.error}`);
  return value;
}
const evaluate = <T>(script: string) => send<T>('/execute/sync', { script: `return ${script}`, args: [] });

/** Gives the element of that XPath once a tap would reach it. */
const FIND = `
  const path = '(//' + arguments[0] + ')[not(ancestor-or-self::*[@inert])][last()]';
  const element = document.evaluate(path, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE).singleNodeValue;
  element?.scrollIntoView({ block: 'center' });
  const { x, y, width, height } = element?.getBoundingClientRect() ?? {};
  return element?.contains(document.elementFromPoint(x + width / 2, y + height / 2)) ? element : null;`;

async function use(xpath: string, typed?: string): Promise<void> {
  const id = await vi.waitFor(
    async () => Object.values((await send<object | null>('/execute/sync', { script: FIND, args: [xpath] }))!)[0],
    { timeout: 10_000 },
  );
  await send(`/element/${id}/${typed ? 'value' : 'click'}`, typed ? { text: typed } : {});
}
const press = (name: string) => use(`button[normalize-space()="${name}" or @aria-label="${name}"]`);

describe.skipIf(!hasWebkit())('in WebKit', () => {
  beforeAll(async () => {
    const server = await preview({ logLevel: 'error', preview: { port: 0, strictPort: false } });
    address = server.resolvedUrls!.local[0]!;
    program = spawn('xvfb-run', ['-a', 'WebKitWebDriver', `--port=${port}`], { stdio: 'ignore', detached: true });
    await vi.waitFor(() => fetch(`${driver}/status`), { timeout: 10_000 });
    const options = { args: ['--automation', '--full-screen'] };
    const { sessionId } = await send<{ sessionId: string }>('', {
      capabilities: { alwaysMatch: { 'webkitgtk:browserOptions': options } },
    });
    session = `/${sessionId}`;
    await send('/window/rect', { x: 0, y: 0, width: 390, height: 844 });
    close = () => server.close();
  });
  afterAll(async () => {
    await fetch(`${driver}/session${session}`, { method: 'DELETE' }).catch(() => {});
    process.kill(-program.pid!);
    await close();
  });

  test('a member signs in, stays signed in, goes back within the app, and finds the day of a new event filled in', async () => {
    // Back must stay in the app, though the tab has shown another page before.
    await send('/url', { url: `${address}privacy-policy` });
    await send('/url', { url: address });
    await press('English');
    await press('Sign in with mobile');
    await use('input[@placeholder="Mobile number"]', '9876543210');
    await use('input[@placeholder="Password"]', 'member123');
    await press('Login');
    await press('Groups');
    await send('/refresh', {});
    await press('Menu');
    await press('Events');
    await press('Create Event');
    await expect.poll(() => evaluate('document.querySelector("input[type=date]")?.value')).toMatch(/^\d{4}-\d\d-\d\d$/);
    await send('/back', {});
    await press('Your Events');
  });
});
