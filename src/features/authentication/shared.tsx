import { isAccountGone } from '@/api/accounts';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import type { Loose } from '@/core/record';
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

/** Whether the member has asked for their account to be deleted. */
export const hasAskedToLeave = memberValue(false);

export async function leaveDeletedAccount(message: Loose): Promise<void> {
  await signOut({ isDeleted: true });
  MyApp.showDone(message || label('app_str_account_deleted', 'Your account has been deleted.'), 'toast');
}

let leaving: Promise<void> | undefined;
/** For a session that the back end has ended: signs out once, however many requests were told, and says why. */
export function leaveEndedSession(): Promise<void> {
  leaving ??= leave().finally(() => {
    leaving = undefined;
  });
  return leaving;
}

async function leave(): Promise<void> {
  // The session ends with the account, though the reply to the deletion may have got lost.
  if (hasAskedToLeave.value && (await isAccountGone())) await leaveDeletedAccount('');
  else if (await endSession({ isKnown: false })) RouteGenerator.newPageRemovingAll(<LoginScreen hasSessionEnded />);
}
