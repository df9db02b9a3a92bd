/*
 * Checks how files, texts and addresses leave the app in a browser, and how photos come in. The
 * browser's share sheet, clipboard, tabs and file dialog are replaced by mocks, and what would be
 * downloaded lands in `downloads`, which starts empty for each test. Spies may still hold the
 * calls of an earlier test, so some are cleared before they are counted.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { savePicture } from './gallery';
import { openOutside } from './links';
import { openFile } from './openFile';
import { choosePhotos } from './photos';
import { onCopyRefused, openShareSheet } from './share';

let downloads: File[];
// Vitest moves this above the imports. That works because `downloads` is read only when a file is
// downloaded, after `beforeEach` has set it.
vi.mock('./download', () => ({ download: (file: File) => downloads.push(file) }));
beforeEach(() => {
  downloads = [];
});

test('where there is no share sheet, files without a text leave the clipboard alone', async () => {
  Object.assign(navigator, { canShare: () => false });
  const copied = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  const card = new File(['card'], 'card.png');
  expect(await openShareSheet({ files: [card] })).toBe(false);
  expect(copied).not.toHaveBeenCalled();
  await openShareSheet({ files: [card], text: 'My card' });
  expect(copied).toHaveBeenCalledExactlyOnceWith('My card');
  expect(downloads).toEqual([card, card]);

  const kept = new File(['card'], 'kept.png');
  await savePicture(kept);
  await openShareSheet({ files: [kept] });
  // Two from the card and one more for `kept`: a picture that is saved and then shared is
  // downloaded once.
  expect(downloads).toHaveLength(3);
});

test('whoever closes the share sheet is done; where it can’t open, the text is copied', async () => {
  const copied = vi.spyOn(navigator.clipboard, 'writeText').mockClear().mockResolvedValue();
  // Browsers reject with `AbortError` when the member closes the sheet. That counts as done,
  // unlike the `NotAllowedError` below, after which the text is copied and the answer is false.
  const share = vi.fn().mockRejectedValueOnce(new DOMException('', 'AbortError'));
  Object.assign(navigator, { canShare: () => true, share });
  expect(await openShareSheet({ text: 'Closed' })).toBe(true);
  expect(copied).not.toHaveBeenCalled();
  share.mockRejectedValueOnce(new DOMException('', 'NotAllowedError'));
  expect(await openShareSheet({ text: 'Too late' })).toBe(false);
  expect(copied).toHaveBeenCalledExactlyOnceWith('Too late');
});

test('where only a tap may copy, the member is offered the text, and nobody waits for them', async () => {
  Object.assign(navigator, { canShare: () => false });
  vi.spyOn(navigator.clipboard, 'writeText').mockRejectedValue(new DOMException('', 'NotAllowedError'));
  // The older way to copy has to fail as well, or the text would need no offer.
  const byHand = vi.spyOn(document, 'execCommand').mockReturnValue(false);
  // Has to come before `onCopyRefused`: as long as nobody can offer the text, the failure reaches
  // the caller.
  await expect(openShareSheet({ text: 'Nobody offers' })).rejects.toThrow('copied');
  const offer = vi.fn();
  onCopyRefused(offer);
  expect(await openShareSheet({ text: 'My link' })).toBe(true);
  expect(offer).toHaveBeenCalledExactlyOnceWith({ text: 'My link', files: [] });
  byHand.mockRestore();
});

async function drawing(width: number, height: number, type: string): Promise<File> {
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')!.fillRect(0, 0, width, height);
  // The name comes from the width and the type without `image/`: a JPEG of width 400 is
  // `400.jpeg`.
  return new File([await canvas.convertToBlob({ type, quality: 1 })], `${width}.${type.slice(6)}`, { type });
}

test('photos shrink to the longest side, the others stay as they are', async () => {
  const chosen = new DataTransfer();
  const small = await drawing(90, 60, 'image/png');
  for (const file of [await drawing(400, 200, 'image/jpeg'), small, await drawing(100, 300, 'image/png')]) {
    chosen.items.add(file);
  }
  // Plays the file dialog: it puts the files into the input and reports the change, without
  // anything opening.
  vi.spyOn(HTMLInputElement.prototype, 'click').mockImplementation(function (this: HTMLInputElement) {
    expect(this.multiple).toBe(true);
    this.files = chosen.files;
    this.dispatchEvent(new Event('change'));
  });
  const waits: unknown[] = [];
  const photos = await choosePhotos({
    longestSide: 100,
    quality: 100,
    whilePreparing(work) {
      waits.push(work);
      return work;
    },
  });
  // One wait covers all three photos together.
  expect(waits).toHaveLength(1);
  expect(photos.map(({ name }) => name)).toEqual(['400.jpg', '90.png', '100.jpg']);
  const sizes = (await Promise.all(photos.map((photo) => createImageBitmap(photo)))).map((one) => [
    one.width,
    one.height,
  ]);
  // 400 × 200 is divided by 4, and 100 × 300 by 3, which leaves 33 for the width. The small one
  // fits already, so it also keeps its PNG format.
  expect(sizes).toEqual([
    [100, 50],
    [90, 60],
    [33, 100],
  ]);
});

test('a tab shows harmless files, and what could run in it is downloaded', async () => {
  const opened = vi.spyOn(window, 'open').mockReturnValue(window);
  // SVG and HTML can both carry scripts.
  const drawn = new File(['<svg/>'], 'plan.svg', { type: 'image/svg+xml' });
  const page = new File(['<script>'], 'plan.html', { type: 'text/html' });
  for (const file of [drawn, page]) expect(await openFile(file)).toBe(true);
  expect(opened).not.toHaveBeenCalled();
  expect(downloads).toEqual([drawn, page]);

  const paper = new File(['%PDF-1.4'], 'plan.pdf', { type: 'application/pdf' });
  expect(await openFile(paper)).toBe(true);
  // The address still has to lead to the content after `openFile` has returned, as a tab loads it
  // later.
  expect(await (await fetch(String(opened.mock.calls[0]![0]))).text()).toBe('%PDF-1.4');
  // `window.open` returns null when the browser blocks the tab.
  opened.mockReturnValue(null);
  expect(await openFile(new File([paper], 'other.pdf', { type: paper.type }))).toBe(false);
});

test('a double tap opens once, whatever it is about; another address opens at once', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const tab = vi.spyOn(window, 'open').mockClear().mockReturnValue(window);
  const share = vi.fn(async () => {});
  Object.assign(navigator, { canShare: () => true, share });
  const paper = new File(['%PDF-1.4'], 'rules.pdf', { type: 'application/pdf' });
  // Each tap shares a new `File` object, so a repeat can't be recognized by the object alone.
  const tap = () =>
    Promise.all([
      openOutside('https://example.com/a'),
      openFile('https://example.com/b'),
      openFile(paper),
      openShareSheet({ text: 'Rules', files: [new File(['card'], 'rules.png')] }),
    ]);
  const opened = () => [tab.mock.calls.length, share.mock.calls.length];

  // The second tap opens nothing, yet gets the same answers as the first.
  expect(await Promise.all([tap(), tap()])).toEqual(Array(2).fill([true, true, true, true]));
  vi.advanceTimersByTime(400);
  await tap();
  expect(opened()).toEqual([3, 1]);
  // Now 600 ms have passed since the first tap, but only 200 since the last one. So a tap that was
  // ignored doesn't make the lock last longer.
  vi.advanceTimersByTime(200);
  await tap();
  expect(opened()).toEqual([6, 2]);
  vi.useRealTimers();
});
