import { afterEach, beforeEach, expect } from 'vitest';
import { globals, setFlavour } from '@/core/globals';
import { type Backend, createBackend } from '../../backend';

const origin = typeof location === 'undefined' ? 'http://localhost' : location.origin;

/** The flavour that tests run as. Without a set of labels the app speaks English, and so does the back end. */
export function setTestFlavour(): void {
  globals.currentLangCode = 'en';
  setFlavour({
    base_url: `${origin}/api/`,
    assetpath_image: 'assets/pexon/image/',
    application_id: '2',
    accentColor: 0xffbf8c39,
    accentColor1: 0xff1b1406,
    term_condition_url: '',
    web_url: `${origin}/`,
    share_url: `${origin}/s/`,
    app_name: 'Varnaks Club',
  });
}

/**
 * With `VITE_SLOW=300 npx vitest …`, requests take that many milliseconds each way: whatever a test doesn't wait for is
 * missing every time then, and not just by chance on a busy machine.
 */
const DELAY = Number(import.meta.env?.VITE_SLOW ?? 0);
const { setTimeout: later } = globalThis;
const onTheWay = () => DELAY > 0 && new Promise((resolve) => later(resolve, DELAY));

let latest: Backend;

/** What the app has sent to this path by now. */
export const sent = (path: string) => latest.received.filter((request) => request.path === path);

/** The values of all that it has asked of this operation. */
export const asked = (operation: string) =>
  latest.received.filter((request) => request.operation === operation).map(({ values }) => values);

/**
 * Gives every test of a file a back end of its own, which all requests reach, and somebody who may ask it:
 * `const backend = startBackend(); … backend().received`. A request that breaks the protocol fails the test.
 */
export function startBackend(): () => Backend {
  let backend: Backend;
  const realFetch = globalThis.fetch;
  beforeEach(async () => {
    setTestFlavour();
    await holdToken('1.test');
    backend = createBackend();
    latest = backend;
    // What is still on the way when its test ends doesn't reach the next one's.
    const own = backend;
    globalThis.fetch = async (input, init) => {
      const request = new Request(input, init);
      // Typefaces come with the app itself.
      if (request.url.includes('.woff2')) return realFetch(request);
      await onTheWay();
      const response = await own.fetch(request);
      await onTheWay();
      return response;
    };
  });
  afterEach(() => {
    globalThis.fetch = realFetch;
    expect(backend.mistakes).toEqual([]);
  });
  return () => backend;
}

/** Makes a member of the sample data the one who uses the app. */
export async function signInAs(id: number): Promise<void> {
  globals.userID = String(id);
  await holdToken(`${id}.test`);
}

async function holdToken(token: string): Promise<void> {
  // Loaded here, since tests couldn't replace the device below it once the set-up had it.
  const { Pref } = await import('@/core/Pref');
  await Pref.setString(Pref.loginToken, token);
}
