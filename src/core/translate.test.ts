import { expect, test } from 'vitest';
import { startBackend } from '@/testing/backend';
import { settings } from './settings';
import { translate } from './translate';

const backend = startBackend();

test('a text is asked for once in each language, again after a failure, and never without a service', async () => {
  let asked = 0;
  const { fetch } = globalThis;
  globalThis.fetch = (...request) => {
    asked += 1;
    return asked === 1 ? Promise.reject(new TypeError('offline')) : fetch(...request);
  };
  expect(backend().mistakes).toEqual([]);
  expect(await translate('Spring fair', 'hi')).toBeNull();
  const both = await Promise.all([translate('Spring fair', 'hi'), translate('Spring fair', 'hi')]);
  expect(both[0]).toEqual({ text: 'हिन्दी में: Spring fair', source: 'en' });
  expect(both[1]).toBe(both[0]);
  expect(await translate('Spring fair', 'en')).toEqual({ text: 'Spring fair', source: 'auto' });
  expect(asked).toBe(3);

  settings.translateUrl = '';
  expect(await translate('Another text', 'hi')).toBeNull();
  expect(asked).toBe(3);
});
