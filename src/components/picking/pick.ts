import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { choosePhotos, takePhoto } from '@/platform/photos';

/** Fills a phone's screen, and is still quick to send. */
const SIZE = { longestSide: 1800 };

/** What the member chooses; nothing where it can't be opened. */
export async function pick<Picked>(choose: () => Promise<Picked>): Promise<Picked | null> {
  try {
    return await choose();
  } catch {
    MyApp.showSnackBar(label('app_str_photo_not_opened', 'The picture could not be opened.'));
    return null;
  }
}

export const pickPhoto = () => pick(() => takePhoto('gallery', SIZE));

export const pickPhotos = async () => (await pick(() => choosePhotos(SIZE))) ?? [];
