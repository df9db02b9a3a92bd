/*
 * Saves pictures as a page in a browser does, by a click on a download link; the click is caught
 * and the link's file name noted.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { savePicture } from './gallery';

const picture = new Blob(['picture'], { type: 'image/png' });
const downloads: string[] = [];

beforeEach(() => {
  downloads.length = 0;
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    downloads.push(this.download);
  });
});

test('two pictures saved at once are two files', async () => {
  // Both are saved in the same moment, so the time alone wouldn't tell their names apart.
  await Promise.all([savePicture(picture, 'receipt'), savePicture(picture, 'receipt')]);
  expect(downloads).toEqual([expect.stringMatching(/^receipt_\d+\.png$/), expect.stringMatching(/^receipt_\d+\.png$/)]);
  expect(new Set(downloads).size).toBe(2);
});

// The first has a picture's type but a bad status, the second a good status but the wrong type.
test.each([
  ['an error', new Response(picture, { status: 404 })],
  ['a page that says sorry', new Response('Sorry', { headers: { 'content-type': 'text/html' } })],
])('%s is no picture', async (_, reply) => {
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(reply);
  await expect(savePicture('https://example.com/one.png')).rejects.toThrow('There is no such file');
  expect(downloads).toEqual([]);
});
