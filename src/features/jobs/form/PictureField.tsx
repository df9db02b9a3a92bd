import { RotateCcw, X } from 'lucide-react';
import { ChosenField } from '@/components/fields';
import { Picture } from '@/components/Picture';
import { choosePhoto } from '@/components/picking/choosePhoto';
import { usePictureAddress } from '@/components/pictures/usePictureAddress';
import { RoundButton } from '@/components/RoundButton';
import { UploadBox } from '@/components/UploadBox';
import { label } from '@/core/LanguageLabels';
import styles from './form.module.css';
import type { JobDraft } from './jobDraft';

interface PictureFieldProps {
  value: JobDraft['picture'];
  onChange: (picture: JobDraft['picture']) => void;
}

export function PictureField({ value, onChange }: PictureFieldProps) {
  const address = usePictureAddress(value);
  const pickImage = () => choosePhoto(onChange);
  return (
    <ChosenField
      title={label('app_str_image', 'Image')}
      problem={value === '' && label('app_str_select_image', 'Please select image')}
    >
      {value === '' ? (
        <UploadBox onClick={pickImage}>{label('app_str_click_to_upload_image', 'Click here to upload')}</UploadBox>
      ) : (
        <div className={styles.picture}>
          <Picture src={address} />
          <RoundButton
            icon={<RotateCcw />}
            name={label('app_str_replace_image', 'Choose another image')}
            onClick={pickImage}
          />
          <RoundButton icon={<X />} name={label('app_str_remove_image', 'Remove image')} onClick={() => onChange('')} />
        </div>
      )}
    </ChosenField>
  );
}
