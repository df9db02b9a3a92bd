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

/** Saves a picture of what is on view, and tells the member. Returns whether it worked. */
export const saveToPhotos = (view: HTMLElement, name: string): Promise<boolean> =>
  act(async () => {
    await save(await capture(view, name), name);
    MyApp.showSuccess(label('app_str_image_saved', 'Image saved to photos'));
  });

/**
 * Saves a picture before something else is done with it. If that fails, the member is told, and the rest goes on.
 * Returns whether it worked.
 */
export const keepInPhotos = (picture: File, name?: string): Promise<boolean> =>
  save(picture, name).then(
    () => true,
    (failure) => {
      // `showSuccess`, since its messages stay on view when another page opens.
      MyApp.showSuccess(failureText(failure));
      return false;
    },
  );
