import { expect, test } from 'vitest';
import { loginData } from '../../core/LoginData';
import { Pref, storedText } from '../../core/Pref';
import { startBackend } from '../../testing/backend';
import { acceptSession, endSession, isSignedIn } from './session';

const backend = startBackend();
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
