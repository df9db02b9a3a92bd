import { createElement, isValidElement } from 'react';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { loginData } from '@/core/LoginData';
import { Pref } from '@/core/Pref';
import { endSession } from '@/features/authentication/session';
import { acceptSession } from '@/features/authentication/shared';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { messageRefresh } from '@/features/chat/shared';
import { ViewGroup } from '@/features/group-page';
import { NewsDetailsScreen, NewsTabs } from '@/features/news';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { whenUserClickOnNotification } from './notificationRouter';
import { PushNotificationService } from './shared';

const backend = startBackend();
const phone = new BroadcastChannel('developer');
const shown: { title: string; closed: boolean; onclick(): void }[] = [];
vi.stubGlobal('window', { focus() {} });
vi.stubGlobal(
  'Notification',
  class {
    static permission = 'granted';
    closed = false;
    onclick = () => {};
    constructor(readonly title: string) {
      shown.push(this);
    }
    close() {
      this.closed = true;
    }
  },
);
afterAll(() => phone.close());

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await acceptSession(loginData({ id: 1, loginToken: '1.test', business_id: 1 }));
  rootStack.reset(createElement('i'));
  shown.length = 0;
  return () => vi.useRealTimers();
});

const about = (type: unknown, item: object) => ({ type, data: JSON.stringify(item) });

/** Returns the screens above the first one, each as its component and props. */
const opened = () =>
  rootStack.present.slice(1).map(({ element }) => isValidElement(element) && [element.type, element.props]);

/** Lets messages and replies arrive without moving the clock. */
const settle = () => new Promise((resolve) => setImmediate(() => setImmediate(resolve)));

async function send(kind: 'push' | 'pushTap', data: object, title = ''): Promise<void> {
  phone.postMessage({ kind, title, data });
  for (let turn = 0; turn < 5; turn++) await settle();
}

test('a tap that started the app waits for the dashboard and opens its screen once', async () => {
  PushNotificationService.setupInteractedMessage();
  await send('pushTap', about(41, { news_id: 9 }));
  expect(opened()).toEqual([]);
  PushNotificationService.openTappedMessages()();
  PushNotificationService.openTappedMessages();
  await settle();
  expect(opened()).toEqual([[NewsDetailsScreen, { newsId: '9' }]]);
});

test('each message is shown once, however often the set-up ran, and a tap opens its own screen', async () => {
  PushNotificationService.setupInteractedMessage();
  PushNotificationService.openTappedMessages();
  await send('push', about(20, { site_id: 5 }), 'Group 5');
  await send('push', about(41, { news_id: 9 }), 'News 9');
  expect(shown.map(({ title }) => title)).toEqual(['Group 5', 'News 9']);
  expect(opened()).toEqual([]);

  shown[0]!.onclick();
  await settle();
  await vi.advanceTimersByTimeAsync(1000);
  expect(opened()).toEqual([[ViewGroup, { groupId: '5' }]]);
});

test('the inbox follows each kind of notification that tells of a message, and no other', async () => {
  PushNotificationService.setupInteractedMessage();
  const told: string[] = [];
  let type = '';
  const end = messageRefresh.subscribe(() => told.push(type));
  for (type of ['0', '2', '4', '13', '']) await send('push', { type });
  end();
  expect(told).toEqual(['0', '2', '13']);
});

test('what is tapped after signing out opens after the next sign-in, and nothing stays for others to tap', async () => {
  PushNotificationService.openTappedMessages();
  await send('push', { type: 8, business_id: 1 }, 'Your business was changed');
  await send('pushTap', about(20, { site_id: 5 }));
  await endSession();
  await send('pushTap', { type: 47 });
  await vi.advanceTimersByTimeAsync(5000);
  expect(opened()).toEqual([]);
  expect(shown.map(({ closed }) => closed)).toEqual([true]);

  await acceptSession(loginData({ id: 1, loginToken: '1.test', business_id: 1 }));
  PushNotificationService.openTappedMessages();
  await settle();
  await vi.advanceTimersByTimeAsync(1000);
  expect(opened()).toEqual([[NewsTabs, {}]]);
});

test.each([
  ['a type as a number', { type: 47 }, [NewsTabs, {}]],
  ['a type as text', { type: '47' }, [NewsTabs, {}]],
  [
    'an admission',
    about(16, { site_id: 5 }),
    [ViewGroup, { groupId: '5', isJoinedNotification: true, showJoinedCard: true }],
  ],
  ['a refusal', about(23, { site_id: 5 }), [ViewGroup, { groupId: '5', isJoinedNotification: true }]],
  ['no type', {}, null],
  ['an unknown type', { type: 5 }, null],
  ['a business without its id', { type: 3, user_business_id: null }, null],
  ['an item that is no JSON', { type: 22, data: 'site 5' }, null],
  ['an item without its id', about(35, { site_id: 5 }), null],
])('%s', async (_, data, screen) => {
  whenUserClickOnNotification({ data });
  await vi.advanceTimersByTimeAsync(1000);
  expect(opened()).toEqual(screen ? [screen] : []);
});

test("a changed business opens by itself only if it is the member's own, which the message doesn't say", async () => {
  PushNotificationService.openTappedMessages();
  for (const business_id of [99, 1]) {
    await send('push', { type: 8, business_id });
    await vi.advanceTimersByTimeAsync(100);
    for (let turn = 0; turn < 5; turn++) await settle();
    await vi.advanceTimersByTimeAsync(900);
  }
  expect(opened()).toEqual([[TabbedBusinessProfile, { businessId: '1', isOtherUser: true }]]);

  rootStack.reset(createElement('i'));
  backend().received.length = 0;
  whenUserClickOnNotification({ data: { type: '8', business_id: 99 } });
  await vi.advanceTimersByTimeAsync(1000);
  for (let turn = 0; turn < 5; turn++) await settle();
  expect(backend().received.map(({ operation }) => operation)).toEqual(['getProfile']);
  expect(await Pref.getString(Pref.businessName)).toBe('Patel Handlooms');
  expect(opened()[0]).toMatchObject([TabbedBusinessProfile, { businessId: '99', isOtherUser: true }]);
});
