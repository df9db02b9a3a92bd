/*
 * Lets a member move and zoom a picture behind a frame and turns the framed part into a new JPEG
 * file. The cropper reports the frame in the picture's own pixels, which `area` keeps until
 * `finish` hands it to `cut`. The slider and the cropper share `zoom`, so either can change it.
 * The result reaches the opener through `close`.
 */
import { Check, X } from 'lucide-react';
import { useState } from 'react';
import Cropper from 'react-easy-crop';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { useClose } from '@/navigation/hooks';
import { type Area, jpegName, jpegOf } from '@/platform/jpeg';
import { AppBar } from '../AppBar';
import { Chip, Chips } from '../Chip';
import { IconButton } from '../IconButton';
import { usePictureAddress } from '../pictures/usePictureAddress';
import styles from './picking.module.css';

const QUALITY = 90;
const MOST_ZOOM = 4;

interface Shape {
  name: string;
  /** The width divided by the height. 0 keeps the picture's own shape. */
  ratio: number;
}

/**
 * A function, so that the labels are looked up at each render and not once when the module loads.
 */
const shapes = (): Shape[] => [
  { name: label('app_str_crop_original', 'Original'), ratio: 0 },
  { name: label('app_str_crop_square', 'Square'), ratio: 1 },
  { name: '16:9', ratio: 16 / 9 },
];

async function cut(image: File, area: Area): Promise<File> {
  const picture = await createImageBitmap(image);
  const content = await jpegOf(picture, area, QUALITY);
  // A decoded bitmap can take far more memory than its file, so it is released once the JPEG
  // exists.
  picture.close();
  return new File([content], jpegName(image.name), { type: content.type });
}

/** A page to cut out a part of a picture. Closes with the new file, or with nothing if the member goes back. */
export function CropScreen({ image, squareOnly }: { image: File; squareOnly: boolean }) {
  const close = useClose<File>();
  const url = usePictureAddress(image);
  const [crop, setCrop] = useState({ x: 0, y: 0 });
  const [zoom, setZoom] = useState(1);
  // With `squareOnly` the chips are not drawn, so nothing can change this from 1.
  const [ratio, setRatio] = useState(squareOnly ? 1 : 0);
  // Stands in for a ratio of 0 once the picture has loaded: 4000 by 3000 pixels give 1.33.
  const [ownRatio, setOwnRatio] = useState(1);
  // Null until the cropper first reports a frame, which keeps the Done button disabled.
  const [area, setArea] = useState<Area | null>(null);

  // Serves a picture that can't be shown as well as a cut that fails. It closes without a file,
  // which `ImageSelection` turns into null, just as after a cancel.
  const fail = () => {
    close();
    MyApp.showSnackBar(label('app_str_photo_not_opened', 'The picture could not be opened.'));
  };
  // `close` gets the new file as its argument. `fail` stands beside it, not in a later `catch`, so
  // it handles a failed cut but not an error from `close`.
  const finish = () => area && withLoading(cut(image, area)).then(close, fail);

  return (
    <>
      <AppBar
        className={styles.bar}
        title={label('app_str_crop', 'Crop')}
        start={
          <IconButton name={label('app_str_cancel', 'Cancel')} onClick={() => close()}>
            <X size={24} />
          </IconButton>
        }
        end={
          <IconButton name={label('app_str_crop_done', 'Done')} disabled={!area} onClick={finish}>
            <Check size={24} />
          </IconButton>
        }
      />
      <main className={styles.picture}>
        {url && (
          <Cropper
            image={url}
            crop={crop}
            zoom={zoom}
            maxZoom={MOST_ZOOM}
            aspect={ratio || ownRatio}
            onCropChange={setCrop}
            onZoomChange={setZoom}
            onCropAreaChange={(_, pixels) => setArea(pixels)}
            onMediaLoaded={({ naturalWidth, naturalHeight }) => setOwnRatio(naturalWidth / naturalHeight)}
            mediaProps={{ onError: fail }}
            // The arrow keys move the picture, so this part needs a name for screen readers.
            cropperProps={{ role: 'group', 'aria-label': label('app_str_crop', 'Crop') }}
          />
        )}
      </main>
      <footer data-floor className={styles.tools}>
        <input
          type="range"
          aria-label={label('app_str_crop_zoom', 'Zoom')}
          min={1}
          max={MOST_ZOOM}
          step={0.01}
          value={zoom}
          onChange={(event) => setZoom(Number(event.target.value))}
        />
        {!squareOnly && (
          <Chips>
            {shapes().map((shape) => (
              <Chip key={shape.name} isChosen={shape.ratio === ratio} onClick={() => setRatio(shape.ratio)}>
                {shape.name}
              </Chip>
            ))}
          </Chips>
        )}
      </footer>
    </>
  );
}
