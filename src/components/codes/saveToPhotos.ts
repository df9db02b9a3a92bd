import { Failure, failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { savePicture } from '@/platform/gallery';
import { capture } from './capture';

export async function save(picture: File, name?: string): Promise<void> {
  if (await savePicture(picture, name)) return;
  throw new Failure(
    label('app_str_photos_not_allowed', 'Please allow the app to add photos in the settings of your phone.'),
  );
}

/** Saves a picture of what is on view; the answer is whether it is there. */
export const saveToPhotos = (view: HTMLElement, name: string): Promise<boolean> =>
  act(async () => {
    await save(await capture(view, name), name);
    MyApp.showSuccess(label('app_str_image_saved', 'Image saved to photos'));
  });

/**
 * Saves a picture on the way to something else, which needs no gallery: the member is told if it failed, and nothing
 * stops. The answer is whether it is there.
 */
export const keepInPhotos = (picture: File, name?: string): Promise<boolean> =>
  save(picture, name).then(
    () => true,
    (failure) => {
      // Wherever the member is led next.
      MyApp.showSuccess(failureText(failure));
      return false;
    },
  );
