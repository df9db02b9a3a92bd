/*
 * Draws an instruction as a picture with one button that opens it and another that closes the
 * banner. It holds no state: both presses are passed on to the caller.
 */
import { X } from 'lucide-react';
import type { InstructionData } from '@/api/home';
import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import styles from './instructions.module.css';

interface InstructionBannerTopProps {
  instruction: InstructionData;
  onOpen: () => void;
  /**
   * Only reports the press. The banner stays until the caller stops rendering it.
   */
  onClose: () => void;
}

/** The banner above the posts with which the club's office points at something. */
export function InstructionBannerTop({ instruction, onOpen, onClose }: InstructionBannerTopProps) {
  // The buttons are siblings, because HTML allows no button inside another and a press on the
  // cross would bubble up to `onOpen`.
  return (
    <div className={styles.banner}>
      <Picture src={instruction.banner_fullurl} fallback={AssetPath.group_default} className={styles.back} />
      <button type="button" className={styles.open} onClick={onOpen}>
        <span className={styles.name}>{instruction.button_name}</span>
        <span className={styles.more}>{label('app_str_more_info', 'More Info')}</span>
      </button>
      <button
        type="button"
        className={styles.close}
        aria-label={`${label('app_str_close', 'Close')}: ${instruction.button_name}`}
        onClick={onClose}
      >
        <X size={16} />
      </button>
    </div>
  );
}
