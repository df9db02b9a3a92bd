/*
 * Checks the file names that `formOf` writes on phones, where Android and iOS need different
 * forms.
 */
import { expect, test, vi } from 'vitest';
import { formOf } from './keys';

/**
 * Hoisted because `vi.mock` runs before the imports. The object stays changeable, so each case can
 * set `isIOS` before `formOf` reads it.
 */
const phone = vi.hoisted(() => ({ isPhone: true, isIOS: false }));
vi.mock('@/platform/device', () => phone);

/** Returns a name as Android sends it: one byte of each letter. */
const written = (name: string) => new TextDecoder().decode(Uint8Array.from(name, (letter) => letter.charCodeAt(0)));

test.each([
  ['Android', false, (name: string) => written(name)],
  ['an iPhone', true, (name: string) => name],
])('a file’s name arrives whole from %s', (_, isIOS, received) => {
  phone.isIOS = isIOS;
  const form = formOf([['file', new File(['…'], 'पढ़ाई "2".pdf')]]);
  expect(received((form.get('file') as File).name)).toBe('पढ़ाई %222%22.pdf');
});
