import { expect, test, vi } from 'vitest';
import { DOUBLE_TAP, openOnce } from './openOnce';

test('a double tap opens something once, and a later tap opens it again', async () => {
  vi.useFakeTimers();
  const open = vi.fn(async () => true);
  expect(await Promise.all([openOnce('a', open), openOnce('a', open), openOnce('b', open)])).toEqual([
    true,
    true,
    true,
  ]);
  expect(open).toHaveBeenCalledTimes(2);
  vi.advanceTimersByTime(DOUBLE_TAP);
  await openOnce('a', open);
  expect(open).toHaveBeenCalledTimes(3);
  vi.useRealTimers();
});
