import { domToCanvas } from 'modern-screenshot';
import { RequestFailed } from '@/api/transport';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { dataUrl, fetchPicture, inTime, pictureFile } from '@/platform/pictureFiles';

/** Pixels of the picture for each pixel of the page, so that it is sharp on every screen. */
const SCALE = 3;
/** The largest picture that phones can draw, in pixels. A longer page gets less sharp. */
const MOST_PIXELS = 16_000_000;

/**
 * Makes a picture of an element as it stands on the screen, on white. Fails if a picture or a typeface in it can't be
 * loaded; what a `Picture` shows in place of a broken one will do. The element takes its size from `useAppSize()`,
 * which an open keyboard doesn't change, and has `data-card`, so that its texts have the same size everywhere. What has
 * `data-not-captured` is left out, and its place stays empty.
 */
export async function capture(element: HTMLElement, name?: string): Promise<File> {
  const picture = (await arePicturesThere(element)) && (await draw(element));
  if (!picture) throw new Failure(label('app_str_capture_failed', 'A picture is missing. Please try again.'));
  return pictureFile(picture, name);
}

async function arePicturesThere(element: HTMLElement): Promise<boolean> {
  const pictures = [...element.querySelectorAll('img')].map((picture) => {
    // Without this, a picture out of sight would never be loaded.
    picture.loading = 'eager';
    return inTime(picture.decode());
  });
  const results = await Promise.allSettled(pictures);
  await document.fonts.ready;
  return results.every(({ status }) => status === 'fulfilled');
}

/** Finds a typeface that still has its address, since it couldn't be fetched. */
const MISSING_TYPEFACE = /@font-face[^}]*url\(["']?(?!["']?data:)/;

/** Fails if a typeface is missing: in another one, words would run into each other. */
function checkTypefaces(drawing: SVGElement): void {
  const styles = drawing.querySelector('style')?.textContent ?? '';
  if (MISSING_TYPEFACE.test(styles)) throw new RequestFailed('network');
}

async function draw(element: HTMLElement): Promise<Blob | null> {
  // The size without transforms: on the screen, the element may be turned, or still moving in.
  const { width, height } = getComputedStyle(element);
  const size = { width: Number.parseFloat(width), height: Number.parseFloat(height) };
  let isWhole = true;
  const canvas = await domToCanvas(element, {
    ...size,
    scale: Math.min(SCALE, Math.sqrt(MOST_PIXELS / (size.width * size.height))),
    style: { transform: 'none' },
    onCloneEachNode: (clone) => {
      if (!(clone instanceof HTMLElement)) return;
      if (clone.hasAttribute('data-not-captured')) clone.style.opacity = '0';
      // For a text that ends with "…", browsers report another `display`, which would only cut it off.
      if (Number(clone.style.webkitLineClamp) > 0) clone.style.display = '-webkit-box';
    },
    onCreateForeignObjectSvg: (drawing) => {
      if (isWhole) checkTypefaces(drawing);
    },
    fetchFn: async (address) => dataUrl(await fetchPicture(address)),
    fetch: {
      // Called for a picture that can't be fetched.
      placeholderImage: () => {
        isWhole = false;
        return '';
      },
    },
  });
  return isWhole ? onWhite(canvas) : null;
}

/** Puts the drawing on white, since other apps show transparent parts as black. */
function onWhite(canvas: HTMLCanvasElement): Promise<Blob | null> {
  const context = canvas.getContext('2d')!;
  context.globalCompositeOperation = 'destination-over';
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  return new Promise((resolve) => canvas.toBlob(resolve));
}
