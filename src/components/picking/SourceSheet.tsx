import { Camera, Images } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import type { PhotoSource } from '@/platform/photos';
import { Sheet } from '../sheets';
import styles from './picking.module.css';

/** A sheet to choose between the camera and the gallery. */
export function SourceSheet({ onChoose }: { onChoose: (source: PhotoSource) => void }) {
  return (
    <Sheet label={label('app_str_choose_picture', 'Choose a picture')}>
      <div className={styles.sources}>
        <button type="button" onClick={() => onChoose('camera')} data-autofocus>
          <Camera size={22} />
          {label('app_str_from_camera', 'From Camera')}
        </button>
        <button type="button" onClick={() => onChoose('gallery')}>
          <Images size={22} />
          {label('app_str_from_gallery', 'From Gallery')}
        </button>
      </div>
    </Sheet>
  );
}
