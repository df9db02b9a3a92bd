/*
 * Takes `SplashCubit` through the steps of a start against a test back end, and checks what they
 * leave behind: the base address, the stored preferences, the labels and the states emitted. Tests
 * disturb one reply with `trouble`, or replace `fetch` to delay, break or hang requests. The order
 * of calls matters: `getApiBaseUrl` sets the deadline that the later steps share, and
 * `getAppUpdateStatus` takes up what `expectUpdateStatus` has asked for.
 */
import { beforeEach, expect, test } from 'vitest';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { Pref } from '@/core/Pref';
import { settings } from '@/core/settings';
import { startBackend } from '@/testing/backend';
import { acceptableBaseUrl, SplashCubit, type SplashState } from './SplashCubit';

const backend = startBackend();
let cubit: SplashCubit;
let states: SplashState[];
beforeEach(async () => {
  // A stored address would make `expectUpdateStatus` send a request ahead, and would stand in for
  // a lost reply. Tests that want one set it themselves.
  await Pref.setString(Pref.lastBaseUrl, '');
  cubit = new SplashCubit();
  states = [];
  cubit.listen((state) => states.push(state));
});

// A missing "/" is added at the end. Plain http passes for `localhost` but not for `club.in`, and
// `/api/` alone is no full URL, so parsing it throws, which gives null.
test.each([
  ['https://club.in/api/', 'https://club.in/api/'],
  ['https://club.in/api', 'https://club.in/api/'],
  ['http://localhost:4173/api/', 'http://localhost:4173/api/'],
  ['http://club.in/api/', null],
  ['/api/', null],
  ['', null],
])('a base address of "%s" leads to %s', (answer, address) => {
  expect(acceptableBaseUrl(answer)).toBe(address);
});

const LAST = 'http://127.0.0.1/last/';

// The status of 500 counts as a lost reply, so the stored address is used. The other three rows
// end in null, which empties the preference and leads to the built-in address: a refusal, a reply
// that didn't succeed, and an http address that isn't local.
test.each([
  ['no answer', { status: 500 }, LAST],
  ['a refusal', { status: 404 }, settings.liveApiUrl],
  ['an answer without an address', { body: { status: 0, message: '' } }, settings.liveApiUrl],
  ['an address that is none', { body: { status: 1, data: { base_url: 'http://elsewhere/' } } }, settings.liveApiUrl],
])('%s leads to the address of the last start or to the built-in one', async (_, trouble, address) => {
  await Pref.setString(Pref.lastBaseUrl, LAST);
  backend().trouble('getApiBaseUrl', trouble);
  await cubit.getApiBaseUrl('1');
  expect(globals.base_url).toBe(address);
  // Without a connection, the app doesn't go back to an address that was withdrawn, either.
  expect(await Pref.getString(Pref.lastBaseUrl)).toBe(address === LAST ? LAST : '');
});

test('labels get their version once they are stored; a failed refresh keeps those at hand', async () => {
  await cubit.getLanguageLabels('5');
  expect(label('app_str_home_tab_search')).toBe('खोजें');
  backend().trouble('getLanguageLabels', { status: 500 });
  await cubit.getLanguageLabels('6');
  expect(states.map(({ name }) => name)).toContain('ErrorState');
  // The version is written along with the texts. The failed refresh never gets as far as storing,
  // so version 5 stays and a later start can see that its texts are out of date.
  expect(await Pref.getString(Pref.languageLabelsVersion)).toBe('5');
  expect(label('app_str_home_tab_search')).toBe('खोजें');
});

// `getLanguageLabels` takes the promise kept by `expectLanguageLabels` and clears the field. The
// first call therefore sends nothing new, while the second finds nothing waiting and asks again.
test('labels that were asked for ahead are taken up once', async () => {
  const asked = () => backend().received.filter(({ operation }) => operation.includes('getLanguageLabels')).length;
  cubit.expectLanguageLabels();
  await cubit.getLanguageLabels('5');
  expect(asked()).toBe(1);
  await cubit.getLanguageLabels('6');
  expect(asked()).toBe(2);
});

test('labels that take longer than the start are in force once they are there, and another start waits for the same', async () => {
  const { fetch } = backend();
  let arrive = () => {};
  // The function given to a promise runs at once, so `arrive` is the real `resolve` before a
  // request can wait for it.
  const arrived = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  let asked = 0;
  backend().fetch = async (request) => {
    asked++;
    await arrived;
    return fetch(request);
  };
  await Pref.setString(Pref.currentAppLanguage, 'gu');
  globals.languageLabelsString = '';
  // The reply is held back, so this start gives up after 50 milliseconds. Its request goes on, and
  // still puts the texts in force later.
  await new SplashCubit(50).getLanguageLabels('7');
  expect(label('app_str_home_tab_search')).toBe('');
  // The request under way is shared by all cubits of the module. This second one joins it, which
  // is why `asked` stays at 1.
  const next = new SplashCubit(5000).getLanguageLabels('7');
  arrive();
  await next;
  expect(asked).toBe(1);
  expect(label('app_str_home_tab_search')).toBe('શોધો');
  await Pref.setString(Pref.currentAppLanguage, '');
});

test('the version is checked along with the address that answered last, and again only where that has changed', async () => {
  const checked = () => backend().received.filter(({ operation }) => operation === 'getAppUpdateStatus').length;
  const start = async () => {
    await Promise.all([cubit.getApiBaseUrl('1'), cubit.expectUpdateStatus('1')]);
    await cubit.getAppUpdateStatus('1');
    return checked();
  };
  backend().trouble('getAppUpdateStatus', { status: 500 });
  // The first start does ask, but the failed request isn't among those received, so the count is
  // 0. As no address has answered yet, the second start asks nothing ahead and counts 1.
  expect(await start()).toBe(0);
  expect(await Pref.getString(Pref.lastBaseUrl)).toBe('');
  expect(await start()).toBe(1);
  expect(await start()).toBe(2);
  const data = { base_url: 'http://127.0.0.1/api/' };
  backend().trouble('getApiBaseUrl', { body: { status: 1, message: '', data } });
  // The early check goes to the old address and can't be used for the new one, so a second check
  // follows: 2 + 2 = 4.
  expect(await start()).toBe(4);
  expect(await Pref.getString(Pref.lastBaseUrl)).toBe(data.base_url);
  expect(states.filter(({ name }) => name === 'AppUpdateState')).toHaveLength(3);
});

test('a refused or failed update check can be tried again, with its reason unless there is no connection', async () => {
  backend().trouble('getAppUpdateStatus', { body: { status: 0, message: 'Not today' } });
  await cubit.getAppUpdateStatus('1');
  // A `fetch` that rejects with a `TypeError` counts as being offline, which gives the null reason
  // below.
  backend().fetch = () => Promise.reject(new TypeError('unreachable'));
  await cubit.getAppUpdateStatus('1');
  expect(states.filter(({ name }) => name === 'StalledState')).toMatchObject([
    { reason: 'Not today' },
    { reason: null },
  ]);
});

// With 300 milliseconds, the address may take a third, 100. The status then gets two thirds of the
// remaining 200, about 133. Both hanging end after some 233, and labels that hang are waited for
// until the deadline at 300.
test('however much of the back end hangs, the start says so or goes on in its time', async () => {
  const timeout = 300;
  const { fetch } = backend();
  const hang = (...paths: string[]) => {
    backend().fetch = (request) =>
      paths.some((path) => request.url.endsWith(path)) ? new Promise(() => {}) : fetch(request);
  };
  const outcome = async () => {
    states.length = 0;
    const hanging = new SplashCubit(timeout);
    hanging.listen((state) => states.push(state));
    const start = Date.now();
    await hanging.getApiBaseUrl('1');
    await hanging.getAppUpdateStatus('1');
    // A stalled start doesn't go on to the labels, just as in `beginStart`.
    if (!states.some(({ name }) => name === 'StalledState')) await hanging.getLanguageLabels('1');
    expect(Date.now() - start).toBeLessThan(timeout + 100);
    return states.map(({ name }) => name).filter((name) => name !== 'LoadingState');
  };
  hang('getApiBaseUrl', 'getAppUpdateStatus');
  expect(await outcome()).toEqual(['StalledState']);
  // The hanging request for labels outlives its cubit, and is handed to whoever asks next. A test
  // placed after this one would wait for it too if it fetched labels.
  hang('getApiBaseUrl', 'getLanguageLabels');
  expect(await outcome()).toEqual(['AppUpdateState']);
});

test('a line on which every reply takes long lets the member in, at the second try if need be', async () => {
  const address = 'http://127.0.0.1/api/';
  await Pref.setString(Pref.lastBaseUrl, address);
  const { fetch } = backend();
  const outcome = async (slow: SplashCubit) => {
    // `getApiBaseUrl` has to be called first: it renews the deadline before its first wait, and
    // `expectUpdateStatus` works out its own timeout from that.
    await Promise.all([slow.getApiBaseUrl('1'), slow.expectUpdateStatus('1')]);
    await slow.getAppUpdateStatus('1');
    return slow.state.name;
  };
  const takes = (time: number) => {
    backend().fetch = (request) => new Promise((resolve) => setTimeout(resolve, time)).then(() => fetch(request));
  };
  // The address gets 100 of the 300 milliseconds and is lost, so the stored one is used. The
  // status was asked for there at the start with all 300, and arrives after 200.
  takes(200);
  expect(await outcome(new SplashCubit(300))).toBe('AppUpdateState');
  expect(globals.base_url).toBe(address);
  takes(400);
  // Replies after 400 milliseconds miss the first limit of 300. The failure raises it to 1500, of
  // which the address gets 500, enough for the second try.
  const slower = new SplashCubit(300, 1500);
  expect(await outcome(slower)).toBe('StalledState');
  expect(await outcome(slower)).toBe('AppUpdateState');
});
