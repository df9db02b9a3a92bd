/*
 * Checks `FileView` in a real browser: what it shows of a file, when it offers another try and
 * when it hands the file to other apps. The tests share `isOffline`, which makes requests fail,
 * and `show`, which puts the view on a fresh stack.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { rootStack } from '@/navigation/PageStack';
import { startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { pdf } from '../../backend/pdf';
import { FileView } from './FileView';
import { Screen } from './Screen';

startBackend();
let isOffline = false;
beforeEach(() => {
  isOffline = false;
  const send = globalThis.fetch;
  // The flag is read at each request, so a test can cut and restore the connection midway. A
  // `TypeError` is what `fetch` throws without one, and `FileView` takes it for a network failure.
  globalThis.fetch = (...request) => (isOffline ? Promise.reject(new TypeError('offline')) : send(...request));
});

const at = (path: string) => `${location.origin}/files/${path}`;
async function show(file: string | File) {
  rootStack.reset(
    <Screen title="Document">
      <FileView file={file} />
    </Screen>,
  );
  return showStack();
}

test('a PDF shows its pages, each of which opens in large', async () => {
  const screen = await show(at('document/3/rules.pdf'));
  // The third match exists only when all three pages have their buttons.
  await expect.element(screen.getByRole('button', { name: /^Page \d of 3$/ }).nth(2)).toBeInTheDocument();
  // A button can be there before its page is drawn.
  await expect
    .poll(() => screen.getByRole('button', { name: 'Page 1 of 3' }).element().querySelector('canvas'))
    .toBeTruthy();
  await screen.getByRole('button', { name: 'Page 1 of 3' }).click();
  // The document's page and the enlarged view on top of it.
  await expect.poll(() => rootStack.entries.value.length).toBe(2);
});

test('a file that doesn’t come is asked for again', async () => {
  isOffline = true;
  const screen = await show(at('view/Lake.svg'));
  // Restored only after the page has been put up, so that the first request fails and the second
  // succeeds.
  isOffline = false;
  await screen.getByRole('button', { name: 'Retry' }).click();
  await expect.element(screen.getByAltText('Lake.svg')).toBeVisible();
});

test('a reader of PDFs that doesn’t come is asked for again', async () => {
  class Missing extends Worker {
    constructor() {
      // No script is at this address, so the worker can't start.
      super('/assets/nothing.js');
    }
  }
  vi.stubGlobal('Worker', Missing);
  const screen = await show(at('document/3/rules.pdf'));
  await expect.element(screen.getByRole('button', { name: 'Retry' })).toBeVisible();
  // Must come before the press, or the second try would get the broken worker too.
  vi.unstubAllGlobals();
  await screen.getByRole('button', { name: 'Retry' }).click();
  await expect.element(screen.getByRole('button', { name: 'Page 1 of 3' })).toBeVisible();
});

// The first file has a PDF's name but no usable content, the second holds a PDF under a picture's
// name, and the third has an ending that `FileView` can't show.
test.each([
  ['damaged', new File(['%PDF-1.4 and no more'], 'rules.pdf')],
  ['no picture', new File([pdf(['Rules'])], 'rules.png')],
  ['of another kind', new File(['Rules'], 'rules.docx')],
])('what is %s is left to other apps', async (_, file) => {
  const screen = await show(file);
  await expect.element(screen.getByRole('button', { name: 'Open with another app' })).toBeVisible();
});
