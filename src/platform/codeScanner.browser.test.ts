/*
 * Draws QR codes on a canvas whose stream plays the camera, and checks which texts and problems
 * `scanCodes` reports. `getUserMedia` is mocked to give that stream, to give it late, or to refuse
 * it. For the time limits only `Date` is faked, so the scanner's `setTimeout` pauses really pass.
 */
import { encode } from 'uqr';
import { afterEach, expect, test, vi } from 'vitest';
import { codeDetector, scanCodes } from './codeScanner';

const view = document.createElement('canvas');
const context = view.getContext('2d')!;
view.width = 400;
view.height = 200;

/** Shows these codes to the camera, side by side. */
function show(...texts: string[]): void {
  context.fillStyle = '#fff';
  context.fillRect(0, 0, 400, 200);
  context.fillStyle = '#000';
  for (const [place, text] of texts.entries()) {
    for (const [y, row] of encode(text, { border: 4 }).data.entries()) {
      // A short text makes a code of 21 modules, or 29 with its border. At 6 pixels each that is
      // 174, which fits into the 200 pixels of its place.
      for (const [x, isDark] of row.entries()) if (isDark) context.fillRect(place * 200 + x * 6, y * 6, 6, 6);
    }
  }
}

/** Counts the codes that the reader found in the last picture. */
async function watchReader(): Promise<() => number> {
  // Has to come before the stub: afterwards `codeDetector` would return a `Watched`, whose
  // `detect` would call itself without end.
  const reader = await codeDetector();
  let count = 0;
  class Watched {
    static getSupportedFormats = async () => ['qr_code'];
    async detect(picture: HTMLVideoElement) {
      const codes = await reader.detect(picture);
      count = codes.length;
      return codes;
    }
  }
  vi.stubGlobal('BarcodeDetector', Watched);
  return () => count;
}
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('each code is told once until another one comes or it was away for long, and nothing after the end', async () => {
  const camera = view.captureStream(20);
  vi.spyOn(navigator.mediaDevices, 'getUserMedia').mockResolvedValue(camera);
  const told: string[] = [];
  const video = document.createElement('video');
  document.body.append(video);
  const stop = scanCodes(video, (text) => told.push(text), expect.unreachable);
  const next = (...texts: string[]) => {
    told.length = 0;
    show(...texts);
    return expect.poll(() => told);
  };
  const seen = await watchReader();
  vi.useFakeTimers({ toFake: ['Date'] });
  /** Shows no code for `time` milliseconds. */
  const pause = async (time: number) => {
    show();
    await expect.poll(seen).toBe(0);
    vi.setSystemTime(Date.now() + time);
  };

  await next('one').toEqual(['one']);
  // 600 ms is less than the 1500 for which a code stays known, so `one` isn't told again beside
  // `two`. The 2000 ms further down are more, so there it is.
  await pause(600);
  await next('one', 'two').toEqual(['two']);
  await next('three').toEqual(['three']);
  await next('one').toEqual(['one']);
  await pause(2000);
  await next('one').toEqual(['one']);
  stop();
  show('four');
  // Long enough for several looks, which are 150 ms apart.
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(told).toEqual(['one']);
  expect(camera.getTracks().map(({ readyState }) => readyState)).toEqual(['ended']);
  video.remove();
});

test('a camera that is allowed only once its page has closed goes off again', async () => {
  const camera = view.captureStream(1);
  let allow = (_: MediaStream) => {};
  const allowed = new Promise<MediaStream>((resolve) => {
    allow = resolve;
  });
  vi.spyOn(navigator.mediaDevices, 'getUserMedia').mockReturnValue(allowed);
  // Ends the scan before the camera is allowed, so `scan` itself has to stop the tracks once it
  // gets them.
  scanCodes(document.createElement('video'), expect.unreachable, expect.unreachable)();
  allow(camera);
  await expect.poll(() => camera.getTracks().map(({ readyState }) => readyState)).toEqual(['ended']);
});

// `NotReadableError` has no entry in `PROBLEMS`, so it tests the fallback.
test.each([
  ['NotAllowedError', 'refused'],
  ['NotFoundError', 'missing'],
  ['NotReadableError', 'failed'],
])('without a picture it says why: %s', async (name, problem) => {
  vi.spyOn(navigator.mediaDevices, 'getUserMedia').mockRejectedValue(new DOMException('', name));
  const onProblem = vi.fn();
  scanCodes(document.createElement('video'), expect.unreachable, onProblem);
  await expect.poll(() => onProblem.mock.calls).toEqual([[problem]]);
});
