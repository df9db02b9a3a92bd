import { afterEach, expect, test, vi } from 'vitest';
import { isAppInstalled } from '@/platform/apps';
import { connectionType } from '@/platform/network';
import { globals } from './globals';
import { settings } from './settings';
import { Utils } from './Utils';

vi.mock('@/platform/apps', () => ({ isAppInstalled: vi.fn() }));
vi.mock('@/platform/network', () => ({ connectionType: vi.fn() }));

afterEach(() => {
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
});

test('debug texts come in lines of at most 800 characters, in development only', () => {
  const write = vi.spyOn(console, 'debug').mockImplementation(() => {});
  Utils.printDebug(`${'x'.repeat(1700)}\n\nb`);
  expect(write.mock.calls.map(([line]) => line.length)).toEqual([800, 800, 100, 1]);
  write.mockClear();
  vi.stubEnv('DEV', false);
  Utils.printDebug('secret');
  expect(write).not.toHaveBeenCalled();
});

test('the first flavour has template files of its own', () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  const addresses = ['1', '2', '3', '9'].map((id) => {
    globals.application_id = id;
    return Utils.getTemplateBaseURL();
  });
  const { '1': first, '2': second } = settings.templateStorage;
  expect(first).not.toBe(second);
  expect(addresses).toEqual([first, second, second, second]);
});

test('only mobile data and Wi-Fi count as internet', async () => {
  const answers = [];
  for (const type of ['wifi', 'cellular', 'other', 'none'] as const) {
    vi.mocked(connectionType).mockResolvedValueOnce(type);
    answers.push(await Utils.isInternetAvailable());
  }
  expect(answers).toEqual([true, true, false, false]);
});

test('Truecaller counts as missing when the phone gives no answer', async () => {
  vi.mocked(isAppInstalled).mockResolvedValueOnce(true).mockRejectedValueOnce(new Error('no answer'));
  expect(await Utils.isTruecallerInstalled()).toBe(true);
  expect(await Utils.isTruecallerInstalled()).toBe(false);
});
