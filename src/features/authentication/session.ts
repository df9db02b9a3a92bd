import { Apis } from '@/api/Apis';
import { logout } from '@/api/accounts';
import type { UserProfileData } from '@/api/profile';
import { globals } from '@/core/globals';
import { LocalDatabase } from '@/core/LocalDatabase';
import { type LoginData, loginData } from '@/core/LoginData';
import { withLoading } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { parse, textOf } from '@/core/record';
import { providers } from './social/providers';

/** Where the member signed in, for the flows that say so. */
export interface Origin {
  loginFrom?: string;
  phone?: string;
}

/** Codes and other providers' tokens have no use on the device, so they aren't kept there. */
const NOT_KEPT = ['reset_password_otp', 'facebook_token', 'google_token', 'apple_token'];

export function withoutSecrets(member: Partial<LoginData>): Partial<LoginData> {
  const kept = Object.entries(member).map(([key, value]) => [key, NOT_KEPT.includes(key) ? null : value]);
  return Object.fromEntries(kept);
}

function keepRecord(member: Partial<LoginData>): Promise<void> {
  return Pref.setString(Pref.userData, JSON.stringify(withoutSecrets(member)));
}

/** Takes over the member's record as a changed profile or picture brought it. */
export function keepProfile(profile: UserProfileData): Promise<void> {
  return keepRecord(profile);
}

const REPLIES_OF_MEMBER = [
  Pref.phone,
  Pref.pincode,
  Pref.is_verified_phone,
  Pref.myBusinessData,
  Pref.groupListData,
  Pref.nearByBusinessData,
  Pref.verifiedBusinessData,
  Pref.breakingNewsList,
  Pref.newsSettings,
  Pref.isAuthorRequestSent,
  Pref.isNewsAuthor,
  Pref.is_news_author,
  Pref.recentSearches2,
  Pref.recentVisited,
];

const CLEARED_AT_SIGN_OUT = [
  Pref.businessId,
  Pref.businessName,
  Pref.businessAddress,
  Pref.userId,
  Pref.loginFrom,
  Pref.myProfileData,
  Pref.myBusinessData,
  Pref.membershipTypeIcon,
  Pref.businessApproved,
  Pref.loginToken,
  Pref.currentLat,
  Pref.currentLong,
];

/** What the last member left on this phone is emptied when another one signs in. */
async function forgetLastMember(id: string): Promise<void> {
  const last = parse(await Pref.getString(Pref.userData), loginData);
  if (!last || textOf(last.id) === id) return;
  forgetMember();
  for (const key of REPLIES_OF_MEMBER) await Pref.setString(key, '');
  await new LocalDatabase().forgetMember().catch(() => {});
}

/**
 * Stores the session that an accepted sign-in brought, for every way of signing in. Without a login token
 * there is no session: nothing is stored, and the answer is false.
 */
export function acceptSession(user: LoginData | null, origin: Origin = {}): Promise<boolean> {
  // The form that led here is still open: another tap on it would sign in a second time.
  return withLoading(store(user, origin));
}

async function store(user: LoginData | null, { loginFrom, phone }: Origin): Promise<boolean> {
  const token = textOf(user?.loginToken);
  if (!user || token === '') return false;
  await forgetLastMember(textOf(user.id));
  await keepRecord(user);
  const values: [string, string][] = [
    [Pref.loginToken, token],
    [Pref.businessName, String(user.business_name)],
    [Pref.businessId, String(user.business_id)],
    [Pref.userId, String(user.id)],
    [Pref.membershipTypeIcon, String(user.membership_type_icon)],
    [Pref.businessApproved, String(user.business_approved)],
    [Pref.isCommunityPerson, String(user.isVarnak)],
    [Pref.isUserVerified, textOf(user.is_user_verified)],
    [Pref.user_approval_required, textOf(user.user_approval_required)],
  ];
  if (loginFrom !== undefined) values.push([Pref.loginFrom, loginFrom]);
  if (phone !== undefined) values.push([Pref.phone, phone]);
  for (const [key, value] of values) await Pref.setString(key, value);
  // The flag comes last and writes keep their order, so it never outlives a session that was lost.
  await Pref.setBool(Pref.isLoggedIn, true);
  return true;
}

export async function isSignedIn(): Promise<boolean> {
  return (await Pref.getBool(Pref.isLoggedIn, false)) && (await Pref.getString(Pref.loginToken)) !== '';
}

/** How long a back end that doesn't answer can hold up a sign-out. */
const PATIENCE = 3000;

/** Ends the session here, whatever the back end says to it. Language, labels and device values stay. */
export async function endSession(): Promise<void> {
  // At once, so that whoever closes the app meanwhile has left all the same.
  await Pref.setBool(Pref.isLoggedIn, false);
  if ((await Pref.getString(Pref.loginFrom)) === 'google') void providers.google?.signOut().catch(() => {});
  const { device_type, device_token, device_id } = globals;
  const told = Apis.getApiClient().send(logout, { device_type, device_token, device_id });
  const enough = new Promise((resolve) => setTimeout(resolve, PATIENCE));
  await Promise.race([told.catch(() => {}), enough]);
  const user = parse(await Pref.getString(Pref.userData), loginData);
  if (user) await keepRecord({ ...user, loginToken: null });
  for (const key of CLEARED_AT_SIGN_OUT) await Pref.setString(key, '');
  forgetMember();
  void new LocalDatabase().deleteCache();
}
