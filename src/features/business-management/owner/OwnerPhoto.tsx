import { Pencil } from 'lucide-react';
import type { Ref } from 'react';
import { Picture } from '@/components/Picture';
import { pickPhoto } from '@/components/picking/pick';
import { usePictureAddress } from '@/components/pictures/usePictureAddress';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import styles from './owner.module.css';

interface OwnerPhotoProps {
  value: string | File;
  onChange: (photo: File) => void;
  ref: Ref<HTMLButtonElement>;
}

/** Shows the owner; a tap chooses another photo. */
export function OwnerPhoto({ value, onChange, ref }: OwnerPhotoProps) {
  const address = usePictureAddress(value);
  async function choose(): Promise<void> {
    const photo = await pickPhoto();
    if (photo) onChange(photo);
  }
  return (
    <button
      ref={ref}
      type="button"
      className={styles.photo}
      aria-label={label('app_str_choose_picture', 'Choose a picture')}
      onClick={choose}
    >
      <Picture src={address} fallback={AssetPath.dummy_profile} />
      <Pencil size={16} aria-hidden="true" />
    </button>
  );
}
