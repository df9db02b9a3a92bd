import { domToCanvas } from 'modern-screenshot';
import { RequestFailed } from '@/api/transport';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { dataUrl, fetchPicture, inTime, pictureFile } from '@/platform/pictureFiles';

/** Pixels for each of the page's own: sharp on every screen, whatever it was captured on. */
const SCALE = 3;
/** Phones draw no larger pictures, so a long page is drawn less sharp. */
const MOST_PIXELS = 16_000_000;

/**
 * Makes a picture of a view as it stands on the screen, typefaces included, on white. A view that is captured takes its
 * size from `useAppSize()`, which an open keyboard doesn't change, and carries `data-card`, so that its texts have the
 * same size everywhere. What is marked `data-not-captured` leaves its place empty; anything else
 * that can't be drawn is a failure. What a `Picture` shows in place of a broken one counts as drawn.
 */
export async function capture(element: HTMLElement, name?: string): Promise<File> {
  const picture = (await arePicturesThere(element)) && (await draw(element));
  if (!picture) throw new Failure(label('app_str_capture_failed', 'A picture is missing. Please try again.'));
  return pictureFile(picture, name);
}

async function arePicturesThere(element: HTMLElement): Promise<boolean> {
  const pictures = [...element.querySelectorAll('img')].map((picture) => {
    // Out of sight it would never be loaded.
    picture.loading = 'eager';
    return inTime(picture.decode());
  });
  const results = await Promise.allSettled(pictures);
  await document.fonts.ready;
  return results.every(({ status }) => status === 'fulfilled');
}

/** A typeface that couldn't be fetched still has its address. */
const MISSING_TYPEFACE = /@font-face[^}]*url\(["']?(?!["']?data:)/;

/** In another typeface, words would run into each other. */
function checkTypefaces(drawing: SVGElement): void {
  const styles = drawing.querySelector('style')?.textContent ?? '';
  if (MISSING_TYPEFACE.test(styles)) throw new RequestFailed('network');
}

async function draw(element: HTMLElement): Promise<Blob | null> {
  // As it is laid out: on the screen it may be turned, or still on its way.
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
      // Browsers report another kind of box for a text that ends with "…", one that only cuts it off.
      if (Number(clone.style.webkitLineClamp) > 0) clone.style.display = '-webkit-box';
    },
    onCreateForeignObjectSvg: (drawing) => {
      if (isWhole) checkTypefaces(drawing);
    },
    fetchFn: async (address) => dataUrl(await fetchPicture(address)),
    fetch: {
      // Asked for in place of one that can't be had.
      placeholderImage: () => {
        isWhole = false;
        return '';
      },
    },
  });
  return isWhole ? onWhite(canvas) : null;
}

/** Other apps show what is transparent as black. */
function onWhite(canvas: HTMLCanvasElement): Promise<Blob | null> {
  const context = canvas.getContext('2d')!;
  context.globalCompositeOperation = 'destination-over';
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  return new Promise((resolve) => canvas.toBlob(resolve));
}
