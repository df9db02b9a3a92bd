import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { savePicture } from '@/platform/gallery';
import { capture } from './capture';

/** Saves a picture of what is on view; the answer is whether it is there. */
export const saveToPhotos = (view: HTMLElement, name: string): Promise<boolean> =>
  act(async () => {
    const isSaved = await savePicture(await capture(view), name);
    if (!isSaved) {
      throw new Failure(
        label('app_str_photos_not_allowed', 'Please allow the app to add photos in the settings of your phone.'),
      );
    }
    MyApp.showDone(label('app_str_image_saved', 'Image saved to photos'));
  });
