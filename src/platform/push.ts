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
  /** The address that this device gets its messages under; null where there is none. It can change later. */
  onToken(token: string | null): void;
  /** A message came while the app is in use, when the system shows nothing of it. */
  onMessage(message: PushMessage): void;
  /** A notification was tapped: the system's or one of the app's, also the one that started the app. */
  onTap(message: PushMessage): void;
}

/** Not as the package gives it, whose part for browsers wants one more package. */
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

/** Connects the app to its messages; to be called once in a process. They come while the device is registered. */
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

/** How long a service that doesn't answer can hold up whoever waits for the address. */
const PATIENCE = 3000;

/** Has this device get messages again. `onToken` knows the address for them when this settles, if there is one. */
export async function registerForPushes(): Promise<void> {
  if (!isPhone) return;
  const registered = FirebaseMessaging.getToken().then(
    ({ token }) => listener?.onToken(token || null),
    // A build without Firebase's file gets no messages. An iPhone that isn't ready yet tells its address later.
    () => {},
  );
  await withTimeout(PATIENCE, registered);
}

/** Gives the device's address up, so that no message reaches it, and takes back what the system still shows of them. */
export async function unregisterFromPushes(): Promise<void> {
  for (const notification of shownInBrowser.splice(0)) notification.close();
  if (!isPhone) return;
  listener?.onToken(null);
  await FirebaseMessaging.deleteToken().catch(() => {});
  await FirebaseMessaging.removeAllDeliveredNotifications();
}

/** Lets the system ask the member once whether this app may show notifications. */
export async function askForNotifications(): Promise<void> {
  if (!isPhone) return;
  await FirebaseMessaging.requestPermissions();
}

/** Begins with the time, so that a notification from before a restart isn't replaced. */
let lastId = Math.trunc(Date.now() / 1000) % 2 ** 30;

/** Shows a message as a notification of the system, which carries it until it is tapped. */
export async function showNotification(message: PushMessage): Promise<void> {
  const { title, body, data } = message;
  if (!isPhone) return showInBrowser(message);
  const { LocalNotifications } = await import('@capacitor/local-notifications');
  lastId += 1;
  const shown = { id: lastId, title, body, extra: data, channelId: CHANNEL.id, sound: 'default', foreground: true };
  // An exact time would make Android send the member to its alarm settings first.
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
