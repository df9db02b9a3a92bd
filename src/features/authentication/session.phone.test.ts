import { expect, test, vi } from 'vitest';
import { loginData } from '@/core/LoginData';
import { PushNotificationService } from '@/features/notifications/shared';
import { startBackend } from '@/testing/backend';
import { acceptSession, endSession, presentDevice, suspendSession } from './session';

const phone = vi.hoisted(() => ({
  hasFirebase: true,
  calls: [] as string[],
  listeners: new Map<string, (event: object) => void>(),
  values: new Map<string, unknown>(),
  /** What web pages have left behind. */
  cookies: [] as string[],
  cache: [] as string[],
}));
vi.mock('@/platform/device', () => ({ isPhone: true, isIOS: false }));
const values = Object.assign(phone.values, { saved: async () => {} });
vi.mock('@/platform/preferences', () => ({ preferences: async () => values }));
vi.mock('@capacitor/local-notifications', () => ({
  LocalNotifications: {
    createChannel: async () => {},
    addListener: async () => {},
    schedule: async () => void phone.calls.push('show'),
  },
}));
vi.mock('@capacitor/core', () => ({
  registerPlugin: () => ({
    addListener: async (name: string, listener: () => void) => void phone.listeners.set(name, listener),
    async getToken() {
      phone.calls.push('register');
      if (!phone.hasFirebase) throw new Error('Default FirebaseApp is not initialized');
      await new Promise((resolve) => setTimeout(resolve, 10));
      return { token: `address ${phone.calls.length}` };
    },
    deleteToken: async () => void phone.calls.push('unregister'),
    removeAllDeliveredNotifications: async () => {},
  }),
}));
vi.mock('@capgo/inappbrowser', () => ({
  InAppBrowser: {
    clearAllCookies: async () => void phone.cookies.splice(0),
    clearCache: async () => void phone.cache.splice(0),
  },
}));
startBackend();
const signIn = (id: number) => acceptSession(loginData({ id, loginToken: `${id}.test` }));

test('a phone gives up its address for messages at sign-out, and tells the next sign-in another one', async () => {
  PushNotificationService.setupInteractedMessage();
  await vi.waitFor(() => expect(phone.calls).toEqual(['unregister']));
  for (const id of [1, 2]) {
    phone.calls.length = 0;
    expect(await presentDevice()).toMatchObject({ device_token: 'address 1' });
    await signIn(id);
    await endSession();
    // This notification was on its way before the session ended.
    phone.listeners.get('notificationReceived')!({ notification: { title: 'For the last member', data: {} } });
    await vi.waitFor(() => expect(phone.calls).toEqual(['register', 'unregister']));
  }
});

test('a build without Firebase signs in at once, and gets no messages', async () => {
  phone.hasFirebase = false;
  const start = performance.now();
  expect(await presentDevice()).toMatchObject({ device_token: '' });
  expect(performance.now() - start).toBeLessThan(1000);
});

test('who signed in to a web page stays so for themselves, but neither after a sign-out nor for another member', async () => {
  const usePage = () => [phone.cookies, phone.cache].forEach((kept) => void kept.push('bank'));
  const isForgotten = () => expect.poll(() => [...phone.cookies, ...phone.cache]).toEqual([]);
  await signIn(1);
  usePage();
  await suspendSession();
  await signIn(1);
  // Long enough to clear the cookies, if the app did so.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(phone.cookies).toEqual(['bank']);

  await suspendSession();
  await signIn(2);
  await isForgotten();
  usePage();
  await endSession();
  await isForgotten();
});
