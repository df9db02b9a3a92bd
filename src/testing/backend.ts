import { afterEach, beforeEach, expect } from 'vitest';
import { globals, setFlavour } from '@/core/globals';
import { type Backend, createBackend } from '../../backend';

const origin = typeof location === 'undefined' ? 'http://localhost' : location.origin;

/** Sets the flavour for tests. Without texts from the back end, the app speaks English, and so does the back end. */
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
 * The milliseconds that each request and each reply takes, from `VITE_SLOW=300 npx vitest …`. What a test doesn't wait
 * for is then always missing, not just by chance on a busy machine.
 */
const DELAY = Number(import.meta.env?.VITE_SLOW ?? 0);
const { setTimeout: later } = globalThis;
const onTheWay = () => DELAY > 0 && new Promise((resolve) => later(resolve, DELAY));

let latest: Backend;

/** Returns the requests that the app has sent to this path so far. */
export const sent = (path: string) => latest.received.filter((request) => request.path === path);

/** Returns the values of all requests for this operation so far. */
export const asked = (operation: string) =>
  latest.received.filter((request) => request.operation === operation).map(({ values }) => values);

/**
 * Gives every test of a file a back end of its own, and a member who is signed in: `const backend = startBackend(); …
 * backend().received`. A request that breaks the protocol fails the test.
 */
export function startBackend(): () => Backend {
  let backend: Backend;
  const realFetch = globalThis.fetch;
  beforeEach(async () => {
    setTestFlavour();
    await holdToken('1.test');
    backend = createBackend();
    latest = backend;
    // A request that is still under way when its test ends must not reach the next test's back end.
    const own = backend;
    globalThis.fetch = async (input, init) => {
      const request = new Request(input, init);
      // Typefaces are files of the app: the back end has none.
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

/** Signs in a member of the sample data. */
export async function signInAs(id: number): Promise<void> {
  globals.userID = String(id);
  await holdToken(`${id}.test`);
}

async function holdToken(token: string): Promise<void> {
  // Imported here, not above: the set-up of all tests loads this file, and tests couldn't replace modules that it
  // loads.
  const { Pref } = await import('@/core/Pref');
  await Pref.setString(Pref.loginToken, token);
}
