/*
 * Tests the chat pages and their list in a browser, from the typed text through the outbox to the
 * test back end and back into the log. Before each test the member is Asha and the root stack is
 * empty; the test then opens its own page. Many of them steer the order of events: a reply is held
 * or lost while the page is left or the member changes, and then the field, the log or the store
 * is checked.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { MyApp, messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { whenUserClickOnNotification } from '@/features/notifications/notificationRouter';
import { PlaceContext, useOnTop } from '@/navigation/hooks';
import { PageStack, rootStack } from '@/navigation/PageStack';
import { StackView } from '@/navigation/StackView';
import { signInAs, startBackend } from '@/testing/backend';
import { signInNext } from '@/testing/nextMember';
import { holdReply, loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { chatSeed } from '../../../backend/data/chat';
import { membersSeed } from '../../../backend/data/members';
import { ChatListingPage, ChatPage } from '.';
import { changeOutbox } from './outbox';
import { messageRefresh } from './shared';

const [ASHA, ROHAN, LAKSHMI] = [1, 2, 5];
/**
 * This and the next are ids of threads, not of members. The second thread refuses what is sent to
 * it.
 */
const IMRAN = 504;
const CLOSED = 506;

const backend = startBackend();
const button = (name: string | RegExp) => page.getByRole('button', { name });
const field = page.getByRole('textbox', { name: 'Enter Message' });
const log = page.getByRole('log');

beforeEach(async () => {
  vi.restoreAllMocks();
  MyApp.hideMessage();
  forgetMember();
  await signInAs(ASHA);
  rootStack.reset(null);
  await showStack();
});

/** Holds back all requests until the returned function is called. */
function holdRequests(): () => void {
  // The present fetch is kept, since the replacement calls it once the promise resolves. Requests
  // made after the release pass through with no wait.
  const { fetch } = globalThis;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  globalThis.fetch = (...request) => released.then(() => fetch(...request));
  return release;
}

test('refused messages are back in the field, before what was typed meanwhile, also for those who had left', async () => {
  rootStack.reset(<ChatPage threadId={CLOSED} />);
  await field.fill('Hello');
  // From here on nothing reaches the back end, so both texts stay on their way while more is
  // typed.
  const release = holdRequests();
  await button('Send').click();
  await field.fill('again');
  await button('Send').click();
  // Dashes stand where the time comes once a message is taken. The word before the colon is hidden
  // from view but part of the text.
  await expect.element(log).toHaveTextContent('Hello--:--You: again--:--');
  await field.fill('there');
  rootStack.reset(<p>Menu</p>);
  release();
  await expect.poll(() => messages.value.map(({ text }) => text)).toEqual(['This enquiry is closed.']);
  rootStack.reset(<ChatPage threadId={CLOSED} />);
  await expect.element(field).toHaveValue('Hello\nagain\nthere');
  await expect.element(log).not.toHaveTextContent('Hello');
});

test('messages sent in a row arrive in their order, and a reply from before them doesn’t take them away', async () => {
  rootStack.reset(<ChatPage threadId={502} />);
  await expect.element(field).toBeVisible();
  // Makes the reply to the next look an empty thread, which is held back until the texts have
  // arrived.
  backend().trouble('getThreadMessages', { body: { status: 1, data: {} } });
  const older = holdReply('/getThreadMessages');
  // Coming back to the app makes the page look for new messages, which sends the request held
  // above.
  document.dispatchEvent(new Event('visibilitychange'));
  const first = holdReply('/sendEnquiryMessage');
  for (const text of ['One', 'Two', 'Three']) {
    await field.fill(text);
    await button('Send').click();
  }
  // Eight digits or colons fit a time such as 12:34:56 but not the dashes of an unsent message, so
  // a match means that all three are taken.
  const inOrder = /One[\d:]{8}You: Two[\d:]{8}You: Three[\d:]{8}$/;
  await first();
  await expect.element(log).toHaveTextContent(inOrder);
  // The late reply knows none of the three messages, and they must still be there after it.
  await older();
  expect(log.element().textContent).toMatch(inOrder);
});

test('texts whose replies get lost arrive once and in their order, and the same words can be written again', async () => {
  rootStack.reset(<ChatPage threadId={502} />);
  const send = async (text: string) => {
    await field.fill(text);
    await button('Send').click();
  };
  const arrived = () => {
    const { messages } = backend().store.of(chatSeed).between(ASHA, ROHAN)!;
    // The thread begins with four messages, so what the test has sent starts at index 4.
    return messages.slice(4).map(({ text }) => text);
  };
  await send('ok');
  // The text arrives but its reply doesn't. The page must find this out by itself, with no words
  // to the member and nothing back in the field.
  loseReply('/sendEnquiryMessage');
  await send('ok');
  await expect.element(log).toHaveTextContent(/ok[\d:]{8}You: ok[\d:]{8}$/);
  await expect.element(field).toHaveValue('');
  expect(messages.value).toEqual([]);

  // Until the connection is back, nothing tells whether the message has arrived.
  let bringBack = loseReply('/sendEnquiryMessage', { goesDown: true });
  await send('ok');
  await expect.element(field).toHaveValue('ok');
  expect(messages.value.map(({ text }) => text).join()).toContain('Your message may not have arrived');
  bringBack();
  // The member adds a line to the text that came back. The ok in it has arrived already, so only
  // Two goes out as a new message.
  await send('ok\nTwo');
  await expect.element(log).toHaveTextContent(/(You: ok[\d:]{8}){3}You: Two[\d:]{8}$/);
  expect(messages.value).toEqual([]);
  expect(arrived()).toEqual(['ok', 'ok', 'ok', 'Two']);

  // A message that turns out to have arrived leaves the field. The same words, typed after that, are a new message.
  bringBack = loseReply('/sendEnquiryMessage', { goesDown: true });
  await send('ok');
  await expect.element(field).toHaveValue('ok');
  bringBack();
  await expect.element(field).toHaveValue('');
  await send('ok');
  await expect.element(log).toHaveTextContent(/Two[\d:]{8}(You: ok[\d:]{8}){2}$/);
  // Another four are skipped, the three ok and Two from above. Left are the ok with the lost reply
  // and the one typed after it.
  expect(arrived().slice(4)).toEqual(['ok', 'ok']);
});

test('a text that never got there is back in the field, and goes out with the next try', async () => {
  rootStack.reset(<ChatPage threadId={502} />);
  const { fetch } = globalThis;
  // Only sending fails, with the TypeError that fetch gives without a network. Other requests get
  // through, so the page can see that the text isn't in the thread.
  globalThis.fetch = (input, init) =>
    String(input).endsWith('/sendEnquiryMessage') ? Promise.reject(new TypeError()) : fetch(input, init);
  await field.fill('Yes');
  await button('Send').click();
  await expect.element(field).toHaveValue('Yes');
  globalThis.fetch = fetch;
  await button('Send').click();
  await expect.element(log).toHaveTextContent(/Yes[\d:]{8}$/);
  await expect.element(field).toHaveValue('');
});

const bottomOf = (element: Element) => element.getBoundingClientRect().bottom;
const messageInView = () => document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest('li') ?? null;

test('a message shows once with its time, and the answer comes by itself without moving the reader', {
  timeout: 20_000,
}, async () => {
  rootStack.reset(<ChatPage threadId={IMRAN} />);
  await expect.element(field).toBeVisible();
  const scroller = log.element();
  const distanceToEnd = () => bottomOf(scroller.querySelector('li:last-child')!) - bottomOf(scroller);
  expect(distanceToEnd()).toBeLessThan(2);

  // Sending a message leads back to the end.
  scroller.scrollTop -= 900;
  await field.fill('Two kilos, please');
  await field.click();
  await button('Send').click();
  await expect.element(page.getByText('Two kilos, please')).toBeVisible();
  await expect.element(log).not.toHaveTextContent('--:--');
  await expect.poll(distanceToEnd).toBeLessThan(2);

  scroller.scrollTop -= 500;
  const read = messageInView()!;
  const place = bottomOf(read);
  await expect.poll(() => log.element().textContent, { timeout: 12_000 }).toContain('Imran Shaikh: Thank you');
  expect(Math.abs(bottomOf(read) - place)).toBeLessThan(1);
  // Two parts mean that the text occurs once. A message drawn both as sending and as sent would
  // give three.
  expect(log.element().textContent.split('Two kilos, please')).toHaveLength(2);
});

test.each([
  ['any browser', true],
  ['Safari, which keeps no place by itself', false],
])(
  'in %s, a long discussion opens at its end, and what is read stays in its place as others come',
  async (_, keepsPlace) => {
    const { write } = backend().store.of(chatSeed);
    for (let day = 1; day <= 1200; day++) write(ROHAN, ASHA, `Day ${day}`);
    rootStack.reset(<ChatPage threadId={502} />);
    await expect.element(page.getByText('Day 1200', { exact: true })).toBeInViewport();
    const rows = () => log.element().querySelectorAll('li').length;
    expect(rows()).toBeLessThan(600);

    const scroller = log.element() as HTMLElement;
    if (!keepsPlace) {
      // Scroll anchoring is switched off for the log, and every question to CSS.supports gets a
      // no, so the page has to keep the place itself.
      scroller.style.overflowAnchor = 'none';
      vi.spyOn(CSS, 'supports').mockReturnValue(false);
    }
    /** Scrolls up, and fails if what is on view then moves by itself. */
    async function scrollUp(step: number, meanwhile = async () => {}) {
      scroller.scrollTop -= step;
      const read = messageInView();
      const place = read && bottomOf(read);
      await meanwhile();
      // Leaves 60 ms for older rows to be drawn, which is when the place could jump.
      await new Promise((resolve) => setTimeout(resolve, 60));
      if (read) expect(Math.abs(bottomOf(read) - place!)).toBeLessThan(1);
    }
    scroller.scrollTop -= 20_000;
    for (const before = rows(); rows() === before; ) await scrollUp(400);

    // A step of 0 keeps the reader where they are while 24 messages come in at the end.
    await scrollUp(0, async () => {
      for (let hour = 1; hour <= 24; hour++) write(ROHAN, ASHA, `Hour ${hour}`);
      document.dispatchEvent(new Event('visibilitychange'));
      await expect.element(log).toHaveTextContent('Hour 24');
    });

    // 1228 rows are the 4 the thread begins with, 1200 days and 24 hours, so the loop ends when
    // everything is drawn.
    while (rows() < 1228) await scrollUp(5000);
    await expect.element(page.getByText('Day 1', { exact: true })).toBeInTheDocument();
  },
);

test('nothing counts as read while another page covers the discussion', async () => {
  // Only intervals are faked. Timeouts stay real, and with them the pause below.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  rootStack.reset(<ChatPage threadId={502} />);
  await expect.element(field).toBeVisible();
  const looks = () => backend().received.filter(({ operation }) => operation === 'getThreadMessages').length;
  rootStack.open('page', <p>News</p>);
  await expect.element(page.getByText('News')).toBeVisible();
  vi.advanceTimersByTime(20_000);
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(looks()).toBe(1);
  rootStack.back();
  // Moves the clock on with each poll, since a faked interval doesn't run by itself.
  const lookAgain = () => {
    vi.advanceTimersByTime(5000);
    return looks();
  };
  await expect.poll(lookAgain).toBeGreaterThan(1);
  // Restoring mocks before the next test doesn't bring the real timers back.
  vi.useRealTimers();
});

test('the list follows what was read and written, and back ends a search before it leaves the list', async () => {
  rootStack.reset(<p>Menu</p>);
  rootStack.open('page', <ChatListingPage />);
  await expect.element(button(/^Imran.*99\+/)).toBeVisible();
  await button('Search').click();
  for (const words of ['imran', 'FRESH PRODUCE']) {
    await page.getByRole('textbox', { name: 'Search Chat' }).fill(words);
    await expect.element(button(/Rohan/)).not.toBeInTheDocument();
    await expect.element(button(/^Imran/)).toBeVisible();
  }
  await button(/^Imran/).click();
  await button('Shaikh Fresh Produce').click();
  await expect.element(page.getByRole('tab', { name: 'About', exact: true })).toBeVisible();
  rootStack.back();
  await field.fill('Two kilos, please');
  // The reply is held so that the list is on top again before the message is taken, and has to
  // renew itself then.
  const answer = holdReply('/sendEnquiryMessage');
  await button('Send').click();
  rootStack.back();
  await answer();
  await expect.element(button(/^Imran.*Two kilos, please/)).not.toHaveTextContent('99+');

  rootStack.back();
  await expect.element(button(/Rohan/)).toBeVisible();
  // Menu and the list are both there: the last back only ended the search, which had stayed open
  // under the chat.
  expect(rootStack.present).toHaveLength(2);
});

test('what hadn’t arrived when the app was closed stands in the field again, without what is there after all', async () => {
  const texts = ['Do you bring vegetables to Mill Road, too?', 'And bread?'];
  changeOutbox(IMRAN, { sending: texts.map((text) => ({ text, before: 0 })) });
  // The texts must be stored on the device before the member's values are forgotten, or nothing
  // would be left to restore.
  await expect.poll(() => Pref.getString(Pref.unsentMessages)).toContain(texts[1]);
  // As if the app had started anew.
  forgetMember();
  await signInAs(ASHA);
  rootStack.reset(<ChatPage threadId={IMRAN} />);
  // The first text is in the thread already, so it isn't offered again.
  await expect.element(field).toHaveValue(texts[1]!);
});

test('a message that was on its way when the member signed out is back in the field once they are back', async () => {
  rootStack.reset(<ChatPage threadId={502} />);
  await field.fill('On its way');
  backend().trouble('sendEnquiryMessage', { status: 500 });
  const failToSend = holdReply('/sendEnquiryMessage');
  await button('Send').click();
  await expect.poll(() => Pref.getString(Pref.unsentMessages)).toContain('On its way');
  rootStack.reset(null);
  // The member's values go while the message is still unanswered. Its failure comes only after the
  // same member is back.
  forgetMember();
  await signInAs(ASHA);
  await failToSend();
  rootStack.reset(<ChatPage threadId={502} />);
  await expect.element(field).toHaveValue('On its way');
});

test('the open list shows what a notification has just told of', async () => {
  rootStack.reset(<ChatListingPage />);
  await expect.element(button(/Rohan/)).toBeVisible();
  backend().store.of(chatSeed).write(ROHAN, ASHA, 'Is the shawl still there?');
  messageRefresh.raise();
  await expect.element(button(/Is the shawl still there/)).toBeVisible();
});

test('the next member sees no thread of the last one when their own can’t be had', async () => {
  rootStack.reset(<ChatListingPage />);
  await expect.element(button(/Lakshmi/)).toBeVisible();
  forgetMember();
  await signInAs(ROHAN);
  // The list fails once, so any thread on view could only be a copy kept from the last member. The
  // second try gets through.
  backend().trouble('getThreadListing', { status: 500 });
  rootStack.reset(<ChatListingPage />);
  await expect.element(button('Retry')).toBeVisible();
  expect(button(/Lakshmi/).elements()).toEqual([]);
  await button('Retry').click();
  await expect.element(button(/Asha/)).toBeVisible();
});

test('nothing that the last member typed, sent or asked for reaches the next one, who writes with the same partner', async () => {
  backend().store.of(chatSeed).write(LAKSHMI, ROHAN, 'Fresh bread at six');
  // For both members, 505 is the thread with Lakshmi. Anything kept by thread id alone would turn
  // up for Rohan.
  rootStack.reset(<ChatPage threadId={505} />);
  await field.fill('On its way');
  backend().trouble('sendEnquiryMessage', { status: 500 });
  const failToSend = holdReply('/sendEnquiryMessage');
  await button('Send').click();
  await field.fill('Half written');
  const list = holdReply('/getThreadListing');
  rootStack.open('page', <ChatListingPage />);
  await expect.poll(() => backend().received.at(-1)?.operation).toBe('getThreadListing');

  await signInNext(ROHAN);
  rootStack.reset(<ChatPage threadId={505} />);
  await expect.element(log).toHaveTextContent(/Fresh bread at six[\d:]{8}$/);
  // Asha's failed sending and her list come in while Rohan is signed in. Neither may change his
  // field, his log or his messages.
  await Promise.all([failToSend(), list()]);
  await expect.element(field).toHaveValue('');
  await expect.element(log).toHaveTextContent(/Fresh bread at six[\d:]{8}$/);
  expect(messages.value).toEqual([]);
  backend().trouble('getThreadListing', { status: 500 });
  rootStack.open('page', <ChatListingPage />);
  await expect.element(button('Retry')).toBeVisible();
});

/** Stands for the dashboard, whose tabs have stacks of their own. */
function Dashboard({ tab }: { tab: PageStack }) {
  // onTop is passed down from the root stack, so a page in the tab knows when something covers the
  // whole dashboard.
  return (
    <PlaceContext value={{ stack: tab, id: 0, onTop: useOnTop() }}>
      <StackView stack={tab} />
    </PlaceContext>
  );
}

test('a discussion is open once, whether in a tab or above, and the one in use stays', async () => {
  const tab = new PageStack();
  tab.reset(<ChatListingPage />);
  rootStack.reset(<Dashboard tab={tab} />);
  await button(/^Rohan/).click();
  await field.fill('Half written');
  const tapPush = () => whenUserClickOnNotification({ data: { type: 2, thread_id: '502' } });
  // A fixed wait, since nothing is meant to change and so there is nothing to poll for.
  const soon = () => new Promise((resolve) => setTimeout(resolve, 1500));
  const pages = () => [tab.present.length, rootStack.present.length];
  tapPush();
  await soon();
  // The list and the discussion in the tab, the dashboard alone on the root stack: the tap opened
  // no second page.
  expect(pages()).toEqual([2, 1]);

  rootStack.open('page', <p>News</p>);
  tapPush();
  // With News above it, the discussion leaves the tab and opens on top. The tab keeps its list,
  // and dashboard, News and discussion make three.
  await expect.poll(pages).toEqual([1, 3]);
  await expect.element(field).toHaveValue('Half written');
  tapPush();
  await soon();
  expect(pages()).toEqual([1, 3]);
  rootStack.back();
  await expect.element(page.getByText('News')).toBeVisible();
  rootStack.back();
  await expect.element(button(/^Rohan/)).toBeVisible();
});

test('who has left the club is a former member, and a message to them comes back', async () => {
  const members = backend().store.of(membersSeed);
  // Removed before the list is loaded, so the thread is with someone who is already gone.
  members.remove(members.byId(ROHAN)!);
  rootStack.reset(<ChatListingPage />);
  await button(/^Former member/).click();
  await expect.element(page.getByRole('heading', { name: 'Former member' })).toBeVisible();
  await field.fill('Are you there?');
  await button('Send').click();
  await expect.poll(() => messages.value.map(({ text }) => text)).toEqual(['This member is no longer there.']);
  await expect.element(field).toHaveValue('Are you there?');
});
