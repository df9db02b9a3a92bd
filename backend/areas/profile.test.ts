/*
 * Checks profiles, blocking, privacy switches and the deletion of accounts by sending the app's
 * requests to a test backend. Member 1 signs in before each test, and signInAs changes who sends
 * the requests that follow. Some steps go straight to the backend's store, to read a code or to
 * change a member who isn't signed in. The steps of a test build on each other, so their order
 * matters.
 */
import { beforeEach, expect, test } from 'vitest';
import { deleteAccount, verifyUserPhone } from '@/api/accounts';
import { ask } from '@/api/ask';
import { getSite, removeGroupRequest } from '@/api/groups';
import { getAllPosts } from '@/api/posts';
import {
  blockedUserList,
  blockUnBlockUser,
  type DynamicSettings,
  getProfile,
  getUserDynamicSettings,
  getUserDynamicSettingsFromVisitor,
  getVisitorProfile,
  saveDyanmicSettings,
  saveProfile,
} from '@/api/profile';
import { whole } from '@/core/record';
import { signInAs, startBackend } from '@/testing/backend';
import { codesSeed } from '../data/codes';
import { groupsSeed } from '../data/groups';
import { membersSeed } from '../data/members';

const backend = startBackend();
beforeEach(() => signInAs(1));

const own = async () => (await ask(getProfile)).data;

test('a new number is unproven until its code comes back', async () => {
  await signInAs(7);
  const profile = { ...(await own()), phone: '9876543299' };
  const verify = (otp: string) => ask(verifyUserPhone, { phone: profile.phone, country_code: '+91', otp });
  // The new number is only in the local profile so far. The backend refuses to verify a number
  // that the member hasn't saved.
  await expect(verify('')).rejects.toThrow('save this number first');
  // Saving a changed number resets is_verified_phone, while google_id stays, as it isn't among the
  // values that a member can change.
  expect((await ask(saveProfile, profile)).data).toMatchObject({ google_id: 'kavita', is_verified_phone: '0' });
  // With an empty otp the request asks for a code, which the last step reads from the store. The
  // wrong code in between must not use it up.
  await verify('');
  await expect(verify('1')).rejects.toThrow('This code is wrong.');
  await verify(backend().store.of(codesSeed).sentTo(profile.phone));
  expect(await own()).toMatchObject({ phone: '9876543299', is_verified_phone: '1' });
});

test('one request blocks and unblocks, and all whom a member has blocked are listed', async () => {
  const blocked = async () => (await ask(blockedUserList, { page: 1 })).data.map(({ name }) => name);
  const isBlocked = async () => (await ask(getVisitorProfile, { user_id: '4' })).data.is_blocked;
  // The handler doesn't read isBlocked. It turns the present state around, so the second call
  // unblocks member 4 because the first has blocked them.
  const turn = (to: boolean) => ask(blockUnBlockUser, { blocked_user_id: '4', isBlocked: to });
  const before = await blocked();
  expect([before.length, await isBlocked()]).toEqual([2, false]);
  expect((await turn(true)).message).toBe('Imran Shaikh is blocked now.');
  // A newly blocked member comes first. Unblocking gives back the earlier list in its old order.
  expect([await blocked(), await isBlocked()]).toEqual([['Imran Shaikh', ...before], true]);
  await turn(false);
  expect([await blocked(), await isBlocked()]).toEqual([before, false]);

  const asha = backend().store.of(membersSeed).byId(1)!;
  const ashasPosts = async () =>
    (await ask(getAllPosts, { user_id: '1', limit: '10', page: '1', isMyVillage: '' })).data.length;
  await signInAs(4);
  // Without posts at this point, the 0 after the block would prove nothing.
  expect(await ashasPosts()).toBeGreaterThan(0);
  // This makes member 1 block member 4 while 4 stays signed in, so the next requests see the block
  // from the other side.
  asha.blocked.push(4);
  expect(await ashasPosts()).toBe(0);
  // A blocked visitor gets the same answer as for a member who doesn't exist, so the message
  // doesn't give the block away.
  await expect(ask(getVisitorProfile, { user_id: '1' })).rejects.toThrow('no longer there');
  asha.blocked.pop();
  await signInAs(1);

  // The 2 members from the start and these 20 make 22, so a page of 20 leaves 2 for the second
  // page and nothing to load after it. Ids 101 to 120 must belong to members, as the list drops
  // unknown ids.
  asha.blocked.push(...Array.from({ length: 20 }, (_, index) => 101 + index));
  expect(await ask(blockedUserList, { page: 2 })).toMatchObject({ data: { length: 2 }, loadMore: 0 });
});

test('everybody has privacy switches of their own', async () => {
  const application_id = '2';
  const switchesIn = (modules: DynamicSettings) =>
    whole(modules).flatMap(({ module_data }) => whole(module_data).flatMap(({ setting_data }) => whole(setting_data)));
  const on = async (user_id: string) => {
    const { data } = await ask(getUserDynamicSettingsFromVisitor, { application_id, user_id });
    return switchesIn(data)
      .filter(({ value }) => value)
      .map(({ setting_key }) => setting_key);
  };
  const { data } = await ask(getUserDynamicSettings, { application_id });
  const settings = switchesIn(data);
  expect(settings).toHaveLength(15);
  // Everything but the location is switched on, so the test notices both a switch that stays off
  // and one that stays on by mistake.
  await ask(saveDyanmicSettings, {
    setting_data: settings.map((one) => ({ ...one, value: one.setting_key !== 'location' })),
  });
  expect(await on('1')).toEqual(settings.map(({ setting_key }) => setting_key).filter((key) => key !== 'location'));
  // Members 5 and 6 keep the switches they started with, so what member 1 saves doesn't reach
  // others.
  expect([await on('5'), await on('6')]).toEqual([['email_visibility'], []]);
});

test('an account is deleted once the club has been asked to delete its groups, and leaves no member behind', async () => {
  const remove = () => ask(deleteAccount, { delete_reason: 'Others' });
  // Member 1 still has groups, which blocks the deletion. Member 4 can go at once further down.
  await expect(remove()).rejects.toThrow('delete your groups first');
  const count = async () => (await ask(getSite, { id: '6' })).data.members_count;
  const before = await count();
  await signInAs(4);
  await remove();
  // The deleted account is still the one that asks here, so the request has to fail. Member 1 must
  // sign in again before the next checks.
  await expect(own()).rejects.toThrow();
  await signInAs(1);
  // Member 4 was in group 6, and the deletion has to take them out of its count as well.
  expect(await count()).toBe(before - 1);
  await expect(ask(getVisitorProfile, { user_id: '4' })).rejects.toThrow('This member is no longer there.');

  const { groups } = backend().store.of(groupsSeed);
  // Asking for the removal of the approved groups is enough for the deletion below to succeed.
  for (const { id, creator, isApproved } of groups) {
    if (creator === 1 && isApproved) await ask(removeGroupRequest, { id: String(id), reason: 'I move away' });
  }
  await remove();
  expect(backend().store.of(membersSeed).byId(1)).toBe(null);
});
