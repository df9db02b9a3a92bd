import { GivenUp } from '@/core/GivenUp';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { choosePhotos, type PhotoSource, takePhoto } from '@/platform/photos';

/** A photo that fills a phone's screen, and is still quick to send. Nothing can be saved without it meanwhile. */
const OPTIONS = { longestSide: 1800, whilePreparing: withLoading };

/** What the member chooses; nothing where it can't be opened. */
export async function pick<Picked>(choose: () => Promise<Picked>): Promise<Picked | null> {
  try {
    const picked = await choose();
    // The session may have ended meanwhile: what was chosen then waits for its member.
    await rootStack.uncovered();
    return picked;
  } catch (failure) {
    if (!(failure instanceof GivenUp))
      MyApp.showSnackBar(label('app_str_photo_not_opened', 'The picture could not be opened.'));
    return null;
  }
}

export const pickPhoto = (source: PhotoSource = 'gallery') => pick(() => takePhoto(source, OPTIONS));

export const pickPhotos = async () => (await pick(() => choosePhotos(OPTIONS))) ?? [];
