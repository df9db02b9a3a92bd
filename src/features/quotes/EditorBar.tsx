import { ActionButton } from '@/components/ActionButton';
import { AppBar } from '@/components/AppBar';
import { choosePhoto } from '@/components/picking/choosePhoto';
import { BackButton } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import styles from './EditorBar.module.css';

interface EditorBarProps {
  onPhoto: (photo: File) => void;
  onText: () => void;
  onNext: () => Promise<unknown>;
  /** The dashboard leads here with a tab of its own. */
  isTab: boolean;
}

/** What can be put on the picture, and the way on once that is done. */
export function EditorBar({ onPhoto, onText, onNext, isTab }: EditorBarProps) {
  return (
    <AppBar
      className={styles.bar}
      title={label('app_str_write_quote', 'Write Your Quote')}
      start={<BackButton />}
      end={
        <>
          <ActionButton className={styles.chip} onClick={() => choosePhoto(onPhoto)}>
            {label('app_str_btn_photo', 'Photo')}
          </ActionButton>
          <ActionButton className={styles.chip} onClick={onText}>
            {label('app_str_btn_text', 'Text')}
          </ActionButton>
          <ActionButton className={`${styles.chip} ${isTab ? styles.main : ''}`} onClick={onNext}>
            {label('app_str_btn_next', 'Next')}
          </ActionButton>
        </>
      }
    />
  );
}
