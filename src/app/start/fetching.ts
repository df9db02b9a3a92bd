import { AssetPath } from '@/core/AssetPath';
import { LocalDatabase } from '@/core/LocalDatabase';
import { Pref } from '@/core/Pref';
import { ChooseLanguageScreen, LoginScreen } from '@/features/authentication';
import { reportEndedSessions } from '@/features/authentication/shared';
import { DashboardScreen } from '@/features/dashboard';

// A slow phone's first visit waits for every byte before its first screen, so that gets only what it shows.

const fetchOtherScripts = () => import('./otherScripts').catch(() => {});

/** Fetches what the first screen needs, while the back end is asked. */
export async function fetchFirstScreen(): Promise<unknown> {
  // Named in the page itself, the typeface would come before the script, which needs it for nothing.
  document.fonts.load('1em "Urbanist Variable"').catch(() => {});
  // The credentials, which take longer to read, are seldom missing then.
  if (await Pref.getBool(Pref.isLoggedIn, false)) {
    void fetchOtherScripts();
    return DashboardScreen.preload();
  }
  new Image().src = AssetPath.login_logo;
  if (await Pref.getBool(Pref.firstTimeOpen, true)) return ChooseLanguageScreen.preload();
  void fetchOtherScripts();
  return LoginScreen.preload();
}

/** A phone keeps its messages until somebody listens. */
async function listenToPushes(): Promise<void> {
  const { PushNotificationService } = await import('@/features/notifications/shared');
  PushNotificationService.setupInteractedMessage();
}

/** Fetches and starts the rest once the first screen is seen. */
export function startTheRest(): void {
  setTimeout(fetchOtherScripts, 100);
  setTimeout(() => {
    LoginScreen.preload().catch(() => {});
    listenToPushes().catch(() => {});
    void reportEndedSessions();
    void new LocalDatabase().load();
  }, 500);
}
