import { globals } from './globals';
import { type LoginData, loginData } from './LoginData';
import { memberValue } from './memberValue';
import { Pref } from './Pref';
import { Refresh } from './Refresh';
import { type Loose, parse, textOf } from './record';

/** Who is signed in, as every room shows them. The picture is an address; the app's logo stands in for none. */
export const username = memberValue('');
export const profileImage = memberValue('');

/** Takes over what the member's record says of them. */
export function showMember({ id, name, profile_pic_original }: Partial<LoginData>): void {
  username.set(textOf(name) || 'no username');
  profileImage.set(textOf(profile_pic_original));
  globals.userID = textOf(id);
  globals.userName = textOf(name) || undefined;
}

/** Codes and other providers' tokens have no use on the device, so they aren't kept there. */
const NOT_KEPT = ['reset_password_otp', 'facebook_token', 'google_token', 'apple_token'];

export function keepRecord(member: Partial<LoginData>): Promise<void> {
  const kept = Object.entries(member).map(([key, value]) => [key, NOT_KEPT.includes(key) ? null : value]);
  return Pref.setString(Pref.userData, JSON.stringify(Object.fromEntries(kept)));
}

type Profile = LoginData & { is_verified_phone: Loose };
/** What of the profile is kept under a name of its own, too. */
const APART = ['phone', 'pincode', 'is_verified_phone'] as const;

/** Raised when the record that the device keeps may have changed. */
export const recordRefresh = new Refresh();
let newest = 0;

/**
 * Takes over the member's profile, or what has changed of it: every reply that brings it does. One that was asked for
 * before the newest is older, though it came later.
 */
export async function keepProfile(told: Partial<Profile>, asked = performance.now()): Promise<void> {
  if (asked < newest) return;
  newest = asked;
  const before = parse(await Pref.getString(Pref.userData), loginData);
  const member = { ...before, ...told };
  await keepRecord(member);
  showMember(member);
  for (const key of APART) if (key in told) await Pref.setString(Pref[key], textOf(told[key]));
  if (textOf(before?.location_id) !== textOf(member.location_id)) {
    // The map's centre was that of another village.
    for (const key of [Pref.currentLat, Pref.currentLong]) await Pref.setString(key, '');
  }
  recordRefresh.raise();
}
