import { forgetPayments } from '@/core/begunPayments';
import { Failure } from '@/core/failures';
import { globals } from '@/core/globals';
import { LocalDatabase } from '@/core/LocalDatabase';
import { type LoginData, loginData } from '@/core/LoginData';
import { keepRecord } from '@/core/member';
import { endWaits, forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { parse, textOf } from '@/core/record';
import { rootStack } from '@/navigation/PageStack';
import { forgetWebPages } from '@/platform/inAppBrowser';
import { removePhoneFiles } from '@/platform/phoneFiles';
import { registerForPushes, unregisterFromPushes } from '@/platform/push';
import { withTimeout } from '@/platform/withTimeout';
import { closeEndedSessions, leaveDeviceToNext, noteEndedSession, reportEndedSessions } from './endedSessions';
import { providers } from './social/providers';

/** Milliseconds that a sign-in waits at most until the device has stored its session. */
const LONGEST_STORING = 2000;

/** Removes files from the phone, and what web pages have stored: both lie outside of the app's own storage. */
function clearPhone(): void {
  for (const clear of [removePhoneFiles, forgetWebPages]) clear().catch(() => {});
}

/** Removes the data of the last member from this device if another one signs in. */
async function forgetLastMember(id: string): Promise<void> {
  const last = parse(await Pref.getString(Pref.userData), loginData);
  // If the record of the last member is lost, the data may be anybody's. A new device has none.
  if (last ? textOf(last.id) === id : (await Pref.getString(Pref.isLoggedIn)) === '') return;
  // Pages are closed first: as they close, they may store what was typed.
  rootStack.dropCovered();
  await new Promise((resolve) => setTimeout(resolve));
  forgetMember();
  await Pref.forget({ isOther: true });
  await new LocalDatabase().forgetMember().catch(() => {});
  clearPhone();
}

/** Returns what a sign-in tells about the device, and registers it for push messages if it isn't. */
export async function presentDevice() {
  await closeEndedSessions();
  if (globals.device_token === '') await registerForPushes().catch(() => {});
  const { device_type, device_token, device_id } = globals;
  return { device_type, device_token, device_id };
}

/**
 * Stores the session of a sign-in that the back end has accepted. `loginFrom` names the provider, if there was one.
 * Throws if the reply has no login token; nothing is stored then.
 */
export async function acceptSession(user: LoginData | null, loginFrom?: string): Promise<void> {
  const token = textOf(user?.loginToken);
  if (!user || token === '') throw new Failure();
  await leaveDeviceToNext();
  await forgetLastMember(textOf(user.id));
  await keepRecord(user);
  const values: [string, string][] = [
    [Pref.loginToken, token],
    [Pref.businessName, String(user.business_name)],
    [Pref.businessId, String(user.business_id)],
    [Pref.userId, String(user.id)],
    [Pref.phone, textOf(user.phone)],
    [Pref.pincode, textOf(user.pincode)],
    [Pref.membershipTypeIcon, String(user.membership_type_icon)],
    [Pref.businessApproved, String(user.business_approved)],
    [Pref.isCommunityPerson, String(user.isVarnak)],
    [Pref.isUserVerified, textOf(user.is_user_verified)],
    [Pref.user_approval_required, textOf(user.user_approval_required)],
  ];
  if (loginFrom !== undefined) values.push([Pref.loginFrom, loginFrom]);
  for (const [key, value] of values) await Pref.setString(key, value);
  // This flag is stored last: other tabs start afresh when it changes, and read the rest then.
  await Pref.setBool(Pref.isLoggedIn, true);
  // Members who close the app right now stay signed in, too. If the device can't store anything, they don't wait long.
  await withTimeout(LONGEST_STORING, Pref.saved());
}

export async function isSignedIn(): Promise<boolean> {
  return (await Pref.getBool(Pref.isLoggedIn, false)) && (await Pref.getString(Pref.loginToken)) !== '';
}

/** Does what every end of a session needs: removes the token, signs out of Google, and stops push messages. */
async function endLogin(): Promise<void> {
  if ((await Pref.getString(Pref.loginFrom)) === 'google') void providers.google?.signOut().catch(() => {});
  const user = parse(await Pref.getString(Pref.userData), loginData);
  if (user) await keepRecord({ ...user, loginToken: null });
  await Pref.setString(Pref.loginToken, '');
  unregisterFromPushes().catch(() => {});
}

/**
 * Called when the back end has ended the session. Removes the token, but not the member's data, so that they can sign in
 * again and go on. If another member signs in, the data is removed, too.
 */
export async function suspendSession(): Promise<void> {
  endWaits();
  await endLogin();
  await Pref.setBool(Pref.isLoggedIn, false);
}

let isEnding = false;

export interface Ending {
  /** The account is gone, and its session with it: nothing of the member stays on this phone. */
  isDeleted?: boolean;
}

/**
 * Ends the session on this device at once, even if the back end can't be told yet. Language, labels and device values
 * stay.
 */
export async function endSession({ isDeleted = false }: Ending = {}): Promise<void> {
  if (isEnding) return;
  isEnding = true;
  try {
    if (!isDeleted) await noteEndedSession();
    await endLogin();
    await Pref.forget();
    await Pref.setBool(Pref.isLoggedIn, false);
    forgetMember();
    void new LocalDatabase().deleteCache();
    clearPhone();
    if (isDeleted) {
      const user = parse(await Pref.getString(Pref.userData), loginData);
      await forgetLastMember('');
      await forgetPayments(textOf(user?.id));
      await Pref.setString(Pref.userData, '');
    }
    void reportEndedSessions();
  } finally {
    isEnding = false;
  }
}
