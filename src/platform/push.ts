import { registerPlugin } from '@capacitor/core';
import type { Channel } from '@capacitor/local-notifications';
import type { FirebaseMessagingPlugin } from '@capacitor-firebase/messaging';
import { onDeveloperEvent } from './developer';
import { isIOS, isPhone } from './device';
import { withTimeout } from './withTimeout';

/** A push message as the back end sent it. Without a title and a text there is nothing to show. */
export interface PushMessage {
  title: string;
  body: string;
  data: Record<string, unknown>;
}

export interface PushListener {
  /** Gets the address under which messages reach this device, whenever it changes. Null if there is none. */
  onToken(token: string | null): void;
  /** Gets a message that comes while the app is in use: the system doesn't show it then. */
  onMessage(message: PushMessage): void;
  /** Gets the message of a notification that was tapped, even if that has started the app. */
  onTap(message: PushMessage): void;
}

/** Not imported from the package, whose part for browsers needs another package. */
const FirebaseMessaging = registerPlugin<FirebaseMessagingPlugin>('FirebaseMessaging');

const CHANNEL: Channel = {
  id: 'high_importance_channel',
  name: 'High Importance Notifications',
  importance: 5,
  vibration: true,
  lights: false,
};

const messageOf = ({ title, body, data }: { title?: unknown; body?: unknown; data?: unknown }): PushMessage => ({
  title: typeof title === 'string' ? title : '',
  body: typeof body === 'string' ? body : '',
  data: typeof data === 'object' && data !== null ? (data as PushMessage['data']) : {},
});

let listener: PushListener | undefined;

/** Has `onPushes` called for push messages and for taps on them. Call this once. */
export async function listenToPushes(onPushes: PushListener): Promise<void> {
  listener = onPushes;
  if (isPhone) return listenOnPhone(onPushes);
  const { onToken, onMessage, onTap } = onPushes;
  onDeveloperEvent('push', ({ title, body, data }) => onMessage(messageOf({ title, body, data })));
  onDeveloperEvent('pushTap', ({ title, body, data }) => onTap(messageOf({ title, body, data })));
  onToken(null);
}

async function listenOnPhone({ onToken, onMessage, onTap }: PushListener): Promise<void> {
  const { LocalNotifications } = await import('@capacitor/local-notifications');
  if (!isIOS) await LocalNotifications.createChannel(CHANNEL);
  await FirebaseMessaging.addListener('tokenReceived', ({ token }) => onToken(token || null));
  await FirebaseMessaging.addListener('notificationReceived', ({ notification }) => onMessage(messageOf(notification)));
  await FirebaseMessaging.addListener('notificationActionPerformed', ({ actionId, notification }) => {
    if (actionId === 'tap') onTap(messageOf(notification));
  });
  await LocalNotifications.addListener('localNotificationActionPerformed', ({ actionId, notification }) => {
    if (actionId === 'tap') onTap(messageOf({ ...notification, data: notification.extra }));
  });
}

/** Milliseconds to wait for this device's address, in case the service doesn't answer. */
const TIMEOUT = 3000;

/** Lets this device get push messages. Waits until `onToken` has its address, unless that takes too long. */
export async function registerForPushes(): Promise<void> {
  if (!isPhone) return;
  const registered = FirebaseMessaging.getToken().then(
    ({ token }) => listener?.onToken(token || null),
    // A build without Firebase's file gets no messages. An iPhone that isn't ready yet gets its address later.
    () => {},
  );
  await withTimeout(TIMEOUT, registered);
}

/** Gives up this device's address, so that no more messages come, and removes notifications that still show. */
export async function unregisterFromPushes(): Promise<void> {
  for (const notification of shownInBrowser.splice(0)) notification.close();
  if (!isPhone) return;
  listener?.onToken(null);
  await FirebaseMessaging.deleteToken().catch(() => {});
  await FirebaseMessaging.removeAllDeliveredNotifications();
}

/** Has the system ask whether this app may show notifications. The system asks only once. */
export async function askForNotifications(): Promise<void> {
  if (!isPhone) return;
  await FirebaseMessaging.requestPermissions();
}

/** The id of the last notification. The first one is the time, so that none from before a restart is replaced. */
let lastId = Math.trunc(Date.now() / 1000) % 2 ** 30;

/** Shows a message as a notification of the system. A tap on it hands the message to `onTap`. */
export async function showNotification(message: PushMessage): Promise<void> {
  const { title, body, data } = message;
  if (!isPhone) return showInBrowser(message);
  const { LocalNotifications } = await import('@capacitor/local-notifications');
  lastId += 1;
  const shown = { id: lastId, title, body, extra: data, channelId: CHANNEL.id, sound: 'default', foreground: true };
  // For an exact time, Android would first send the member to its alarm settings.
  await LocalNotifications.schedule({ notifications: [{ ...shown, isExactNotification: false }] });
}

const shownInBrowser: Notification[] = [];

function showInBrowser(message: PushMessage): void {
  if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return;
  const notification = new Notification(message.title, { body: message.body });
  shownInBrowser.push(notification);
  notification.onclick = () => {
    window.focus();
    notification.close();
    listener?.onTap(message);
  };
}
