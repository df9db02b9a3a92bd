import { globals } from './globals';
import { type LoginData, loginData } from './LoginData';
import { memberValue } from './memberValue';
import { Pref } from './Pref';
import { Refresh } from './Refresh';
import { type Loose, parse, textOf } from './record';

/**
 * Name and picture of the signed-in member, as every feature shows them. The picture is an address; if it is empty, the
 * app's logo takes its place.
 */
export const username = memberValue('');
export const profileImage = memberValue('');

/** Sets the name, picture and id of the signed-in member from their record. */
export function showMember({ id, name, profile_pic_original }: Partial<LoginData>): void {
  username.set(textOf(name) || 'no username');
  profileImage.set(textOf(profile_pic_original));
  globals.userID = textOf(id);
  globals.userName = textOf(name) || undefined;
}

/** Fields that aren't stored: codes and other providers' tokens have no use on the device. */
const NOT_KEPT = ['reset_password_otp', 'facebook_token', 'google_token', 'apple_token'];

export function keepRecord(member: Partial<LoginData>): Promise<void> {
  const kept = Object.entries(member).map(([key, value]) => [key, NOT_KEPT.includes(key) ? null : value]);
  return Pref.setString(Pref.userData, JSON.stringify(Object.fromEntries(kept)));
}

type Profile = LoginData & { is_verified_phone: Loose };
/** Fields of the profile that are preferences of their own, too. */
const APART = ['phone', 'pincode', 'is_verified_phone'] as const;

/** Raised when the stored record of the member may have changed. */
export const recordRefresh = new Refresh();
let newest = 0;

/**
 * Stores the member's profile, or those of its fields that a reply has. Does nothing if a reply that was asked for
 * later has come already.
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
    // The map's centre was that of the old village.
    for (const key of [Pref.currentLat, Pref.currentLong]) await Pref.setString(key, '');
  }
  recordRefresh.raise();
}
