import { afterEach, expect, test, vi } from 'vitest';
import { ask } from '@/api/ask';
import { getProfile, saveProfile } from '@/api/profile';
import { begunPayments, noteBegun } from '@/core/begunPayments';
import { globals } from '@/core/globals';
import { loginData } from '@/core/LoginData';
import { keepProfile, profileImage, username } from '@/core/member';
import { Pref, storedText } from '@/core/Pref';
import { signInAs, startBackend } from '@/testing/backend';
import { membersSeed } from '../../../backend/data/members';
import { reportEndedSessions } from './endedSessions';
import { acceptSession, endSession, isSignedIn, presentDevice } from './session';

const backend = startBackend();
const member = (values: Record<string, unknown>) =>
  loginData({ id: 7, name: 'Asha', loginToken: '7.first', isVarnak: 1, google_token: 'theirs', ...values });
const logouts = () =>
  backend()
    .received.filter(({ operation }) => operation === 'logout')
    .map(({ headers, values }) => [headers.get('authorization'), values.device_token]);
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
afterEach(async () => {
  globals.device_token = '';
  await Pref.setString(Pref.endedSessions, '');
});

test('a session needs a login token, and keeps no codes or tokens of others', async () => {
  await expect(acceptSession(member({ loginToken: '' }))).rejects.toThrow();
  expect(await isSignedIn()).toBe(false);
  expect(await Pref.getString(Pref.userData)).toBe('');

  await acceptSession(member({}), 'google');
  expect(await isSignedIn()).toBe(true);
  expect(JSON.parse(await Pref.getString(Pref.userData))).toMatchObject({ id: 7, google_token: null, dob: null });
  // A missing value is stored as "null", which `storedText` reads as an empty text.
  expect(await Pref.getString(Pref.businessId)).toBe('null');
  expect(await storedText(Pref.businessId)).toBe('');
});

test('what was searched is there again after a sign-out; another member finds nothing of the last one', async () => {
  await acceptSession(member({ phone: '9876543210' }));
  await Pref.setString(Pref.groupListData, 'groups of 7');
  await Pref.addToSearchBusiness({ name: 'Looms', business_id: 1, type: null, url: null });
  username.set('Asha');
  await endSession();
  expect(username.value).toBe('');
  expect(await isSignedIn()).toBe(false);
  expect(await Pref.getString(Pref.userData)).not.toContain('7.first');
  expect(await Pref.getString(Pref.phone)).toBe('');

  await acceptSession(member({}));
  expect(await Pref.getString(Pref.groupListData)).toBe('groups of 7');
  expect(await Pref.getRecentBusiness()).toMatchObject([{ name: 'Looms' }]);
  await acceptSession(member({ id: 8 }));
  expect(await Pref.getString(Pref.groupListData)).toBe('');
  expect(await Pref.getRecentBusiness()).toEqual([]);
});

test('nobody finds what a member left whose record is lost', async () => {
  await acceptSession(member({}));
  await Pref.setString(Pref.groupListData, 'groups of 7');
  await endSession();
  await Pref.setString(Pref.userData, '');
  await acceptSession(member({ id: 8 }));
  expect(await Pref.getString(Pref.groupListData)).toBe('');
});

test('of a deleted account nothing stays on the phone, and the back end hears no more of it', async () => {
  const payment = { type: 'event', id: '2' } as const;
  await acceptSession(member({ id: 70 }));
  await noteBegun(payment);
  await acceptSession(member({}));
  await Pref.setString(Pref.groupListData, 'groups of 7');
  await noteBegun(payment);
  await endSession({ isDeleted: true });
  expect(await Pref.getString(Pref.userData)).toBe('');
  expect(await Pref.getString(Pref.groupListData)).toBe('');
  await settled();
  expect(backend().received).toEqual([]);
  for (const id of [7, 70]) {
    await acceptSession(member({ id }));
    expect(await begunPayments(payment)).toHaveLength(id === 70 ? 1 : 0);
  }
});

test('a sign-out that the back end did not hear of is told again, as that session and that device', async () => {
  globals.device_token = 'pushes for 1';
  await acceptSession(member({ id: 1, loginToken: '1.first' }));
  backend().trouble('logout', { status: 500, times: 2 });
  await endSession();
  expect(await Pref.getString(Pref.loginToken)).toBe('');
  await settled();

  // Another member signs in before the report gets through, and stays signed in.
  globals.device_token = 'pushes for 2';
  await acceptSession(member({ id: 2, loginToken: '2.first' }));
  await reportEndedSessions();
  expect(logouts()).toEqual([]);
  await reportEndedSessions();
  await reportEndedSessions();
  expect(logouts()).toEqual([['Bearer 1.first', 'pushes for 1']]);
  expect(await isSignedIn()).toBe(true);
  expect(await Pref.getString(Pref.endedSessions)).toBe('');
});

test('a sign-out without a connection is reported once there is one, but never for the next member’s device', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  const { fetch } = globalThis;
  const goOffline = () => {
    globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  };
  const signOutOffline = async (loginToken: string) => {
    await acceptSession(member({ id: 1, loginToken }));
    goOffline();
    await endSession();
    await vi.advanceTimersByTimeAsync(6000);
    expect(logouts()).toEqual([]);
  };
  globals.device_token = 'this phone';
  try {
    await signOutOffline('1.first');
    globalThis.fetch = fetch;
    await vi.advanceTimersByTimeAsync(6000);
    await vi.waitFor(() => expect(logouts()).toEqual([['Bearer 1.first', 'this phone']]));

    backend().received.length = 0;
    await signOutOffline('1.second');
    globalThis.fetch = fetch;
    await presentDevice();
    expect(logouts()).toEqual([['Bearer 1.second', 'this phone']]);

    backend().received.length = 0;
    await signOutOffline('1.third');
    await presentDevice();
    globalThis.fetch = fetch;
    await acceptSession(member({ id: 2, loginToken: '2.first' }));
    await vi.advanceTimersByTimeAsync(6000);
    await vi.waitFor(() => expect(logouts()).toEqual([['Bearer 1.third', '']]));
  } finally {
    globalThis.fetch = fetch;
    vi.useRealTimers();
  }
});

test('a session that the back end has forgotten, or has given out again, is not ended a second time', async () => {
  // Three times, since the second sign-out also reports the first one again.
  backend().trouble('logout', { status: 500, times: 3 });
  for (const loginToken of ['1.lost', '1.again']) {
    await acceptSession(member({ id: 1, loginToken }));
    await endSession();
    await settled();
  }
  backend().store.of(membersSeed).signOut('1.lost');
  await acceptSession(member({ id: 1, loginToken: '1.again' }));
  await reportEndedSessions();
  expect(logouts()).toEqual([]);
  expect(await Pref.getString(Pref.endedSessions)).toBe('');
});

test('a changed profile shows at once, and a new place forgets where the map of the last one stood', async () => {
  await acceptSession(member({ location_id: 4 }));
  await Pref.setString(Pref.currentLat, '24.5');
  await keepProfile({ id: 7, name: 'Asha Patel', profile_pic_original: '/asha.png', location_id: '4' });
  expect([username.value, profileImage.value]).toEqual(['Asha Patel', '/asha.png']);
  expect(await Pref.getString(Pref.currentLat)).toBe('24.5');
  await keepProfile({ location_id: 5, pincode: '382210' });
  expect([await Pref.getString(Pref.currentLat), await Pref.getString(Pref.pincode)]).toEqual(['', '382210']);
  expect(username.value).toBe('Asha Patel');
});

test('a profile that was asked for before a save changes nothing, though it comes later', async () => {
  await signInAs(1);
  const { data } = await ask(getProfile);
  backend().trouble('getprofile', { delay: 30, body: { status: 1, data } });
  const late = ask(getProfile);
  await ask(saveProfile, { ...data, name: 'Asha P.', pincode: '380001' });
  await late;
  expect([username.value, await Pref.getString(Pref.pincode)]).toEqual(['Asha P.', '380001']);
});
