import { beforeEach, expect, test } from 'vitest';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { Pref } from '@/core/Pref';
import { startBackend } from '@/testing/backend';
import { acceptableBaseUrl, SplashCubit, type SplashState } from './SplashCubit';

const backend = startBackend();
let cubit: SplashCubit;
let states: SplashState[];
beforeEach(() => {
  cubit = new SplashCubit();
  states = [];
  cubit.listen((state) => states.push(state));
});

test.each([
  ['https://club.in/api/', 'https://club.in/api/'],
  ['https://club.in/api', 'https://club.in/api/'],
  ['http://localhost:4173/api/', 'http://localhost:4173/api/'],
  ['http://club.in/api/', null],
  ['/api/', null],
  ['', null],
])('a base address of "%s" leads to %s', (answer, address) => {
  expect(acceptableBaseUrl(answer)).toBe(address);
});

test('without a usable answer the base address stays', async () => {
  const before = globals.base_url;
  backend().trouble('getApiBaseUrl', { body: { status: 1, message: '', data: { base_url: 'http://elsewhere/' } } });
  await cubit.getApiBaseUrl('1');
  backend().trouble('getApiBaseUrl', { status: 500 });
  await cubit.getApiBaseUrl('1');
  expect(globals.base_url).toBe(before);
});

test('labels get their version once they are stored; a failed refresh keeps those at hand', async () => {
  await cubit.getLanguageLabels('5');
  expect(label('app_str_home_tab_search')).toBe('खोजें');
  backend().trouble('getLanguageLabels', { status: 500 });
  await cubit.getLanguageLabels('6');
  expect(states.map(({ name }) => name)).toContain('ErrorState');
  expect(await Pref.getString(Pref.languageLabelsVersion)).toBe('5');
  expect(label('app_str_home_tab_search')).toBe('खोजें');
});

test('a refused or failed update check can be tried again, with its reason unless there is no connection', async () => {
  backend().trouble('getAppUpdateStatus', { body: { status: 0, message: 'Not today' } });
  await cubit.getAppUpdateStatus('1');
  backend().fetch = () => Promise.reject(new TypeError('unreachable'));
  await cubit.getAppUpdateStatus('1');
  expect(states.filter(({ name }) => name === 'StalledState')).toMatchObject([
    { reason: 'Not today' },
    { reason: null },
  ]);
});
