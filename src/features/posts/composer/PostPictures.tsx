/*
 * Shows the chosen pictures as tiles with a button to remove each, and reports a removal by its
 * position.
 */
import { X } from 'lucide-react';
import { Picture } from '@/components/Picture';
import { photoOf } from '@/components/pictures/photoOf';
import { type PictureSource, usePictureAddress } from '@/components/pictures/usePictureAddress';
import { RoundButton } from '@/components/RoundButton';
import { label } from '@/core/LanguageLabels';
import styles from './PostPictures.module.css';

interface PostPicturesProps {
  pictures: readonly PictureSource[];
  /**
   * A position and not the picture, since the same one may be there twice and just one of them
   * should go.
   */
  onRemove: (index: number) => void;
}

/** The pictures of a post that is being written, four in a row. */
export function PostPictures({ pictures, onRemove }: PostPicturesProps) {
  if (pictures.length === 0) return null;
  return (
    <ul className={styles.pictures}>
      {pictures.map((picture, index) => {
        // Holds position and total, such as "Photo 1 of 3", which gives each remove button a name
        // of its own.
        const name = photoOf(index, pictures.length);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
          <li key={index}>
            <Tile picture={picture} name={name} />
            <RoundButton
              icon={<X />}
              name={`${label('app_str_remove', 'Remove')}: ${name}`}
              onClick={() => onRemove(index)}
            />
          </li>
        );
      })}
    </ul>
  );
}

/**
 * A component of its own because it calls a hook: called in the loop above, the number of hooks
 * would change with the pictures.
 */
function Tile({ picture, name }: { picture: PictureSource; name: string }) {
  return <Picture src={usePictureAddress(picture)} alt={name} />;
}
