import { AssetPath } from '@/core/AssetPath';
import { LocalDatabase } from '@/core/LocalDatabase';
import { Pref } from '@/core/Pref';
import { ChooseLanguageScreen, LoginScreen } from '@/features/authentication';
import { reportEndedSessions } from '@/features/authentication/shared';
import { DashboardScreen } from '@/features/dashboard';

// On a slow phone's first visit, the first screen waits for every byte. So only what it shows is loaded before it.

const fetchOtherScripts = () => import('./otherScripts').catch(() => {});

/** Loads what the first screen needs, while the back end is asked. */
export async function fetchFirstScreen(): Promise<unknown> {
  // If the page itself named the typeface, it would load before the script, which doesn't need it.
  document.fonts.load('1em "Urbanist Variable"').catch(() => {});
  // `isLoggedIn` is enough here: the credentials take longer to read, and are seldom missing then.
  if (await Pref.getBool(Pref.isLoggedIn, false)) {
    void fetchOtherScripts();
    return DashboardScreen.preload();
  }
  new Image().src = AssetPath.login_logo;
  if (await Pref.getBool(Pref.firstTimeOpen, true)) return ChooseLanguageScreen.preload();
  void fetchOtherScripts();
  return LoginScreen.preload();
}

/** Connects the app to push messages. Phones store those that come before. */
async function listenToPushes(): Promise<void> {
  const { PushNotificationService } = await import('@/features/notifications/shared');
  PushNotificationService.setupInteractedMessage();
}

/** Loads and starts everything else, once the first screen shows. */
export function startTheRest(): void {
  setTimeout(fetchOtherScripts, 100);
  setTimeout(() => {
    LoginScreen.preload().catch(() => {});
    listenToPushes().catch(() => {});
    void reportEndedSessions();
    void new LocalDatabase().load();
  }, 500);
}
