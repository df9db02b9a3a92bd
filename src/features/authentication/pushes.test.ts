import { expect, test, vi } from 'vitest';
import { loginData } from '@/core/LoginData';
import { PushNotificationService } from '@/features/notifications/shared';
import { startBackend } from '@/testing/backend';
import { acceptSession, endSession, presentDevice } from './session';

const phone = vi.hoisted(() => ({
  hasFirebase: true,
  calls: [] as string[],
  listeners: new Map<string, (event: object) => void>(),
  values: new Map<string, unknown>(),
}));
vi.mock('@/platform/device', () => ({ isPhone: true, isIOS: false }));
vi.mock('@/platform/preferences', () => ({ preferences: async () => phone.values }));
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
startBackend();

test('a phone gives up its address for messages at sign-out, and tells the next sign-in another one', async () => {
  PushNotificationService.setupInteractedMessage();
  await vi.waitFor(() => expect(phone.calls).toEqual(['unregister']));
  for (const id of [1, 2]) {
    phone.calls.length = 0;
    expect(await presentDevice()).toMatchObject({ device_token: 'address 1' });
    await acceptSession(loginData({ id, loginToken: `${id}.test` }));
    await endSession();
    // One that was on its way already.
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
