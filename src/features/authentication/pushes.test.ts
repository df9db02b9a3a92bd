import { expect, test, vi } from 'vitest';
import { loginData } from '@/core/LoginData';
import { PushNotificationService } from '@/features/notifications/shared';
import { startBackend } from '@/testing/backend';
import { acceptSession, endSession, presentDevice } from './session';

const phone = vi.hoisted(() => ({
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
vi.mock('@capacitor/push-notifications', () => ({
  PushNotifications: {
    addListener: async (name: string, listener: () => void) => void phone.listeners.set(name, listener),
    async register() {
      phone.calls.push('register');
      setTimeout(() => phone.listeners.get('registration')!({ value: `address ${phone.calls.length}` }), 10);
    },
    unregister: async () => void phone.calls.push('unregister'),
    removeAllDeliveredNotifications: async () => {},
  },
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
    phone.listeners.get('pushNotificationReceived')!({ title: 'For the last member', data: {} });
    await vi.waitFor(() => expect(phone.calls).toEqual(['register', 'unregister']));
  }
});
