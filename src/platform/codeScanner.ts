import type { BarcodeDetector as Detector } from 'barcode-detector/ponyfill';
import program from 'zxing-wasm/reader/zxing_reader.wasm?url';
import { onDeveloperEvent } from './developer';

/** Why the camera shows no picture: the member refused it, there is none, or it can't be used at present. */
export type CameraProblem = 'refused' | 'missing' | 'failed';

const PROBLEMS: Record<string, CameraProblem> = {
  NotAllowedError: 'refused',
  NotFoundError: 'missing',
  // WebKit's name for a missing camera.
  OverconstrainedError: 'missing',
};

/** Milliseconds between two looks at the picture. */
const PAUSE = 150;

/** Returns the browser's reader of codes, or else the one that comes with the app. */
export async function codeDetector(): Promise<Pick<Detector, 'detect'>> {
  const { BarcodeDetector: Own } = globalThis as { BarcodeDetector?: typeof Detector };
  // Some browsers have a reader that can read nothing.
  if (Own && (await Own.getSupportedFormats()).length > 0) return new Own();
  const { BarcodeDetector, prepareZXingModule } = await import('barcode-detector/ponyfill');
  await prepareZXingModule({ overrides: { locateFile: () => program }, fireImmediately: true });
  return new BarcodeDetector();
}

/**
 * Shows the rear camera's picture, and calls `onText` once for each code in it. A code counts anew after another one,
 * or after it was out of view for a while. Returns the function that ends the scan.
 */
export function scanCodes(
  video: HTMLVideoElement,
  onText: (text: string) => void,
  onProblem: (problem: CameraProblem) => void,
): () => void {
  let camera: MediaStream | undefined;
  let isOn = true;
  const stopListening = onDeveloperEvent('scannedCode', ({ text }) => onText(String(text)));

  async function scan(): Promise<void> {
    if (!navigator.mediaDevices) throw new DOMException('Pages without https have no camera', 'NotFoundError');
    camera = await navigator.mediaDevices.getUserMedia({
      video: { facingMode: 'environment', width: { ideal: 1280 } },
    });
    if (!isOn) return stopCamera();
    Object.assign(video, { srcObject: camera, autoplay: true, muted: true, playsInline: true });
    const detector = await codeDetector();
    const tell = newTexts(onText);
    while (isOn) {
      // A picture that is just changing can't be read.
      const codes = await detector.detect(video).catch(() => []);
      if (isOn) tell(codes.map(({ rawValue }) => rawValue));
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
  const stopCamera = () => {
    for (const track of camera?.getTracks() ?? []) track.stop();
  };

  scan().catch((error) => isOn && onProblem(PROBLEMS[error?.name] ?? 'failed'));
  return () => {
    isOn = false;
    stopListening();
    stopCamera();
    video.srcObject = null;
  };
}

/** Milliseconds for which a code can be out of view and still count as the same: a hand may shake. */
const SHAKING = 1500;

/** Returns a function that takes all texts in view, and calls `onText` for those that weren't in view before. */
function newTexts(onText: (text: string) => void): (texts: string[]) => void {
  const known = new Set<string>();
  let lastSeen = 0;
  return (texts) => {
    if (texts.length === 0) return;
    if (Date.now() - lastSeen > SHAKING || !texts.some((text) => known.has(text))) known.clear();
    lastSeen = Date.now();
    for (const text of texts) {
      if (known.has(text)) continue;
      known.add(text);
      onText(text);
    }
  };
}
