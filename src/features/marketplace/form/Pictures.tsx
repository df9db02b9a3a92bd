import { X } from 'lucide-react';
import { PillButton } from '@/components/PillButton';
import { choosePhoto } from '@/components/picking/choosePhoto';
import { MissingPictures } from '@/components/picking/MissingPictures';
import { IN_ITS_SIZE } from '@/components/picking/pick';
import type { StoredFiles } from '@/components/picking/useStoredPictures';
import { photoOf } from '@/components/pictures/photoOf';
import { EditBusinessImages } from '@/components/pictures/tiles';
import { SidewaysRow } from '@/components/SidewaysRow';
import { label } from '@/core/LanguageLabels';
import type { AdDraft } from './adDraft';
import { FilesHead } from './FilesHead';
import styles from './form.module.css';

const MOST = 9;

interface PicturesProps {
  value: AdDraft['pictures'];
  /** The copies of the stored pictures. */
  stored: StoredFiles;
  onAdd: (picture: File) => void;
  onRemove: (index: number) => void;
}

export function Pictures({ value, stored, onAdd, onRemove }: PicturesProps) {
  return (
    <section>
      <FilesHead
        title={label('app_str_upload_images', 'Pictures')}
        info={label('app_str_upload_business_image_warning', 'At most 9 pictures')}
      >
        {value.length < MOST && (
          <PillButton onClick={() => choosePhoto(onAdd, IN_ITS_SIZE)}>{label('app_str_browse', 'Browse')}</PillButton>
        )}
      </FilesHead>
      {/* Drawn without pictures, too, so that the first one comes into view as the others do. */}
      <SidewaysRow className={styles.pictures} count={value.length}>
        {value.map((picture, index) => (
          <EditBusinessImages
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
            key={index}
            image={picture}
            icon={<X />}
            name={`${label('app_str_remove', 'Remove')}: ${photoOf(index, value.length)}`}
            onClick={() => onRemove(index)}
          />
        ))}
      </SidewaysRow>
      <MissingPictures pictures={stored} />
    </section>
  );
}
