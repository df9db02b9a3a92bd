import { isPhone } from './device';
import { jpegName, jpegOf } from './jpeg';
import { readPhoneFile } from './phoneFiles';

export type PhotoSource = 'camera' | 'gallery';

/** In percent: what a photo keeps of its detail, so that it's quick to send. */
const QUALITY = 40;

/** A photo from the rear camera or the gallery; null when the member takes none. */
export async function takePhoto(source: PhotoSource): Promise<File | null> {
  if (isPhone) return photoOfPhone(source);
  const attributes: Record<string, string> = source === 'camera' ? { capture: 'environment' } : {};
  const file = await chooseFile('image/*', attributes);
  return file && compressed(file);
}

async function photoOfPhone(source: PhotoSource): Promise<File | null> {
  const { Camera, CameraDirection, CameraErrorCode, MediaTypeSelection } = await import('@capacitor/camera');
  const cancelled: string[] = [CameraErrorCode.TakePhotoCancelled, CameraErrorCode.ChooseMediaCancelled];
  try {
    const photo =
      source === 'camera'
        ? await Camera.takePhoto({ quality: QUALITY, cameraDirection: CameraDirection.Rear, includeMetadata: true })
        : (
            await Camera.chooseFromGallery({
              quality: QUALITY,
              mediaType: MediaTypeSelection.Photo,
              includeMetadata: true,
            })
          ).results[0];
    if (!photo?.uri) return null;
    const format = photo.metadata?.format ?? 'jpeg';
    return await readPhoneFile(
      photo.uri,
      `photo-${Date.now()}.${format}`,
      `image/${format === 'jpg' ? 'jpeg' : format}`,
    );
  } catch (error) {
    if (cancelled.includes((error as { code?: string }).code ?? '')) return null;
    throw error;
  }
}

/** One file of the kinds that `accept` lists; null when the member chooses none. */
export function chooseFile(accept: string, attributes: Record<string, string> = {}): Promise<File | null> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    for (const [name, value] of Object.entries(attributes)) input.setAttribute(name, value);
    input.onchange = () => resolve(input.files?.[0] ?? null);
    input.oncancel = () => resolve(null);
    input.click();
  });
}

/** Photos become smaller JPEGs; drawings keep their sharp edges, and what the browser can't read stays as it is. */
async function compressed(file: File): Promise<File> {
  if (!['image/jpeg', 'image/webp', 'image/heic'].includes(file.type)) return file;
  const photo = await createImageBitmap(file).catch(() => null);
  if (!photo) return file;
  const smaller = await jpegOf(photo, { x: 0, y: 0, width: photo.width, height: photo.height }, QUALITY);
  photo.close();
  return smaller.size < file.size ? new File([smaller], jpegName(file.name), { type: smaller.type }) : file;
}
