import { ChosenField } from '@/components/fields';
import { PillButton } from '@/components/PillButton';
import { ImageSelection } from '@/components/picking/ImageSelection';
import { MissingPictures } from '@/components/picking/MissingPictures';
import type { StoredFiles } from '@/components/picking/useStoredPictures';
import { label } from '@/core/LanguageLabels';
import { fileNameIn } from '@/platform/pictureFiles';
import type { NewsDraft } from './newsDraft';
import styles from './writing.module.css';

interface BannerFieldProps {
  banner: NewsDraft['banner'];
  /** The copy of a stored banner. */
  pictures: StoredFiles;
  onChange: (banner: File) => void;
}

export const BannerField = ({ banner, pictures, onChange }: BannerFieldProps) => (
  <ChosenField
    title={label('app_str_feature_image', 'Feature Image')}
    problem={banner === '' && label('app_str_select_image', 'Please select image')}
  >
    <div className={styles.banner}>
      <PillButton onClick={() => new ImageSelection(onChange).pickImage()}>
        {label('app_str_browse', 'Browse')}
      </PillButton>
      <span>{typeof banner === 'string' ? fileNameIn(banner) : banner.name}</span>
    </div>
    <MissingPictures pictures={pictures} />
  </ChosenField>
);
