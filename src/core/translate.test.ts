/*
 * Counts the requests that `translate` sends, to show when an answer is reused, asked for again or
 * not asked for at all.
 */
import { expect, test } from 'vitest';
import { startBackend } from '@/testing/backend';
import { forgetMember } from './memberValue';
import { settings } from './settings';
import { translate } from './translate';

const backend = startBackend();

test('a text is asked for once in each language, again after a failure, and never without a service', async () => {
  let asked = 0;
  // Kept before it is replaced, since the replacement passes on all but the first request and
  // would otherwise call itself.
  const { fetch } = globalThis;
  globalThis.fetch = (...request) => {
    asked += 1;
    return asked === 1 ? Promise.reject(new TypeError('offline')) : fetch(...request);
  };
  expect(backend().mistakes).toEqual([]);
  const english = 'Morning walk around the lake. The pelicans are here again!';
  expect(await translate(english, 'hi')).toBeNull();
  // The second call comes while the first is still running and gets the same promise, hence the
  // same object below.
  const both = await Promise.all([translate(english, 'hi'), translate(english, 'hi')]);
  expect(both[0]).toEqual({ text: 'झील के चारों ओर सुबह की सैर। पेलिकन फिर आ गए हैं!', source: 'en' });
  expect(both[1]).toBe(both[0]);
  expect(await translate(english, 'en')).toEqual({ text: english, source: 'auto' });
  // The failed request, the one shared for "hi" and the one for "en".
  expect(asked).toBe(3);

  // Translations are removed when the member leaves.
  forgetMember();
  await translate(english, 'hi');
  expect(asked).toBe(4);

  settings.translateUrl = '';
  expect(await translate('Another text', 'hi')).toBeNull();
  expect(asked).toBe(4);
});
