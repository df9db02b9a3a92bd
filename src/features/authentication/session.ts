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

/** How long a sign-in waits until the device has stored its session, in milliseconds. */
const LONGEST_STORING = 2000;

/** What lies outside of the app's own stores. */
function clearPhone(): void {
  for (const clear of [removePhoneFiles, forgetWebPages]) clear().catch(() => {});
}

/** What the last member left on this phone is emptied when another one signs in. */
async function forgetLastMember(id: string): Promise<void> {
  const last = parse(await Pref.getString(Pref.userData), loginData);
  // A record that is lost may have been anybody's; a new device has had none.
  if (last ? textOf(last.id) === id : (await Pref.getString(Pref.isLoggedIn)) === '') return;
  // What is still open goes first: as it closes, it may keep what was typed.
  rootStack.dropCovered();
  await new Promise((resolve) => setTimeout(resolve));
  forgetMember();
  await Pref.forget({ isOther: true });
  await new LocalDatabase().forgetMember().catch(() => {});
  clearPhone();
}

/** What a sign-in tells about the device, which gets messages again from then on. */
export async function presentDevice() {
  await closeEndedSessions();
  if (globals.device_token === '') await registerForPushes().catch(() => {});
  const { device_type, device_token, device_id } = globals;
  return { device_type, device_token, device_id };
}

/**
 * Stores the session that an accepted sign-in brought, for every way of signing in; `loginFrom` names a provider's. It
 * fails without a login token, and then nothing is stored.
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
  // The flag comes last and writes keep their order: other tabs start afresh at it, and find the rest in place.
  await Pref.setBool(Pref.isLoggedIn, true);
  // Whoever closes the app at once stays signed in, too. A device that stores nothing holds nobody up.
  await withTimeout(LONGEST_STORING, Pref.saved());
}

export async function isSignedIn(): Promise<boolean> {
  return (await Pref.getBool(Pref.isLoggedIn, false)) && (await Pref.getString(Pref.loginToken)) !== '';
}

/** What ends with every session; the token goes at once. */
async function endLogin(): Promise<void> {
  if ((await Pref.getString(Pref.loginFrom)) === 'google') void providers.google?.signOut().catch(() => {});
  const user = parse(await Pref.getString(Pref.userData), loginData);
  if (user) await keepRecord({ ...user, loginToken: null });
  await Pref.setString(Pref.loginToken, '');
  unregisterFromPushes().catch(() => {});
}

/**
 * For a session that the back end has ended. The same member goes on where they were once they have signed in again, so
 * all but the token stays until somebody else does.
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

/** Ends the session here, at once and whatever the back end says to it. Language, labels and device values stay. */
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
