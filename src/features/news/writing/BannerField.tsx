import type { Ref } from 'react';
import { PillButton } from '@/components/PillButton';
import { ImageSelection } from '@/components/picking/ImageSelection';
import { MissingPictures } from '@/components/picking/MissingPictures';
import type { StoredFiles } from '@/components/picking/useStoredPictures';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { fileNameIn } from '@/platform/pictureFiles';
import type { NewsDraft } from './newsDraft';
import styles from './writing.module.css';

interface BannerFieldProps {
  ref: Ref<HTMLElement>;
  banner: NewsDraft['banner'];
  /** The copy of a stored one. */
  pictures: StoredFiles;
  onChange: (banner: File) => void;
}

export const BannerField = ({ ref, banner, pictures, onChange }: BannerFieldProps) => (
  <section ref={ref}>
    <h2 className={styles.heading}>{starred(label('app_str_feature_image', 'Feature Image'))}</h2>
    <div className={styles.banner}>
      <PillButton onClick={() => new ImageSelection(onChange).pickImage()}>
        {label('app_str_browse', 'Browse')}
      </PillButton>
      <span>{typeof banner === 'string' ? fileNameIn(banner) : banner.name}</span>
    </div>
    <MissingPictures pictures={pictures} />
  </section>
);
