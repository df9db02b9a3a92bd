import { GivenUp } from '@/core/GivenUp';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { CameraRefused, choosePhotos, type PhotoOptions, type PhotoSource, takePhoto } from '@/platform/photos';

export interface PhotoLook extends Pick<PhotoOptions, 'quality' | 'longestSide'> {
  /** The quality of a photo that is taken just now, where it's another. */
  cameraQuality?: number;
}

/** A photo that fills a phone's screen, and is still quick to send. */
const FILLS_SCREEN: PhotoLook = { longestSide: 1800 };
/** Packed tightly, but as large as it was taken. */
export const IN_ITS_SIZE: PhotoLook = {};

/** What the member chooses; nothing where it can't be opened. */
async function pick<Picked>(choose: () => Promise<Picked>): Promise<Picked | null> {
  try {
    const picked = await choose();
    // The session may have ended meanwhile: what was chosen then waits for its member.
    await rootStack.uncovered();
    return picked;
  } catch (failure) {
    if (!(failure instanceof GivenUp)) MyApp.showSnackBar(textOf(failure));
    return null;
  }
}

const textOf = (failure: unknown): string =>
  failure instanceof CameraRefused
    ? label('app_str_camera_not_allowed', 'The app may not use the camera. Allow it in the settings of your phone.')
    : label('app_str_photo_not_opened', 'The picture could not be opened.');

// Nothing can be saved without the photo while it is made ready.
export const pickPhoto = (
  source: PhotoSource = 'gallery',
  { cameraQuality, quality, longestSide }: PhotoLook = FILLS_SCREEN,
) =>
  pick(() =>
    takePhoto(source, {
      longestSide,
      quality: source === 'camera' ? (cameraQuality ?? quality) : quality,
      whilePreparing: withLoading,
    }),
  );

export const pickPhotos = async (
  { quality, longestSide }: PhotoLook = FILLS_SCREEN,
  mayTake?: PhotoOptions['mayTake'],
) => (await pick(() => choosePhotos({ quality, longestSide, mayTake, whilePreparing: withLoading }))) ?? [];
