import { expect, test, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import { onChangedElsewhere, preferences, readPreferencesAgain } from './preferences';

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

test.each(['loginToken', 'userData', 'endedSessions'])(
  '%s is never stored in the clear, and outlives the page',
  async (key) => {
    const store = await preferences();
    store.set(key, `the ${key}`);
    store.set('phone', 'For all');
    await store.saved();
    const stored = JSON.stringify({ ...localStorage });
    expect(stored).toContain('For all');
    expect(stored).not.toContain(`the ${key}`);
    await readPreferencesAgain();
    expect((await preferences()).get(key)).toBe(`the ${key}`);
  },
);

test('credentials outlive the page also once the browser has closed their database', async () => {
  const store = await preferences();
  store.set('loginToken', 'of the last session');
  await store.saved();
  // While the browser still clears the data, it may refuse to open the database.
  vi.spyOn(indexedDB, 'open').mockImplementationOnce(() => {
    throw new DOMException('The connection was closed.', 'AbortError');
  });
  await cdp().send('Storage.clearDataForOrigin', { origin: location.origin, storageTypes: 'indexeddb' });
  await vi.waitFor(async () => {
    (await preferences()).set('loginToken', 'of this session');
    await readPreferencesAgain();
    expect((await preferences()).get('loginToken')).toBe('of this session');
  });
});
