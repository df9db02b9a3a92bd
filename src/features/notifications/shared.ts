import { globals } from '@/core/globals';
import { onForgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { isSignedIn } from '@/features/authentication/shared';
import {
  askForNotifications,
  listenToPushes,
  type PushMessage,
  registerForPushes,
  showNotification,
  unregisterFromPushes,
} from '@/platform/push';
import { whenUserClickOnNotification } from './notificationRouter';

export { HiddenSwitch } from './HiddenSwitch';

let isListening = false;
let dashboardIsOpen = false;
/** What was tapped before there was a dashboard to open it on, as when the tap started the app. */
let launchMessage: PushMessage | null = null;
onForgetMember(() => {
  launchMessage = null;
});

async function open(message: PushMessage): Promise<void> {
  if (!(await isSignedIn())) return;
  if (dashboardIsOpen) whenUserClickOnNotification(message);
  else launchMessage = message;
}

async function onMessage(message: PushMessage): Promise<void> {
  if (!(await isSignedIn())) return;
  if (message.title || message.body) void showNotification(message).catch(() => {});
  // A change of the member's own business shows itself, without a tap.
  if (textOf(message.data.type) === '8') await open(message);
}

async function storeToken(token: string | null): Promise<void> {
  globals.device_token = token ?? '';
  await Pref.setString(Pref.DEVICE_TOKEN, globals.device_token);
}

async function listen(): Promise<void> {
  await listenToPushes({ onToken: storeToken, onMessage, onTap: open });
  // A phone without a connection couldn't give its address up when its member signed out.
  await ((await isSignedIn()) ? registerForPushes() : unregisterFromPushes());
}

export const PushNotificationService = {
  /** For the app's start. However often it runs, each message and each tap counts once. */
  setupInteractedMessage(): void {
    if (isListening) return;
    isListening = true;
    listen().catch(() => {});
  },

  /** For the dashboard's start: opens what was tapped before and what is tapped from now on, until the end. */
  openTappedMessages(): () => void {
    dashboardIsOpen = true;
    void askForNotifications().catch(() => {});
    if (launchMessage) whenUserClickOnNotification(launchMessage);
    launchMessage = null;
    return () => {
      dashboardIsOpen = false;
    };
  },
};
