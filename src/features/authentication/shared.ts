import { withLoading } from '@/core/MyApp';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { endSession } from './session';

export { acceptSession, isSignedIn, keepProfile, type Origin } from './session';

/** Signs the member out from wherever and starts afresh at the login screen. */
export async function signOut(): Promise<void> {
  await withLoading(endSession());
  RouteGenerator.newNamedPageRemovingAll(RouteGenerator.LOGIN_PAGE);
}
