/*
 * Draws the bar above the quote editor and hands each press to its parent, without any state of
 * its own. "Next" takes one of two forms with the same label and handler: a filled pill if a
 * dashboard tab leads here, otherwise a plain action like the other two.
 */
import { AppBar } from '@/components/AppBar';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { PillButton } from '@/components/PillButton';
import { choosePhoto } from '@/components/picking/choosePhoto';
import { IN_ITS_SIZE } from '@/components/picking/pick';
import { BackButton } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import styles from './EditorBar.module.css';

interface EditorBarProps {
  /**
   * Called with the picked file, not at the press, which only starts the picking.
   */
  onPhoto: (photo: File) => void;
  onText: () => void;
  /**
   * The promise goes back to the button as the result of its click handler.
   */
  onNext: () => Promise<unknown>;
  /** Whether a tab of the dashboard leads here. */
  isTab: boolean;
}

/** The editor's bar, with buttons to add photos and texts, and "Next" for the finished picture. */
export function EditorBar({ onPhoto, onText, onNext, isTab }: EditorBarProps) {
  const next = label('app_str_btn_next', 'Next');
  return (
    <AppBar
      className={styles.bar}
      title={label('app_str_write_quote', 'Write Your Quote')}
      start={<BackButton />}
      end={
        <>
          <AppBarActionButton
            text={label('app_str_btn_photo', 'Photo')}
            onClick={() => choosePhoto(onPhoto, IN_ITS_SIZE)}
          />
          <AppBarActionButton text={label('app_str_btn_text', 'Text')} onClick={onText} />
          {isTab ? (
            <PillButton isFilled className={styles.next} onClick={onNext}>
              {next}
            </PillButton>
          ) : (
            <AppBarActionButton text={next} onClick={onNext} />
          )}
        </>
      }
    />
  );
}
