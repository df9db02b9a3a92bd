import { Pencil, X } from 'lucide-react';
import type { ReactNode } from 'react';
import { label } from '@/core/LanguageLabels';
import { Picture } from '../Picture';
import { RoundButton } from '../RoundButton';
import styles from './tiles.module.css';
import { type PictureSource, usePictureAddress } from './usePictureAddress';

interface EditBusinessImagesProps {
  image: PictureSource;
  /** The icon of the button. Without it, there is no button. */
  icon?: ReactNode;
  /** What the button does, for screen readers. */
  name?: string;
  onClick?: () => unknown;
}

/** A picture with one button in its corner. */
export function EditBusinessImages({ image, icon, name = '', onClick }: EditBusinessImagesProps) {
  return (
    <div className={styles.tile}>
      <Picture className={styles.stretched} src={usePictureAddress(image)} />
      {icon && (
        <div className={styles.corner}>
          <RoundButton icon={icon} name={name} onClick={onClick} />
        </div>
      )}
    </div>
  );
}

interface EditOrDeleteImagesProps {
  image: PictureSource;
  caption: string;
  onEdit: () => unknown;
  onDelete: () => unknown;
}

/** A picture that is edited by a tap and deleted by the button in its corner, over its caption. */
export function EditOrDeleteImages({ image, caption, onEdit, onDelete }: EditOrDeleteImagesProps) {
  return (
    <figure className={styles.captioned}>
      <div className={styles.tile}>
        <button
          type="button"
          className={styles.edit}
          aria-label={`${label('app_str_edit', 'Edit')}: ${caption}`}
          onClick={() => onEdit()}
        >
          <Picture src={usePictureAddress(image)} />
          <Pencil size={30} />
        </button>
        <div className={styles.corner}>
          <RoundButton icon={<X />} name={`${label('app_str_delete', 'Delete')}: ${caption}`} onClick={onDelete} />
        </div>
      </div>
      <figcaption>{caption}</figcaption>
    </figure>
  );
}

/** A small circular picture at the start of a row. */
export function RoundNetworkImage({ image }: { image: string }) {
  return (
    <span className={styles.round}>
      <Picture src={image} />
    </span>
  );
}
