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

/**
 * Signs the member out, whatever page is open, and shows the login screen. With `isDeleted`, the back end isn't told:
 * the session has ended with the account.
 */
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
/** Called when the back end has ended the session. Runs once, however many requests have been refused. */
export function leaveEndedSession(): Promise<void> {
  leaving ??= leave().finally(() => {
    leaving = undefined;
  });
  return leaving;
}

async function leave(): Promise<void> {
  // Deleting the account ends the session, too. If the reply to the deletion got lost, the app learns of it here.
  if (hasAskedToLeave.value && (await isAccountGone())) return leaveDeletedAccount('');
  await suspendSession();
  askToSignInAgain();
}

/** Shows the sign-in over all open pages. The same member goes on there afterwards, with what they had typed. */
function askToSignInAgain(): void {
  MyApp.uncover();
  if (!rootStack.toCover()) rootStack.cover(<LoginScreen hasSessionEnded />);
}

/** Called when another tab has signed the member out or in: does the same in this tab. */
export async function followOtherTab(): Promise<void> {
  const member = await Pref.getString(Pref.userId);
  await readPreferencesAgain();
  // Signing out removes the member's id. It stays if the back end has ended the session.
  if (member === '' || (await Pref.getString(Pref.userId)) !== member) return startAfresh();
  if (await isSignedIn()) return void goOnBelow();
  endWaits();
  askToSignInAgain();
}
