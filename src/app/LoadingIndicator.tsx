import { useEffect, useLayoutEffect, useState } from 'react';
import { uploading } from '@/api/uploads';
import { Spinner } from '@/components/Spinner';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import { giveUpWaiting, overlays } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { pauses } from '@/core/pauses';
import { focusTop } from '@/navigation/focus';
import { rootStack } from '@/navigation/PageStack';
import styles from './LoadingIndicator.module.css';

/**
 * Covers the screen while a request runs. If waiting takes long and can be given up safely, it has a button for that:
 * an iPhone has none for going back.
 */
export function LoadingIndicator() {
  const backCancels = useObservable(overlays).every(({ giveUp }) => giveUp);
  const upload = useObservable(uploading);
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), pauses.answer);
    return () => clearTimeout(timer);
  }, []);
  // The next wait may be for something else, while this is still being sent.
  useEffect(() => () => uploading.set(null), []);
  // The page below can't be used meanwhile, so it loses the focus. Afterwards it gets it back.
  useLayoutEffect(() => {
    const before = document.activeElement;
    const { top } = rootStack;
    return () => {
      requestAnimationFrame(() => {
        if (document.activeElement !== document.body) return;
        if (rootStack.top === top && before instanceof HTMLElement) before.focus({ preventScroll: true });
        // The element that had the focus may be gone or disabled, or a new page has opened.
        if (document.activeElement === document.body) focusTop();
      });
    };
  }, []);

  return (
    <div className={styles.overlay} role="status" aria-label={label('app_str_loading', 'Loading')}>
      <div className={styles.box}>
        <Spinner size={44} />
        {isLong && <p>{upload ? sendingText(upload.size) : waitingText()}</p>}
        {isLong && upload?.sent != null && <progress value={upload.sent} aria-label={sendingText(upload.size)} />}
        {isLong && backCancels && (
          <TextButton onClick={giveUpWaiting}>{label('app_str_dont_wait', 'Don’t wait')}</TextButton>
        )}
      </div>
    </div>
  );
}

const waitingText = () => label('app_str_takes_long', 'This is taking longer than usual. Please wait a moment.');

const sendingText = (bytes: number) =>
  label('app_str_sending_size', 'Sending {size} MB. This can take a few minutes.').replace(
    '{size}',
    Math.max(bytes / 1e6, 0.1).toFixed(1),
  );
