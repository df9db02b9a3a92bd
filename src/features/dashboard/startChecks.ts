import { getSettings } from '@/api/accounts';
import { ask } from '@/api/ask';
import { globals } from '@/core/globals';
import { LocData } from '@/core/LocData';
import { showMember } from '@/core/member';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { isOn, textOf } from '@/core/record';
import { isCommunityPerson, jobVisible, newsVisible, rewardVisible } from './shared';

/** Accounts from before this moment belong to members of the community. */
const COMMUNITY_UNTIL = Date.parse('2022-05-19T10:29:03.000000Z');

/**
 * The features that the club's settings switch on: the value that shows them, their preference, and their key in the
 * reply.
 */
const FEATURES = [
  [newsVisible, Pref.newsVisible, 'is_news_enable'],
  [rewardVisible, Pref.rewardVisible, 'is_reward_enable'],
  [jobVisible, Pref.jobVisible, 'is_job_enable'],
] as const;

/** Reads the member's stored record: their name, picture, id and business, and whether they belong to the community. */
export async function checkCommunity(): Promise<void> {
  const user = await Pref.getUserData();
  showMember(user);
  thisBusinessId.set(textOf(user.business_id));
  await Pref.setBool(Pref.is_profile_picture_empty, !textOf(user.profile_url).includes('original'));
  if (Date.parse(textOf(user.created_at)) < COMMUNITY_UNTIL) await Pref.setString(Pref.isCommunityPerson, '1');
  isCommunityPerson.set((await Pref.getString(Pref.isCommunityPerson)) === '1');
}

/**
 * Finds the device's position, which requests carry, and the features on offer: first the last known, then the reply's.
 */
export async function setCurrentLocation(): Promise<void> {
  // Nothing waits for the position: the member may never answer the system's question.
  new LocData().getLocationData().catch(() => {});
  for (const [visible, key] of FEATURES) {
    const stored = await Pref.getString(key);
    if (stored) visible.set(isOn(stored));
  }
  const { data } = await ask(getSettings).catch((failure: unknown) => {
    for (const [visible] of FEATURES) visible.set(visible.value ?? false);
    throw failure;
  });
  globals.isEnableUpi = isOn(data?.is_enable_upi);
  for (const [visible, key, name] of FEATURES) {
    visible.set(isOn(data?.[name]));
    await Pref.setString(key, String(visible.value));
  }
}
