import { doubtRefresh } from '@/api/sendChange';
import { globals } from '@/core/globals';
import { onForgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { Refresh } from '@/core/Refresh';
import { numberOf, textOf } from '@/core/record';
import { isSignedIn } from '@/features/authentication/shared';
import { messageRefresh } from '@/features/chat/shared';
import {
  askForNotifications,
  listenToPushes,
  type PushMessage,
  registerForPushes,
  showNotification,
  unregisterFromPushes,
} from '@/platform/push';
import { isAboutMessage } from './NotificationHelper';
import { whenUserClickOnNotification } from './notificationRouter';

export { HiddenSwitch } from './HiddenSwitch';

/** Raised when a notification has arrived while the app is in use. */
export const notificationsRefresh = new Refresh();

let isListening = false;
let dashboardIsOpen = false;
/** Opens a notification that was tapped before there was a dashboard, or while nobody was signed in. */
let openLater: (() => void) | null = null;
onForgetMember(() => {
  openLater = null;
});

async function open(message: PushMessage, isTapped = true): Promise<void> {
  const show = () => whenUserClickOnNotification(message, { isTapped });
  if (dashboardIsOpen && (await isSignedIn())) show();
  else if (isTapped) openLater = show;
}

async function openWhatWaits(): Promise<void> {
  if (!openLater || !(await isSignedIn())) return;
  openLater?.();
  openLater = null;
}

async function onMessage(message: PushMessage): Promise<void> {
  if (!(await isSignedIn())) return;
  if (message.title || message.body) void showNotification(message).catch(() => {});
  notificationsRefresh.raise();
  const type = textOf(message.data.type);
  if (isAboutMessage(numberOf(type, -1))) messageRefresh.raise();
  // A change of the member's own business takes effect without a tap.
  if (type === '8') await open(message, false);
}

async function storeToken(token: string | null): Promise<void> {
  globals.device_token = token ?? '';
  await Pref.setString(Pref.DEVICE_TOKEN, globals.device_token);
}

async function listen(): Promise<void> {
  await listenToPushes({ onToken: storeToken, onMessage, onTap: (message) => open(message) });
  // If a member signed out without a connection, the phone still has its address for pushes.
  await ((await isSignedIn()) ? registerForPushes() : unregisterFromPushes());
}

export const PushNotificationService = {
  /** For the app's start. Further calls do nothing, so that each message and each tap counts once. */
  setupInteractedMessage(): void {
    if (isListening) return;
    isListening = true;
    listen().catch(() => {});
  },

  /**
   * For the dashboard's start. Opens what was tapped before, and what is tapped from now on. Returns the function that
   * ends that.
   */
  openTappedMessages(): () => void {
    dashboardIsOpen = true;
    void askForNotifications().catch(() => {});
    void openWhatWaits();
    // Raised, too, when a member has signed in again and goes on where their session had ended.
    const endWaiting = doubtRefresh.subscribe(() => void openWhatWaits());
    return () => {
      dashboardIsOpen = false;
      endWaiting();
    };
  },
};
