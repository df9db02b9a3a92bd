import { Pencil } from 'lucide-react';
import type { Ref } from 'react';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { Picture } from '../Picture';
import styles from './PortraitButton.module.css';
import { type PictureSource, usePictureAddress } from './usePictureAddress';

interface PortraitButtonProps {
  /** Empty if there is no photo. */
  portrait: PictureSource;
  onClick: () => unknown;
  ref?: Ref<HTMLButtonElement>;
}

/** The photo of a person in a form. A tap chooses another one. */
export function PortraitButton({ portrait, onClick, ref }: PortraitButtonProps) {
  return (
    <button
      ref={ref}
      type="button"
      className={styles.portrait}
      aria-label={label('app_str_choose_picture', 'Choose a picture')}
      onClick={() => onClick()}
    >
      <Picture src={usePictureAddress(portrait)} fallback={AssetPath.dummy_profile} />
      <Pencil size={16} aria-hidden="true" />
    </button>
  );
}
