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

/** The features that the club's settings switch on: who shows it, where it is kept, and its name in the reply. */
const FEATURES = [
  [newsVisible, Pref.newsVisible, 'is_news_enable'],
  [rewardVisible, Pref.rewardVisible, 'is_reward_enable'],
  [jobVisible, Pref.jobVisible, 'is_job_enable'],
] as const;

/** The member's name, picture, id and business, from the stored record. */
export async function checkCommunity(): Promise<void> {
  const user = await Pref.getUserData();
  showMember(user);
  thisBusinessId.set(textOf(user.business_id));
  await Pref.setBool(Pref.is_profile_picture_empty, !textOf(user.profile_url).includes('original'));
  if (Date.parse(textOf(user.created_at)) < COMMUNITY_UNTIL) await Pref.setString(Pref.isCommunityPerson, '1');
  isCommunityPerson.set((await Pref.getString(Pref.isCommunityPerson)) === '1');
}

/** The device's position for the requests, and the features on offer: the last known at once, then the reply's. */
export async function setCurrentLocation(): Promise<void> {
  // The settings don't wait for it: the member may never answer the system's question.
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
