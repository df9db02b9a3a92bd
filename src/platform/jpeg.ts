export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The most pixels of a JPEG. Phones draw nothing on a larger canvas, so larger pictures shrink. */
const MOST_PIXELS = 16_000_000;

/** Returns an area of a picture as a JPEG; `quality` is in percent. */
export function jpegOf(source: ImageBitmap, { x, y, width, height }: Area, quality: number): Promise<Blob> {
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (width * height)));
  const canvas = new OffscreenCanvas(Math.max(1, width * scale), Math.max(1, height * scale));
  const context = canvas.getContext('2d')!;
  // A JPEG can't be transparent: without white below, such places would turn black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(source, x, y, width, height, 0, 0, canvas.width, canvas.height);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: quality / 100 });
}

/** The file's name with the ending of a JPEG. */
export const jpegName = (name: string): string => `${name.replace(/\.\w+$/, '')}.jpg`;
