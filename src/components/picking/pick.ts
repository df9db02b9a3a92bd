import { GivenUp } from '@/core/GivenUp';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { CameraRefused, choosePhotos, type PhotoOptions, type PhotoSource, takePhoto } from '@/platform/photos';

export interface PhotoLook extends Pick<PhotoOptions, 'quality' | 'longestSide'> {
  /** The quality of a photo from the camera, if it differs from `quality`. */
  cameraQuality?: number;
}

/** A photo that fills a phone's screen, and is still quick to send. */
const FILLS_SCREEN: PhotoLook = { longestSide: 1800 };
/** A photo in its full size, but compressed. */
export const IN_ITS_SIZE: PhotoLook = {};

/** Returns what the member chooses. If it can't be opened, tells them and returns null. */
async function pick<Picked>(choose: () => Promise<Picked>): Promise<Picked | null> {
  try {
    const picked = await choose();
    // If the session has ended meanwhile, the sign-in lies over the page. The choice waits until the member is back.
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

// A spinner covers the page while the photo is prepared: nothing can be saved without it.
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
