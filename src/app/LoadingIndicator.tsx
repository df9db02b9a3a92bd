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
 * Covers the screen while a request runs. Nothing closes it but the request's end, or the member where that changes
 * nothing: an iPhone has no button for going back.
 */
export function LoadingIndicator() {
  const backCancels = useObservable(overlays).every(({ giveUp }) => giveUp);
  const upload = useObservable(uploading);
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), pauses.answer);
    return () => clearTimeout(timer);
  }, []);
  // What lies below can't be reached meanwhile, which takes the focus from it.
  useLayoutEffect(() => {
    const before = document.activeElement;
    const { top } = rootStack;
    return () => {
      requestAnimationFrame(() => {
        if (document.activeElement !== document.body) return;
        if (rootStack.top === top && before instanceof HTMLElement) before.focus({ preventScroll: true });
        // What the request has opened couldn't take it, or what had it is gone or off now.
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
