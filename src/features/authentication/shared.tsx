import { RouteGenerator } from '@/navigation/RouteGenerator';
import { LoginScreen } from '.';
import { type Ending, endSession } from './session';

export { reportEndedSessions } from './endedSessions';
export { acceptSession, isSignedIn } from './session';

/** Signs the member out from wherever and starts afresh at the login screen. A deleted account's session isn't known any more. */
export async function signOut(ending: Ending = {}): Promise<void> {
  await endSession(ending);
  RouteGenerator.newNamedPageRemovingAll(RouteGenerator.LOGIN_PAGE);
}

/** For a session that the back end has ended: signs out once, however many requests were told, and says why. */
export async function leaveEndedSession(): Promise<void> {
  if (await endSession({ isKnown: false })) RouteGenerator.newPageRemovingAll(<LoginScreen hasSessionEnded />);
}
