import { ShareData } from '@/core/ShareData';
import { lazyScreen } from '@/navigation/lazyScreen';
import { showPage } from '@/navigation/RouteGenerator';
import { choosePhoto } from './choosePhoto';
import { IN_ITS_SIZE } from './pick';

/** Fetched with its cropper when a picture is first cropped. */
const CropScreen = lazyScreen(() => import('./CropScreen'), 'CropScreen');

/** Gets a picture from the member; each one goes to the callback that the screen gives. */
export class ImageSelection {
  readonly #onImage: (image: File) => void;
  /** The last photo taken or chosen. */
  pickedFile: File | null = null;

  constructor(onImage: (image: File) => void) {
    this.#onImage = onImage;
  }

  /** Asks for a photo from the camera or the gallery. */
  pickImage(): void {
    choosePhoto((photo) => {
      this.pickedFile = photo;
      this.#onImage(photo);
    }, IN_ITS_SIZE);
  }

  /** Lets the member cut out a part of a picture: in its own shape, square or 16:9. Returns null if they cancel. */
  getCroppedImage(image: File): Promise<File | null> {
    return this.#crop(image, false);
  }

  /** As `getCroppedImage`, but only as a square. */
  getPortraitImage(image: File): Promise<File | null> {
    return this.#crop(image, true);
  }

  async #crop(image: File, squareOnly: boolean): Promise<File | null> {
    const cropped = await new Promise<unknown>((resolve) => {
      const page = <CropScreen image={image} squareOnly={squareOnly} />;
      showPage(page, { callback: resolve });
    });
    if (!(cropped instanceof File)) return null;
    this.#onImage(cropped);
    return cropped;
  }

  /** Fetches a picture from the back end as a file, to send it back with a changed record. */
  getImgTempFile(url: string): Promise<File> {
    return ShareData.urlToFile(url);
  }
}
