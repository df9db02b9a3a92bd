/*
 * Checks how long messages stay, and which of them go when the page changes. Both tests use the
 * same list of messages, so the second clears it first.
 */
import { expect, test, vi } from 'vitest';
import { PageStack } from '@/navigation/PageStack';
import { MyApp, messages } from './MyApp';

test('a message makes room for a newer one, and the last stays long enough to be read', () => {
  vi.useFakeTimers();
  // The repeated text is dropped. The third call finds a message on view and gives it 1500 ms
  // more.
  for (const text of ['Deleted', 'Deleted', 'At most 9 pictures']) MyApp.showSnackBar(text);
  const texts = () => messages.value.map(({ text }) => text);
  expect(texts()).toEqual(['Deleted', 'At most 9 pictures']);
  vi.advanceTimersByTime(1500);
  expect(texts()).toEqual(['At most 9 pictures']);
  // Now alone, the message has its full 4500 ms: 18 letters at 75 ms make 1350, which is below the
  // minimum.
  vi.advanceTimersByTime(4000);
  expect(texts()).toEqual(['At most 9 pictures']);
  vi.advanceTimersByTime(500);
  expect(texts()).toEqual([]);
  MyApp.showSnackBar('No answer has come. This may have arrived all the same: sending it again may send it twice.');
  // 91 letters at 75 ms make 6825 ms, so it is still there after 6500 and gone after 8000.
  vi.advanceTimersByTime(6500);
  expect(texts()).toHaveLength(1);
  vi.advanceTimersByTime(1500);
  expect(texts()).toEqual([]);
  vi.useRealTimers();
});

test('what was said about a page goes with it; what tells of something done stays', () => {
  MyApp.hideMessage();
  const texts = () => messages.value.map(({ text }) => text);
  const stack = new PageStack();
  stack.open('page', 'first');
  stack.open('page', 'second');
  MyApp.showSnackBar('This code is wrong');
  MyApp.showSuccess(null);
  stack.back();
  expect(texts()).toEqual(['Done']);
  MyApp.showToast('Please allow the location permission.');
  stack.open('page', 'third');
  expect(texts()).toEqual(['Done']);
});
