import { isAccountGone } from '@/api/accounts';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { endWaits, memberValue } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import type { Loose } from '@/core/record';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { startAfresh } from '@/platform/lifecycle';
import { readPreferencesAgain } from '@/platform/preferences';
import { LoginScreen } from '.';
import { goOnBelow } from './nextPages';
import { type Ending, endSession, isSignedIn, suspendSession } from './session';

export { reportEndedSessions } from './endedSessions';
export { acceptSession, isSignedIn } from './session';

/** Signs the member out from wherever and starts afresh at the login screen. A deleted account's session isn't known any more. */
export async function signOut(ending: Ending = {}): Promise<void> {
  await endSession(ending);
  MyApp.uncover();
  RouteGenerator.newNamedPageRemovingAll(RouteGenerator.LOGIN_PAGE);
}

/** Whether the member has asked for their account to be deleted. */
export const hasAskedToLeave = memberValue(false);

export async function leaveDeletedAccount(message: Loose): Promise<void> {
  await signOut({ isDeleted: true });
  MyApp.showSuccess(message || label('app_str_account_deleted', 'Your account has been deleted.'), 'toast');
}

let leaving: Promise<void> | undefined;
/** For a session that the back end has ended, however many requests were told. */
export function leaveEndedSession(): Promise<void> {
  leaving ??= leave().finally(() => {
    leaving = undefined;
  });
  return leaving;
}

async function leave(): Promise<void> {
  // The session ends with the account, though the reply to the deletion may have got lost.
  if (hasAskedToLeave.value && (await isAccountGone())) return leaveDeletedAccount('');
  await suspendSession();
  askToSignInAgain();
}

/** The sign-in lies over all that is open: the same member goes on there, with what they had typed. */
function askToSignInAgain(): void {
  MyApp.uncover();
  if (!rootStack.toCover()) rootStack.cover(<LoginScreen hasSessionEnded />);
}

/** Another tab has signed the member out or in: this one goes the same way. */
export async function followOtherTab(): Promise<void> {
  const member = await Pref.getString(Pref.userId);
  await readPreferencesAgain();
  // Signing out forgets who it was; an ended session doesn't.
  if (member === '' || (await Pref.getString(Pref.userId)) !== member) return startAfresh();
  if (await isSignedIn()) return void goOnBelow();
  endWaits();
  askToSignInAgain();
}
