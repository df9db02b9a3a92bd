import { expect, test, vi } from 'vitest';
import { onChangedElsewhere } from './preferences';

test('a page hears what another one changes, and starts from what it may have missed while it was put away', async () => {
  const callback = vi.fn();
  onChangedElsewhere('isLoggedIn', callback);
  const other = document.body.appendChild(document.createElement('iframe')).contentWindow!;
  other.localStorage.setItem('pref.phone', '"1"');
  other.localStorage.setItem('pref.isLoggedIn', 'false');
  await vi.waitFor(() => expect(callback).toHaveBeenCalledOnce());
  dispatchEvent(new PageTransitionEvent('pageshow', { persisted: false }));
  expect(callback).toHaveBeenCalledOnce();
  dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  expect(callback).toHaveBeenCalledTimes(2);
});
