import { Pencil, X } from 'lucide-react';
import { useRef } from 'react';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { Checked, type Problem } from '@/components/fields';
import { Picture } from '@/components/Picture';
import { photoOf } from '@/components/pictures/photoOf';
import { useNewInSight } from '@/components/pictures/useNewInSight';
import { type PictureSource, usePictureAddress } from '@/components/pictures/usePictureAddress';
import { RoundButton } from '@/components/RoundButton';
import { UploadBox } from '@/components/UploadBox';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import type { PhotoSource } from '@/platform/photos';
import styles from './PictureStrip.module.css';

/**
 * Asks whether pictures come from the camera or the gallery. The dialog closes before the system's camera or gallery
 * opens.
 */
export function showPictureOptions(onChoose: (source: PhotoSource) => void): void {
  const choose = (source: PhotoSource) => () => {
    close();
    onChoose(source);
  };
  const close = showDialog(
    <AlertDialog
      title={label('app_str_options', 'Options')}
      choices={
        <>
          <button type="button" data-autofocus onClick={choose('camera')}>
            {label('app_str_capture_from_camera', 'Capture Image From Camera')}
          </button>
          <button type="button" onClick={choose('gallery')}>
            {label('app_str_take_from_gallery', 'Take Image From Gallery')}
          </button>
        </>
      }
    />,
  );
}

interface PictureStripProps {
  /** Stored pictures by their addresses, new ones as files. */
  images: readonly PictureSource[];
  onRemove: (index: number) => void;
}

/** The pictures that a form holds, in a row that scrolls sideways. */
export function PictureStrip({ images, onRemove }: PictureStripProps) {
  const strip = useRef<HTMLUListElement>(null);
  useNewInSight(strip, images.length);
  if (images.length === 0) return null;
  return (
    <ul ref={strip} className={styles.strip}>
      {images.map((image, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
        <li key={index}>
          <Stored image={image} name={photoOf(index, images.length)} />
          <RoundButton
            icon={<X />}
            name={`${label('app_str_remove', 'Remove')}: ${photoOf(index, images.length)}`}
            onClick={() => onRemove(index)}
          />
        </li>
      ))}
    </ul>
  );
}

function Stored({ image, name }: { image: PictureSource; name: string }) {
  return <Picture src={usePictureAddress(image)} alt={name} />;
}

interface PictureBoxProps {
  image: PictureSource | null;
  /** Invites to choose a picture while there is none. */
  hint: string;
  onChoose: () => void;
  /** What is wrong, if anything: asked when the form around it is checked. */
  problem?: Problem;
}

/** The one picture of a form, such as a logo: a tap chooses or replaces it. */
export function PictureBox({ image, hint, onChoose, problem }: PictureBoxProps) {
  const button = useRef<HTMLButtonElement>(null);
  return (
    <Checked problem={problem} className={styles.checked}>
      <UploadBox
        ref={button}
        className={image === null ? '' : styles.chosen}
        aria-label={hint}
        onClick={onChoose}
        chosen={
          image === null ? undefined : (
            <>
              <Stored image={image} name="" />
              <Pencil size={20} aria-hidden="true" />
            </>
          )
        }
      >
        {hint}
      </UploadBox>
      {/* Browsers check no plain buttons, but they check this box, which hands the focus on to the button. */}
      <input
        type="checkbox"
        className="visually-hidden"
        aria-hidden="true"
        tabIndex={-1}
        onFocus={() => button.current!.focus()}
      />
    </Checked>
  );
}
