import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { preview } from 'vite';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { hasWebkit } from '../scripts/chromium.mjs';
import { expectSoon, TIMEOUT } from './app';

let driver = '';
let session = '';
let address = '';
let close: (() => unknown) | undefined;
let program: ChildProcess;

/** Returns a port that nobody uses, so that several tests can run side by side. */
async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}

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

/** A script that returns the element of an XPath if a tap would reach it, otherwise null. */
const FIND = `
  const path = '(//' + arguments[0] + ')[not(ancestor-or-self::*[@inert])][last()]';
  const element = document.evaluate(path, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE).singleNodeValue;
  const { x, y, width, height } = element?.getBoundingClientRect() ?? {};
  const uppermost = element && document.elementFromPoint(x + width / 2, y + height / 2);
  if (element?.contains(uppermost)) return element;
  // The pane over a new page goes by itself, and a button that floats there would make way for scrolling.
  element?.scrollIntoView({ block: uppermost?.contains(element) ? 'nearest' : 'center' });
  return null;`;

function find(xpath: string): Promise<string> {
  const look = async () => {
    const found = await send<Record<string, string> | null>('/execute/sync', { script: FIND, args: [xpath] });
    if (!found) throw new Error(`Nobody can reach ${xpath}`);
    return Object.values(found)[0]!;
  };
  return vi.waitFor(look, { timeout: TIMEOUT });
}
async function use(xpath: string, typed?: string): Promise<void> {
  const id = await find(xpath);
  await send(`/element/${id}/${typed ? 'value' : 'click'}`, typed ? { text: typed } : {});
}
const named = (name: string) => `button[normalize-space()="${name}" or @aria-label="${name}"]`;
const press = (name: string) => use(named(name));
const fill = (hint: string, text: string) => use(`*[@placeholder="${hint}"]`, text);

/** Returns the XPath of an element with a date in its text. In `form`, a zero stands for any digit. */
const dated = (form: string) => `*[text()[contains(translate(., "123456789", "000000000"), "${form}")]]`;

/** Presses the browser's back button, and waits for the page that has the button `name`. */
async function goBack(name: string): Promise<void> {
  await send('/back', {});
  await find(named(name));
}

/**
 * A script that answers for the member, since the driver shows no questions: it chooses a picture, and refuses the
 * position.
 */
const ANSWER = `(() => {
  HTMLInputElement.prototype.click = function () {
    const chosen = new DataTransfer();
    const picture = atob(document.createElement('canvas').toDataURL().split(',')[1]);
    chosen.items.add(new File([Uint8Array.from(picture, (byte) => byte.charCodeAt(0))], 'cover.png'));
    this.files = chosen.files;
    this.dispatchEvent(new Event('change'));
  };
  Geolocation.prototype.getCurrentPosition = (_, refuse) => refuse({ code: 1 });
})()`;

/** A script that makes the feed endless, by repeating one page of posts under new ids. */
const ENDLESS = `(() => {
  const { fetch } = window;
  let id = 10_000;
  let posts;
  window.fetch = async (...request) => {
    const reply = await fetch(...request);
    if (!reply.url.endsWith('getAllPosts')) return reply;
    const { data, ...rest } = await reply.json();
    posts ??= data;
    return Response.json({ ...rest, data: posts.map((post) => ({ ...post, id: ++id })), loadMore: 1 });
  };
})()`;

/**
 * A script that scrolls down the feed until it has `count` posts. Returns by how many pixels the posts have jumped at
 * most.
 */
const GO_DOWN = `(async (count) => {
  const list = document.querySelector('main');
  let most = 0;
  while (list.querySelectorAll('article').length < count) {
    const shown = [...list.querySelectorAll('article')].find((post) => post.getBoundingClientRect().bottom > 400);
    const top = shown.getBoundingClientRect().top + list.scrollTop;
    list.scrollBy(0, 300);
    const expected = top - list.scrollTop;
    await new Promise((go) => requestAnimationFrame(() => setTimeout(go, 10)));
    most = Math.max(most, Math.abs(shown.getBoundingClientRect().top - expected));
  }
  return most;
})`;

describe.skipIf(!hasWebkit())('in WebKit', () => {
  beforeAll(async () => {
    const server = await preview({ logLevel: 'error', preview: { port: 0, strictPort: false } });
    address = server.resolvedUrls!.local[0]!;
    const port = await freePort();
    driver = `http://127.0.0.1:${port}`;
    program = spawn('xvfb-run', ['-a', 'WebKitWebDriver', `--port=${port}`], { stdio: 'ignore', detached: true });
    await vi.waitFor(() => fetch(`${driver}/status`), { timeout: TIMEOUT });
    const options = { args: ['--automation', '--full-screen'] };
    const timeouts = { script: 3 * TIMEOUT };
    const capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': options, timeouts } };
    const begin = () => send<{ sessionId: string }>('', { capabilities });
    // On a busy machine, the driver gives up waiting for its browser. Then it has to start again.
    const { sessionId } = await vi.waitFor(begin, { timeout: TIMEOUT });
    session = `/${sessionId}`;
    await send('/window/rect', { x: 0, y: 0, width: 390, height: 844 });
    close = () => server.close();
    // The back button must stay in the app, even if the tab has shown another page before.
    await send('/url', { url: `${address}privacy-policy` });
    await send('/url', { url: address });
    await press('English');
    await press('Sign in with mobile');
    await fill('Mobile number', '9876543210');
    await fill('Password', 'member123');
    await press('Login');
    await find(named('Menu'));
  });
  afterAll(async () => {
    await fetch(`${driver}/session${session}`, { method: 'DELETE' }).catch(() => {});
    process.kill(-program.pid!);
    await close?.();
  });

  test('what members write has its day, and Back turns page by page', async () => {
    await press('Groups');
    await send('/refresh', {});
    await evaluate(ANSWER);

    await use('button[contains(., "Create post")]');
    await fill('Say something', 'Kites for all');
    await press('Post');
    await find('*[text()="Kites for all"]');

    await press('Menu');
    await press('Events');
    await press('Create Event');
    await use('button[contains(., "Add cover")]');
    await press('From Gallery');
    await fill('Event Name', 'Kite day');
    await fill('Enter event description', 'Wind and string');
    await use('select', 'Meeting');
    await fill('Eg. https://example.com', 'https://example.com/kites');
    await press('Add new');
    await fill('Enter organizer Name', 'Meera Joshi');
    await fill('Enter organizer email', 'meera@example.com');
    await fill('Enter organizer mobile number', '9876543210');
    await press('Submit');
    await fill('Enter terms & conditions', 'Bring a kite');
    await press('Submit');
    await find(named('Add to calendar'));
    await find(dated('-0000'));
    await goBack('Create Event');
    await goBack('Menu');

    await press('Groups');
    await use('button[contains(., "Weavers Circle")]');
    await press('Members');
    await press('Letter: Vikram Rathod');
    await use('*[text()="Invitation"]');
    await find(dated(' 00,0000'));
    await goBack('Saved Template');
    await goBack('Letter: Vikram Rathod');
    await goBack('Group menu');
    await goBack('Create Group');
  });

  test('a field for longer texts grows with what is typed there', async () => {
    await send('/url', { url: address });
    await press('Menu');
    await press('Inbox');
    await use('button[contains(., "Imran Shaikh")]');
    await fill('Enter Message', 'Do you');
    const height = () => evaluate<number>('document.querySelector("textarea").clientHeight');
    const before = await height();
    await fill('Enter Message', ' have ripe mangoes, and okra for a dinner of twelve people?');
    await expectSoon(height).toBeGreaterThan(before);
  });

  test('a picture leaves the words around it as they are', async () => {
    await send('/url', { url: address });
    await evaluate(ANSWER);
    await press('Menu');
    await press('News');
    await press('Write News');
    const text = '*[@contenteditable="true"]';
    await use(text, 'Big words');
    await press('Style');
    await press('Heading 1');
    const left = '\uE012';
    await use(text, left.repeat(5));
    await press('Picture');
    await press('From Gallery');
    await find(`${text}//img`);
    const html = await evaluate<string>('document.querySelector("[contenteditable=true]").innerHTML');
    expect(html).toMatch(/^<h1>Big <img src="[^"]+" alt="">words<\/h1>$/);
  });

  test('the post in view stays there as more of them come', async () => {
    await send('/url', { url: address });
    const posts = '[...document.querySelectorAll("article")]';
    const top = (post: number) => evaluate<number>(`${posts}[${post}].getBoundingClientRect().top`);
    const count = await vi.waitUntil(() => evaluate<number>(`${posts}.length`), TIMEOUT);
    await evaluate(`${posts}.at(-1).scrollIntoView()`);
    const before = await top(count - 1);
    await vi.waitUntil(async () => (await evaluate<number>(`${posts}.length`)) > count, TIMEOUT);
    expect(await top(count - 1)).toBeCloseTo(before, 0);
  });

  test('a long feed moves by no more and no less than it is scrolled', async () => {
    await evaluate(ENDLESS);
    const most = await send<number>('/execute/async', { script: `${GO_DOWN}(160).then(arguments[0])`, args: [] });
    expect(most).toBeLessThan(3);
  });
});
