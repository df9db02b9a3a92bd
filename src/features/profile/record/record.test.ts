import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { type DynamicSettings, getProfile } from '@/api/profile';
import { Pref } from '@/core/Pref';
import { signInAs, startBackend } from '@/testing/backend';
import { getVisibilityOfField, profileSwitches, settingGroups } from './privacy';
import { UserProfileCubit } from './UserProfileCubit';

const backend = startBackend();
beforeEach(() => signInAs(1));

test('each save ends with its one outcome, and only a successful one drops the kept profile', async () => {
  const { data } = await ask(getProfile);
  const cubit = new UserProfileCubit();
  const seen: object[] = [];
  cubit.listen((state) => seen.push(state));
  await Pref.setString(Pref.myProfileData, 'kept');
  await cubit.saveUserData({ ...data, email: 'rohan@example.com' });
  expect(seen).toMatchObject([
    { name: 'LoadingState', loading: false },
    { name: 'ErrorState', errorMsg: 'This e-mail belongs to another member.' },
  ]);
  expect(await Pref.getString(Pref.myProfileData)).toBe('kept');
  await cubit.saveUserData({ ...data, city: null, designation: null });
  expect(backend().received.at(-1)!.values).toMatchObject({ city: null, designation: '' });
  expect(cubit.state).toMatchObject({ name: 'SaveProfileSuccessState', model: { data: { designation: '' } } });
  expect(await Pref.getString(Pref.myProfileData)).toBe('');

  await cubit.saveProfilePicture(new File(['…'], 'me.png'));
  expect(cubit.state).toMatchObject({ model: { data: { profile_url: expect.stringContaining('me.png') } } });
  backend().trouble('saveProfilePicture', { body: { status: 0, message: 'Too large' } });
  await cubit.saveProfilePicture(new File(['…'], 'me.png'));
  expect(cubit.state).toMatchObject({ errorMsg: 'Too large' });
});

test('only the first group of a module counts, and a field without a switch is hidden', () => {
  const group = (setting_name: string, setting_key: string) => ({
    setting_name,
    setting_data: [{ setting_key, value: true, dynamic_setting_id: 1, setting_field_type: null }],
  });
  const modules: DynamicSettings = [
    { module: 'profile', module_data: [group('first', 'gender'), group('second', 'location')] },
    { module: 'empty', module_data: [] },
    { module: 'contact', module_data: [group('third', 'interests')] },
  ];
  expect(settingGroups(modules).map(({ setting_name }) => setting_name)).toEqual(['first', 'third']);
  const isShown = (field: 'gender' | 'location' | 'interests') => getVisibilityOfField(profileSwitches(modules), field);
  expect([isShown('gender'), isShown('location'), isShown('interests')]).toEqual([true, false, false]);
  const damaged = [
    {
      module: 'profile',
      module_data: [{ setting_name: '', setting_data: [null, ...[group('', 'gender').setting_data[0]!]] }],
    },
  ];
  expect(getVisibilityOfField(profileSwitches(damaged), 'gender')).toBe(true);
  expect(() => settingGroups(damaged)).toThrow();
  expect([profileSwitches([]), profileSwitches(modules.slice(1))]).toEqual([[], []]);
});
