import { API } from '@/api/API';
import { Apis } from '@/api/Apis';
import { getSettings } from '@/api/accounts';
import { breakingNewsList, getInstructions, homepage } from '@/api/home';
import { succeeded } from '@/api/operation';
import { getProfile, type UserProfileData } from '@/api/profile';
import { globals } from '@/core/globals';
import { LocData } from '@/core/LocData';
import { forThisMember } from '@/core/memberValue';
import { Pref, storedText } from '@/core/Pref';
import { isObject, isOn, parse, textOf } from '@/core/record';
import {
  breakingNewsNotifier,
  homePageFailed,
  homeScreenPageData,
  instructionDataNotifier,
  jobVisible,
  newsVisible,
  profileImage,
  rewardVisible,
  thisBusinessId,
  username,
} from './shared';

/** Accounts from before this moment belong to members of the community. */
const COMMUNITY_UNTIL = Date.parse('2022-05-19T10:29:03.000000Z');

/** The features that the club's settings switch on: who shows it, where it is kept, and its name in the reply. */
const FEATURES = [
  [newsVisible, Pref.newsVisible, 'is_news_enable'],
  [rewardVisible, Pref.rewardVisible, 'is_reward_enable'],
  [jobVisible, Pref.jobVisible, 'is_job_enable'],
] as const;

async function fetchProfile(): Promise<UserProfileData> {
  return (await forThisMember(Apis.getApiClient().send(getProfile))).data;
}

/** The profile of a member whose verification is open, after keeping what it says; null when nothing is to be asked. */
export async function checkUserVerification(): Promise<UserProfileData | null> {
  const required = await storedText(Pref.user_approval_required);
  if (required === '' || required === '0' || (await Pref.getString(Pref.isUserVerified)) === '2') return null;
  const profile = await fetchProfile();
  await Pref.setString(Pref.isUserVerified, String(profile.is_user_verified));
  await Pref.setString(Pref.is_verified_phone, String(profile.is_verified_phone));
  await Pref.setString(Pref.phone, String(profile.phone));
  await Pref.setString(Pref.pincode, String(profile.pincode));
  return ['0', '3'].includes(textOf(profile.is_user_verified)) ? profile : null;
}

/** The member's name, picture, id and business, from the stored record. */
export async function checkCommunity(): Promise<void> {
  const user = await Pref.getUserData();
  profileImage.set(textOf(user.profile_pic_original));
  username.set(textOf(user.name) || 'no username');
  globals.userName = textOf(user.name) || undefined;
  globals.userID = textOf(user.id);
  thisBusinessId.set(textOf(user.business_id));
  await Pref.setBool(Pref.is_profile_picture_empty, !textOf(user.profile_url).includes('original'));
  if (Date.parse(textOf(user.created_at)) < COMMUNITY_UNTIL) await Pref.setString(Pref.isCommunityPerson, '1');
}

/** What the home screens show: the last known news at once, then the reply's. */
export async function loadHomePage(): Promise<void> {
  homePageFailed.set(false);
  const stored = parse(await Pref.getString(Pref.breakingNewsList), breakingNewsList);
  if (stored) breakingNewsNotifier.set(stored);
  const reply = await forThisMember(API.send(homepage).catch(() => null));
  if (!reply || !succeeded(reply) || !isObject(reply.data)) {
    homePageFailed.set(true);
    return;
  }
  homeScreenPageData.set(reply);
  const news = breakingNewsList(reply.data.breakingNews);
  await Pref.setString(Pref.breakingNewsList, JSON.stringify(news));
  breakingNewsNotifier.set(news);
}

export async function loadInstructionData(): Promise<void> {
  const reply = await forThisMember(Apis.getApiClient().send(getInstructions));
  if (succeeded(reply) && reply.data) instructionDataNotifier.set(reply.data);
}

/** Follows the state of the member's business until it is approved. */
export async function refreshBusiness(): Promise<void> {
  const known = textOf((await Pref.getUserData()).business_id);
  if (known !== '' && (await Pref.getString(Pref.businessApproved)) === '1') return;
  const profile = await fetchProfile();
  await Pref.setBusiness(profile.business_id, profile.business_name);
  thisBusinessId.set(textOf(profile.business_id));
  await Pref.setString(Pref.membershipTypeIcon, String(profile.membership_type_icon));
  await Pref.setString(Pref.businessApproved, String(profile.business_approved));
  if (textOf(profile.pincode)) await Pref.setString(Pref.pincode, textOf(profile.pincode));
}

/** The device's position for the requests, and the features on offer: the last known at once, then the reply's. */
export async function setCurrentLocation(): Promise<void> {
  // The settings don't wait for it: the member may never answer the system's question.
  new LocData().getLocationData().catch(() => {});
  for (const [visible, key] of FEATURES) visible.set(isOn(await Pref.getString(key)));
  const reply = await forThisMember(Apis.getApiClient().send(getSettings));
  if (!succeeded(reply)) return;
  globals.isEnableUpi = isOn(reply.data?.is_enable_upi);
  for (const [visible, key, name] of FEATURES) {
    visible.set(isOn(reply.data?.[name]));
    await Pref.setString(key, String(visible.value));
  }
}
