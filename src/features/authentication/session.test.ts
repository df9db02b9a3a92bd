import { afterEach, expect, test, vi } from 'vitest';
import { loginData } from '@/core/LoginData';
import { Pref, storedText } from '@/core/Pref';
import { startBackend } from '@/testing/backend';
import { acceptSession, endSession, isSignedIn } from './session';

const backend = startBackend();
afterEach(() => void vi.useRealTimers());
const member = (values: Record<string, unknown>) =>
  loginData({ id: 7, name: 'Asha', loginToken: 'secret', isVarnak: 1, google_token: 'theirs', ...values });

test('a session needs a login token, and keeps no codes or tokens of others', async () => {
  expect(await acceptSession(member({ loginToken: '' }))).toBe(false);
  expect(await isSignedIn()).toBe(false);
  expect(await Pref.getString(Pref.userData)).toBe('');

  expect(await acceptSession(member({}), { loginFrom: 'google' })).toBe(true);
  expect(await isSignedIn()).toBe(true);
  expect(JSON.parse(await Pref.getString(Pref.userData))).toMatchObject({ id: 7, google_token: null, dob: null });
  // Absent values are kept as a text that reads as nothing.
  expect(await Pref.getString(Pref.businessId)).toBe('null');
  expect(await storedText(Pref.businessId)).toBe('');
});

test('signing out works without the back end; another member finds nothing of the last one', async () => {
  await acceptSession(member({}));
  await Pref.setString(Pref.groupListData, 'groups of 7');
  await Pref.setString(Pref.phone, '9876543210');
  backend().trouble('logout', { status: 500 });
  await endSession();
  expect(await isSignedIn()).toBe(false);
  expect(await Pref.getString(Pref.userData)).not.toContain('secret');

  await acceptSession(member({}));
  expect(await Pref.getString(Pref.groupListData)).toBe('groups of 7');
  await acceptSession(member({ id: 8 }));
  expect(await Pref.getString(Pref.groupListData)).toBe('');
  expect(await Pref.getString(Pref.phone)).toBe('');
});

test('a back end that never answers holds up no sign-out, and closing the app meanwhile undoes none', async () => {
  await acceptSession(member({}));
  vi.useFakeTimers();
  backend().trouble('logout', { delay: 60_000 });
  const ended = endSession();
  await vi.advanceTimersByTimeAsync(100);
  expect(await isSignedIn()).toBe(false);
  await vi.advanceTimersByTimeAsync(5000);
  await ended;
  expect(await Pref.getString(Pref.loginToken)).toBe('');
});
