/*
 * Lets the haptics package fail to load, which works because a buzz imports it only when called.
 */
import { expect, test, vi } from 'vitest';
import { lightHaptic, strongHaptic } from './device';

test('without a connection nothing buzzes, and nothing fails', async () => {
  vi.doMock('@capacitor/haptics', () => Promise.reject(new TypeError('Failed to fetch')));
  await expect(lightHaptic()).resolves.toBeUndefined();
  await expect(strongHaptic()).resolves.toBeUndefined();
});
