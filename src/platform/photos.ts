import { isPhone } from './device';
import { jpegName, jpegOf } from './jpeg';
import { readPhoneFile } from './phoneFiles';

export type PhotoSource = 'camera' | 'gallery';

/** Thrown if the member doesn't let the app use the camera. */
export class CameraRefused extends Error {}

export interface PhotoOptions {
  /** How much detail a photo keeps, in percent. By default little, so that it's quick to send. */
  quality?: number;
  /** The most pixels along a side. Larger photos shrink. */
  longestSide?: number;
  /** Gets the number of chosen photos before they are prepared. If it returns false, none is taken. */
  mayTake?: (count: number) => boolean;
  /** Gets the work of preparing the photos, which can take seconds, to show something meanwhile. */
  whilePreparing?: <T>(work: Promise<T>) => Promise<T>;
}

const prepare = <T>(work: Promise<T>, { whilePreparing }: PhotoOptions): Promise<T> =>
  whilePreparing ? whilePreparing(work) : work;

const QUALITY = 40;

/** Returns a photo from the rear camera or the gallery, or null if the member takes none. */
export async function takePhoto(source: PhotoSource, options: PhotoOptions = {}): Promise<File | null> {
  if (isPhone) return (await photosOfPhone(source, options))[0] ?? null;
  const file = await chooseFile('image/*', source === 'camera' ? { capture: 'environment' } : {});
  return file && prepare(smaller(file, options), options);
}

/** Returns any number of photos from the gallery, in the order chosen. */
export async function choosePhotos(options: PhotoOptions = {}): Promise<File[]> {
  if (isPhone) return photosOfPhone('gallery', options, true);
  const files = await chooseFiles('image/*');
  return isRefused(files, options) ? [] : prepare(allSmaller(files, options), options);
}

const isRefused = ({ length }: readonly unknown[], { mayTake }: PhotoOptions) => mayTake?.(length) === false;

async function allSmaller(files: File[], options: PhotoOptions): Promise<File[]> {
  const photos: File[] = [];
  // One after the other: an open photo takes far more memory than its file.
  for (const file of files) photos.push(await smaller(file, options));
  return photos;
}

async function photosOfPhone(
  source: PhotoSource,
  wanted: PhotoOptions,
  allowMultipleSelection = false,
): Promise<File[]> {
  const { Camera, CameraDirection, CameraErrorCode, MediaTypeSelection } = await import('@capacitor/camera');
  const cancelled: string[] = [CameraErrorCode.TakePhotoCancelled, CameraErrorCode.ChooseMediaCancelled];
  // The plugin makes only some photos smaller, so the app does it for all.
  const options = { quality: 100, includeMetadata: true };
  const choose = async () => {
    const mediaType = MediaTypeSelection.Photo;
    return (await Camera.chooseFromGallery({ ...options, mediaType, allowMultipleSelection })).results;
  };
  try {
    const photos =
      source === 'camera'
        ? [await Camera.takePhoto({ ...options, cameraDirection: CameraDirection.Rear })]
        : await choose();
    if (isRefused(photos, wanted)) return [];
    const files = photos.map(({ uri = '', metadata }, index) => {
      const format = (metadata?.format ?? 'jpeg').toLowerCase();
      const type = `image/${format === 'jpg' ? 'jpeg' : format}`;
      return readPhoneFile(uri, `photo-${Date.now()}-${index}.${format}`, type);
    });
    return await prepare(
      Promise.all(files).then((read) => allSmaller(read, wanted)),
      wanted,
    );
  } catch (error) {
    const { code = '' } = error as { code?: string };
    if (cancelled.includes(code)) return [];
    throw code === CameraErrorCode.CameraPermissionDenied ? new CameraRefused() : error;
  }
}

/** Returns a file of the kinds that `accept` lists, or null if the member chooses none. */
export async function chooseFile(accept: string, attributes: Record<string, string> = {}): Promise<File | null> {
  return (await askForFiles(accept, attributes))[0] ?? null;
}

/** Returns any number of files of the kinds that `accept` lists. */
export const chooseFiles = (accept: string): Promise<File[]> => askForFiles(accept, { multiple: '' });

function askForFiles(accept: string, attributes: Record<string, string>): Promise<File[]> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = accept;
  for (const [name, value] of Object.entries(attributes)) input.setAttribute(name, value);
  // WebKit may remove an input that isn't in the page before the member has chosen.
  input.hidden = true;
  document.body.append(input);
  return new Promise<File[]>((resolve) => {
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  }).finally(() => input.remove());
}

const isPhoto = ({ type }: File): boolean => ['image/jpeg', 'image/webp', 'image/heic'].includes(type);

/**
 * Turns a photo into a smaller JPEG. Drawings stay as they are, to keep their sharp edges, unless they are too large.
 * So do files that the browser can't read.
 */
async function smaller(file: File, { quality = QUALITY, longestSide = Infinity }: PhotoOptions): Promise<File> {
  const picture = await createImageBitmap(file).catch(() => null);
  if (!picture) return file;
  const scale = longestSide / Math.max(picture.width, picture.height);
  const isTooLarge = scale < 1;
  if (!isTooLarge && (!isPhoto(file) || quality === 100)) return file;
  const fitting = isTooLarge ? await createImageBitmap(picture, sizeOf(picture, scale)) : picture;
  const jpeg = await jpegOf(fitting, { x: 0, y: 0, width: fitting.width, height: fitting.height }, quality);
  picture.close();
  fitting.close();
  return isTooLarge || jpeg.size < file.size ? new File([jpeg], jpegName(file.name), { type: jpeg.type }) : file;
}

const sizeOf = ({ width, height }: ImageBitmap, scale: number): ImageBitmapOptions => ({
  resizeWidth: Math.max(1, Math.round(width * scale)),
  resizeHeight: Math.max(1, Math.round(height * scale)),
  resizeQuality: 'high',
});
