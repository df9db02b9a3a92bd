/*
 * Checks what `openWhatComesIn` does with links, texts and files that reach the app. Both ends are
 * replaced: `listenForIncoming` only records the handlers it gets, and `deepLinkingPage` and
 * `newPostPage` record what would have opened. The tests call the handlers as the platform would
 * and then read those records. The session functions are not mocked here, since the outcome
 * depends on whether somebody is signed in.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { doubtRefresh } from '@/api/sendChange';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { GivenUp } from '@/core/GivenUp';
import { globals } from '@/core/globals';
import { loginData } from '@/core/LoginData';
import { MyApp, messages } from '@/core/MyApp';
import { acceptSession, endSession, suspendSession } from '@/features/authentication/session';
import { type Incoming, listenForIncoming } from '@/platform/incoming';
import { startBackend } from '@/testing/backend';
import { deepLinkingPage, newPostPage } from './opening';
import { openWhatComesIn } from './openWhatComesIn';

// Vitest moves these calls above the imports, so `openWhatComesIn` gets the replacements as well.
vi.mock('@/platform/incoming', () => ({ listenForIncoming: vi.fn(async () => {}) }));
vi.mock('./opening', () => ({ deepLinkingPage: vi.fn(async () => {}), newPostPage: vi.fn() }));

startBackend();
const link = vi.mocked(deepLinkingPage);
const post = vi.mocked(newPostPage);
/**
 * The handlers of the latest registration, set anew before each test.
 */
let incoming: Incoming;

beforeEach(async () => {
  await acceptSession(loginData({ id: 7, loginToken: 'secret' }));
  await openWhatComesIn();
  // The mock also remembers the registrations of earlier tests, so only the last call counts.
  incoming = vi.mocked(listenForIncoming).mock.lastCall![0];
  link.mockClear();
  post.mockClear();
});

const photo = new File(['x'], 'x.png');
/**
 * For showing that something did not happen. `vi.waitFor` can't do that, as it would succeed at
 * once.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
/**
 * A function, so that `globals.web_url` is read when a test runs and not while the tables are
 * built.
 */
const group = () => `${globals.web_url}group?groupId=9&userId=3`;

// Only the first address in a text counts, so a foreign one in front turns the whole text into a
// post. The first row also shows that the closing ")." is not taken as part of the address. Null
// in the last column stands for a post.
test.each([
  ['a link in a sentence', () => `See our group (${group()}).`, group],
  ['one of our links after a foreign one', () => `https://example.com/ ${group()}`, null],
  ['a foreign link that carries ours', () => `https://example.com/?to=${group()}`, null],
  ['no link', () => 'Good morning', null],
])('shared text with %s', async (_, text, opened) => {
  incoming.text(text(), false);
  // The sum ends the wait whichever of the two pages is opened.
  await vi.waitFor(() => expect(link.mock.calls.length + post.mock.calls.length).toBe(1));
  if (opened) expect(link.mock.lastCall?.[1]).toBe(opened());
  else expect(post.mock.lastCall?.slice(1)).toEqual([false, 'text', text(), []]);
});

test('a text that has started the app is told above the page that it opens', async () => {
  // Makes the mocked page remove messages as it opens. A toast shown before that would be lost and
  // the test would fail.
  post.mockImplementationOnce(MyApp.removePageMessages);
  incoming.text('Good morning', true);
  await vi.waitFor(() => expect(messages.value).toMatchObject([{ text: 'Good morning' }]));
});

test('a shared photo that can’t be read is told above the post with the others', async () => {
  post.mockImplementationOnce(MyApp.removePageMessages);
  // False means that not all shared files could be read. The readable one still has to reach the
  // post.
  incoming.files([photo], false);
  await vi.waitFor(() => expect(messages.value).toMatchObject([{ text: 'A shared file could not be opened.' }]));
  expect(post.mock.lastCall?.[4]).toEqual([photo]);
});

test('nothing opens for two of our pages, and for no files', async () => {
  incoming.text(`${globals.web_url}update_blood`, false);
  // The same page once more, this time behind a link that the app generates.
  incoming.text(await generateDynamicLinks(`${globals.web_url}update_blood`), false);
  incoming.text(`${globals.web_url}register_business`, false);
  // With no files and none unread, neither a post nor a message is due.
  incoming.files([], true);
  await settled();
  expect(link).not.toHaveBeenCalled();
  expect(post).not.toHaveBeenCalled();
});

// Each row gives a name, the arrival, a way to read what has opened, and the full list expected in
// the end.
test.each([
  ['link', () => incoming.link(group()), () => link.mock.calls.map(([, address]) => address), () => [group()]],
  ['text', () => incoming.text('Hello', false), () => post.mock.calls.map((call) => call[3]), () => ['Hello']],
  ['photo', () => incoming.files([photo], true), () => post.mock.calls.map((call) => call[4]), () => [[photo]]],
])('a %s that comes while nobody is signed in opens once after the next sign-in', async (_, come, opened, all) => {
  await endSession();
  come();
  await settled();
  expect(opened()).toEqual([]);
  await acceptSession(loginData({ id: 7, loginToken: 'secret' }));
  await openWhatComesIn();
  // The first call takes the waiting item out before running it, so this one must find nothing and
  // open nothing twice.
  await openWhatComesIn();
  await settled();
  expect(opened()).toEqual(all());
});

test('a link whose page is still on its way when the session ends opens after the next sign-in', async () => {
  // Ends the session in the middle of the opening. Any error other than `GivenUp` would be shown
  // as a failure and the link forgotten.
  link.mockImplementationOnce(async () => {
    await suspendSession();
    throw new GivenUp();
  });
  incoming.link(group());
  await settled();
  await acceptSession(loginData({ id: 7, loginToken: 'secret' }));
  // Waiting items are also opened on this signal, so no second `openWhatComesIn` is needed here.
  doubtRefresh.raise();
  await settled();
  // The first call is the interrupted one, the second its repetition with the same address.
  expect(link.mock.calls.map(([, address]) => address)).toEqual([group(), group()]);
});
